/*
 * Renders the odds button grid wrapper with one market row per case and compares the text of its
 * buttons. The store gets its prices after the first render, so each case also checks that the
 * buttons fill in from a store update.
 */
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { marketOf, oddsOf, openMarkets } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { OddsButtonGridWrapper } from './OddsButtonGridWrapper';

/**
 * The selection ids have to match those the runners get below from their index: 1 is priced at
 * +110 and 2 at -130.
 */
const over = { marketId: '5', selectionId: 1, handicapPrefix: 'O' };
const under = { marketId: '5', selectionId: 2, handicapPrefix: 'U' };
const scorer = { marketId: '5', selectionId: 1, label: 'Rafe Corvane' };

// A lone under leaves an empty first column, which must not turn up as a button.
test.each([
  ['over is "yes", whatever comes first', 'playerProps', [under, over], ['Yes +110', 'No -130']],
  ['under is "no", also alone', 'playerProps', [under], ['No -130']],
  ['the only selection is "yes"', 'playerProps', [scorer], ['Yes +110']],
  ['one side of a line says which', 'lastFiveStatCardPrimary', [under], ['U 25.5 -130']],
  ['any other needs no name beside that of its market', 'lastFiveStatCardPrimary', [scorer], ['+110']],
] as const)('%s', async (_name, gridType, selections, expected) => {
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <OddsButtonGridWrapper marketGrid={[selections]} gridType={gridType} analyticsModule="" />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  const runners = [110, -130].map((odds, index) => ({
    selectionId: index + 1,
    runnerName: '',
    handicap: 25.5,
    winRunnerOdds: oddsOf(odds),
  }));
  openMarkets(store, marketOf('5', ...runners));
  // Collapses runs of white space, so label and price compare as one text.
  const read = () =>
    screen
      .getByRole('button')
      .elements()
      .map((button) => (button as HTMLElement).innerText.replace(/\s+/g, ' '));
  await expect.poll(read).toEqual(expected);
});
