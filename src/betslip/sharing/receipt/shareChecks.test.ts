import { expect, test } from 'vitest';
import { type BetRow, Row } from '#/betslip/model/receipts/receiptModel';
import { marketOf } from '#/testing/marketRecords';
import { getMarketsAndSelectionsFromBetRows, includesBlockedCompetitions, totalOddsInvalid } from './shareChecks';

const noOdds = { runnerDisplayPreviousOdds: '', runnerDisplayCurrentOdds: '' };
const legOn = (marketId: string): BetRow => ({
  type: Row.StraightSimple,
  runner: { marketId, selectionId: 1 },
  oddsDetails: noOdds,
});
const markets = {
  '7.1': { ...marketOf('7.1'), competitionId: 1, associatedMarkets: [{ externalMarketId: '1.23' }] },
  '7.2': { ...marketOf('7.2'), competitionId: 2 },
  '7.3': marketOf('7.3'),
};
const competitions = {
  1: { competitionId: 1, name: 'Premier Division' },
  2: { competitionId: 2, name: 'Quorvel Special Offer' },
};

test.each([
  ['7.1', '1.23', false],
  // An offer for each customer once, a market without a competition, and one that the app has dropped.
  ['7.2', '7.2', true],
  ['7.3', '7.3', true],
  ['7.4', '7.4', true],
])('a bet on %s is shared as %s; blocked: %s', (marketId, externalMarketId, isBlocked) => {
  const selections = getMarketsAndSelectionsFromBetRows([legOn(marketId)], markets);
  expect(selections).toEqual([{ marketId, externalMarketId, selectionId: 1 }]);
  expect(includesBlockedCompetitions(markets, competitions, selections)).toBe(isBlocked);
});

test('odds that no picture has room for are not shared', () => {
  expect(['-110', '99999', '+99999.01', ''].map(totalOddsInvalid)).toEqual([false, false, true, true]);
});
