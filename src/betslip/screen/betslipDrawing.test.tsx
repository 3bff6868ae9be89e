/*
 * Checks which components draw again when prices change on a betslip of twenty selections. It
 * records the component names in three steps on one store and one mounted screen: filling the
 * betslip, moving one market's price, and repricing the parlay. The steps build on each other, so
 * their order matters.
 */
import { drawnBy } from '#/testing/drawnBy';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { createTestFlags } from '#/config/flags/testFlags';
import { marketOf, oddsOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions } from '../model/betslipSlice';
import { combinationOf, documentOf } from '../model/document/testDocument';
import MainBetslipScreen from './MainBetslipScreen';

/**
 * Gives the markets 1.1 to 1.20, all with selection 7. The first step waits for "Team 1.20", the
 * last of them.
 */
const runners = Array.from({ length: 20 }, (_, index) => ({ marketId: `1.${index + 1}`, selectionId: 7 }));
const markets = runners.map(({ marketId }) => marketOf(marketId, { selectionId: 7, runnerName: `Team ${marketId}` }));

test('a push draws the prices that have moved, and a pricing of the same legs no row', async () => {
  await page.viewport(390, 844);
  const { store } = await renderInApp(<MainBetslipScreen />, { dependencies: { featureFlags: createTestFlags() } });
  // The legs stay equal from call to call and just the odds differ, so a row drawn after the
  // second call would be reacting to new objects and not to new content.
  function price(americanOdds: number) {
    // Each answer has records of its own.
    const parlay = combinationOf(structuredClone(runners), 0, { winAvgOdds: oddsOf(americanOdds) });
    store.dispatch(betslipActions.implyBetsDataReceived(documentOf(runners, { parlay })));
  }
  const filled = await drawnBy(async () => {
    openMarkets(store, ...markets);
    store.dispatch(betslipActions.addToBetslip({ newSelections: runners }));
    price(5000);
    await expect.element(page.getByText('Team 1.20')).toBeInTheDocument();
  });
  const rows = ['BetslipRow', 'LiveUpdateRunnerDetailsBetSlip', 'RunnerOdds'];
  const rowsAndList = ['CellRenderer', ...rows];
  // Proves that these names are recorded at all; if a component were renamed, the filters below
  // would otherwise find nothing and pass.
  expect(filled).toEqual(expect.arrayContaining(rowsAndList));

  const pushed = await drawnBy(async () => {
    openMarkets(store, marketOf('1.3', { selectionId: 7, winRunnerOdds: oddsOf(275) }));
    await expect.element(page.getByText('+275')).toBeInTheDocument();
  });
  // Expects exactly one entry: one price out of twenty rows. The list's own cells are not looked
  // at in this step.
  expect(pushed.filter((name) => rows.includes(name))).toEqual(['RunnerOdds']);

  const priced = await drawnBy(async () => {
    price(6000);
    await expect.element(page.getByText('+6000')).toBeInTheDocument();
  });
  // Here the list's cells count too: a new parlay price may redraw neither a row nor the cell
  // around it.
  expect(priced.filter((name) => rowsAndList.includes(name))).toEqual([]);
});
