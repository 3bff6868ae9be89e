import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { createTestFlags } from '#/config/flags/testFlags';
import { marketOf, oddsOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions } from '../model/betslipSlice';
import { combinationOf, documentOf } from '../model/document/testDocument';
import { betslipItemRenderer } from './cells/renderItem';
import MainBetslipScreen from './MainBetslipScreen';
import { LiveUpdateRunnerDetailsBetSlip } from './selection/LiveUpdateRunnerDetailsBetSlip';
import { RunnerOdds } from './selection/RunnerOdds';

vi.mock('./cells/renderItem', { spy: true });
vi.mock('./selection/LiveUpdateRunnerDetailsBetSlip', { spy: true });
vi.mock('./selection/RunnerOdds', { spy: true });

const runners = Array.from({ length: 20 }, (_, index) => ({ marketId: `1.${index + 1}`, selectionId: 7 }));
const markets = runners.map(({ marketId }) => marketOf(marketId, { selectionId: 7, runnerName: `Team ${marketId}` }));

test('a push draws the prices that have moved, and a pricing of the same legs no row', async () => {
  await page.viewport(390, 844);
  const { store } = await renderInApp(<MainBetslipScreen />, { dependencies: { featureFlags: createTestFlags() } });
  function price(americanOdds: number) {
    // Each answer has records of its own.
    const parlay = combinationOf(structuredClone(runners), 0, { winAvgOdds: oddsOf(americanOdds) });
    store.dispatch(betslipActions.implyBetsDataReceived(documentOf(runners, { parlay })));
  }
  const countDrawn = () =>
    [RunnerOdds, LiveUpdateRunnerDetailsBetSlip, betslipItemRenderer].map((draw) => vi.mocked(draw).mock.calls.length);
  openMarkets(store, ...markets);
  store.dispatch(betslipActions.addToBetslip({ newSelections: runners }));
  price(5000);
  await expect.element(page.getByText('Team 1.20')).toBeInTheDocument();

  vi.clearAllMocks();
  openMarkets(store, marketOf('1.3', { selectionId: 7, winRunnerOdds: oddsOf(275) }));
  await expect.element(page.getByText('+275')).toBeInTheDocument();
  expect(countDrawn()).toEqual([1, 0, 0]);

  price(6000);
  await expect.element(page.getByText('+6000')).toBeInTheDocument();
  expect(countDrawn()).toEqual([1, 0, 0]);
});
