import { expect, test } from 'vitest';
import type { SavedBetPricing } from './savedBetRows';
import { formatRunnerName, transformResponseForSavedBets } from './savedBetRows';
import type { ImplyBetLeg } from './sibMethods';

const legsOf = (...marketIds: string[]): ImplyBetLeg[] =>
  marketIds.map((marketId) => ({
    legType: 'SIMPLE_SELECTION',
    betRunners: [{ runner: { marketId, selectionId: 7 } }],
  }));
const combinationOf = (...marketIds: string[]) => ({
  legCombinations: marketIds.map((marketId) => ({ runners: [{ marketId, selectionId: 7 }] })),
  winAvgOdds: { americanDisplayOdds: { americanOddsInt: 264 } },
});
const markets = {
  1: { marketId: '1', marketName: 'Moneyline', runners: [{ selectionId: 7, runnerName: 'Bears' }] },
  2: { marketId: '2', marketName: 'Total Points', runners: [{ selectionId: 7, runnerName: 'Over' }] },
} as unknown as SavedBetPricing['betslipDocument']['markets'];

function rowsOf(document: SavedBetPricing['betslipDocument'], marketIds: string[], handicap = 0) {
  const pricing: SavedBetPricing = {
    betslipDocument: { markets, ...document },
    runnersWithHandicaps: [{ marketId: '2', selectionId: 7, handicap }],
    marketEventNames: { 1: 'Jets @ Bills', 2: 'Bears @ Lions' },
  };
  return transformResponseForSavedBets(pricing, 'K', legsOf(...marketIds)).K ?? [];
}

const parlay = combinationOf('1', '2', 'unknown');
const single = { key: 'NormalStraightBet', bet: { legs: [{ marketId: '2', selectionId: 7 }] } };

test.each([
  [
    'the multiple before all else',
    { sameGameMultiples: { betCombination: parlay, sameGameParlays: 1, selections: 2 }, parlay },
    { kind: 'SGPMulti', sgpLegCount: 1, straightLegCount: 2, price: '+264' },
  ],
  ['a same game parlay', { sameGameParlay: { betCombinations: [combinationOf('1')] }, parlay }, { kind: 'SGP' }],
  [
    'a same game parlay that has no legs any more',
    { sameGameParlay: { betCombinations: [{}] }, parlay },
    { title: 'Bet Unavailable', price: '' },
  ],
  [
    'a parlay',
    { parlay },
    { kind: 'Parlay', concatenatedName: 'Bears, Moneyline, Over, Total Points', games: 'Jets @ Bills, Bears @ Lions' },
  ],
  [
    'a single',
    { singles: [single] },
    { title: 'Over 45.5', concatenatedName: 'Total Points\nBears @ Lions', price: '0' },
  ],
  ['nothing that can be placed', { singles: [{ key: 'FailedRunnerStatusUpdate' }] }, { title: 'Bet Unavailable' }],
])('%s heads the rows of a saved bet', (_name, document, header) => {
  const rows = rowsOf(document, ['1', '2'], 45.5);
  expect(rows[0]).toMatchObject({ betHeader: header });
  expect(rows.slice(1)).toMatchObject([
    { key: 'K-bet-details', runners: [{ marketId: '1' }, { marketId: '2' }] },
    { key: 'space-K-bet-details' },
  ]);
});

test('a saved bet without legs and price has no rows', () => {
  expect(rowsOf({}, [])).toEqual([]);
});

test.each([
  ['Schalke 04', -1.5, 'Schalke 04 -1.5'],
  ['Over', 45, 'Over 45'],
  ['Over 45', 45, 'Over 45'],
  ['Bears (+7)', 7, 'Bears (+7)'],
])('%s at %d is called %s', (name, handicap, expected) => {
  expect(formatRunnerName(name, handicap)).toBe(expected);
});
