import { beforeEach, expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { KRTWalletType } from '#/services/documents/betting';
import type { MyBetDetails, WireBet } from '#/services/documents/myBetRecords';
import { OddsDisplayType } from '#/store/maths/displayOdds';
import { getAllLiveEventIdsAndEnrichBetsWithLiveData } from '../liveBets';
import { betOf, legOn } from '../testBets';
import { createBetsRows } from './createBetsRows';
import type { BetDetailsRow, ParlayBetRow, SGPBetRow, SGPMultiBetRow, StraightBetRow } from './rowTypes';

beforeEach(() => void createTestFlags());

const rowsOf = (...betsStateForSelection: MyBetDetails[]) =>
  createBetsRows({
    initialValue: [],
    sportsbookRegion: 'NJ',
    currentDisplayOddsType: OddsDisplayType.DECIMAL,
    betsStateForSelection,
  });
const mainRowOf = <Row>(change: Partial<WireBet>) => rowsOf(betOf(change)).at(-3) as Row;
const detailsOf = (change: Partial<WireBet>) => rowsOf(betOf(change)).at(-2) as BetDetailsRow;

const paidWith = (bonusBet: number) => ({
  operationType: 'PLACEMENT',
  wallets: [{ type: 'BONUS_CASH', amount: bonusBet, nonRedeemableAmount: bonusBet }],
});
const two = [legOn(), legOn({ selectionName: 'Team C' })];
const sameGame = { ref: ['A'], category: 'SGM', prices: { decimalPrice: 3.5, americanPrice: 250 } };
const inGame = (key: string, selectionName: string) => legOn({ groupRef: [key], selectionName });

test.each<[string, Partial<WireBet>, string]>([
  ['a single', {}, 'StraightBetRow'],
  ['a single that says it is of one game', { isSGP: true }, 'StraightBetRow'],
  ['a single with two legs', { legs: two }, 'ParlayBetRow'],
  ['a parlay', { betType: 'DBL', legs: two }, 'ParlayBetRow'],
  ['a multiple of several lines', { betType: 'DBL', numLines: 3, legs: two }, 'RoundRobinBetRow'],
  ['a multiple without lines', { betType: 'DBL', numLines: 0, legs: two }, 'BetDefaultRow'],
  ['a teaser', { betType: 'DBL', handicapSpread: 6, legs: two }, 'TeaserRow'],
  ['a same game parlay with a spread', { betType: 'DBL', isSGP: true, handicapSpread: 6, legs: two }, 'SGPBetRow'],
  ['a system bet', { betType: 'TRIXIE', legs: two }, 'BetDefaultRow'],
  [
    'a same game parlay and another leg',
    { betType: 'DBL', sameGameMultis: true, groupsDefinition: [sameGame], legs: [inGame('A', 'X'), legOn()] },
    'SGPMultiBetRow',
  ],
  [
    'a round robin with two legs of one game',
    {
      betType: 'DBL',
      numLines: 3,
      sameGameMultis: true,
      groupsDefinition: [sameGame],
      legs: [inGame('A', 'X'), inGame('A', 'Y'), ...two],
    },
    'RoundRobinBetRow',
  ],
])('%s is drawn as its own kind', (_name, change, kind) => {
  expect(rowsOf(betOf(change)).map((row) => row.kind)).toEqual([kind, 'BetDetailsRow', 'SpaceRow']);
});

test.each([
  ['UNAVAILABLE', 'SAVED', 'Straight bet', '3.00'],
  ['SAVED', 'UNAVAILABLE', 'Straight bet', '2.00'],
  ['UNAVAILABLE', 'UNAVAILABLE', '2 leg parlay', undefined],
] as const)('a saved parlay whose legs are %s and %s is called "%s" at %s', (first, second, title, price) => {
  const legs = [legOn({}, { result: first }), legOn({ price: 3 }, { result: second })];
  const rows = rowsOf({ ...betOf({ betType: 'DBL', legs }), isSaved: true });
  expect(rows[0]).toMatchObject({ parlayBetHeader: { title, price } });
});

test('the legs of a saved bet that can no longer be bet on stand apart, below the others', () => {
  const legs = ['UNAVAILABLE', 'SAVED', 'SAVED', 'UNAVAILABLE'].map((result) => legOn({}, { result }));
  const [row] = rowsOf({ ...betOf({ betType: 'ACC4', legs }), isSaved: true }) as [ParlayBetRow];
  expect(row.parlayBetLegs.map(({ result, isFirstLeg, isLastLeg }) => [result, isFirstLeg, isLastLeg])).toEqual([
    ['SAVED', true, false],
    ['SAVED', false, true],
    ['UNAVAILABLE', true, false],
    ['UNAVAILABLE', false, true],
  ]);
});

test('a live game that the service has no name for has a scoreboard without teams', () => {
  const bet = betOf({ legs: [legOn({ eventDescription: null, inPlay: true })] });
  const { bets } = getAllLiveEventIdsAndEnrichBetsWithLiveData([], [bet]);
  expect(rowsOf(...bets)[0]).toMatchObject({ scoreboard: { eventId: 5, inPlay: true } });
});

test('a bet that won has its banner first, and names the selections that shared their place', () => {
  const legs = [legOn({ deadHeatWinDeductions: 0.5 })];
  const rows = rowsOf(betOf({ legs, result: 'WON', isSettled: true }), betOf({ legs, betId: '2' }));
  const placed = ['StraightBetRow', 'BetDetailsRow', 'SpaceRow'];
  expect(rows.map(({ kind }) => kind)).toEqual(['WinnerBannerRow', ...placed, ...placed]);
  expect([rows[1], rows[4]]).toMatchObject([{ deadHeatGradedBets: [{}] }, { deadHeatGradedBets: [] }]);
});

test.each<[string, Partial<WireBet>, boolean]>([
  ['as much as was paid', { pandl: 10 }, false],
  ['a cent more', { pandl: 10.01 }, true],
  ['less than the wager and its fee', { pandl: 10.4, betFee: 0.5 }, false],
  ['something for a bonus bet', { pandl: 3, operationInfo: [paidWith(10)] }, true],
  ['less than was added to a bonus bet', { pandl: 3, operationInfo: [paidWith(5)] }, false],
])('%s: the banner above a bet that won is for a gain only', (_name, change, isCelebrated) => {
  const rows = rowsOf(betOf({ result: 'WON', isSettled: true, ...change }));
  expect(rows[0]?.kind === 'WinnerBannerRow').toBe(isCelebrated);
});

test.each([
  ['Bears', 'Bears -3.5'],
  ['Bears -3.5', 'Bears -3.5'],
])('the line of %s is named once', (selectionName, runnerName) => {
  expect(mainRowOf<StraightBetRow>({ legs: [legOn({ selectionName, handicap: -3.5 })] })).toMatchObject({ runnerName });
});

const boost = (generosityPercentage: number) => ({ priceBoost: { boostType: 'PROFIT', generosityPercentage } });
test.each([
  [25, { price: '2.00', boostedPrice: '2.25' }],
  [0, { price: '2.25', boostedPrice: undefined }],
])('a boost of %i per cent shows the odds before and after it', (percent, prices) => {
  const legs = [legOn({ originalPrice: 2, price: 2.25 })];
  expect(mainRowOf<StraightBetRow>({ legs, features: boost(percent) })).toMatchObject(prices);
});

const byBonusBet = [
  { operationType: 'PLACEMENT', wallets: [{ type: KRTWalletType.BONUS_CASH, amount: 10, nonRedeemableAmount: 10 }] },
];
test.each<[Partial<WireBet>, string]>([
  [{ isSettled: true, pandl: 0 }, '$0.00'],
  [{ isSettled: true, pandl: 0, result: 'VOID', operationInfo: byBonusBet }, '$10.00'],
  [{ isSettled: true }, ''],
  [{ potentialWin: 12.5 }, '$12.50'],
  [{ potentialWin: undefined }, ''],
])('%j returns "%s"', (change, returns) => {
  expect(detailsOf(change).totalPotentialReturn).toBe(returns);
});

test.each([
  ['its game is over', 'LOST', 'Finished'],
  ['it was cashed out while its game goes on', undefined, 'Sun, Sep 13, 1:05 PM ET'],
])('a same game parlay that has ended says when it was played: %s', (_case, result, betSlipTime) => {
  const legs = [legOn({}, { result: 'WON' }), legOn({}, { result })];
  const bet = { betType: 'DBL', isSGP: true, isSettled: true, legs };
  expect(mainRowOf<SGPBetRow>(bet).betHeader).toMatchObject({ betSlipTime });
});

test('only selections without a result can be used again, and no offers that each customer gets once', () => {
  const legs = [
    legOn(),
    legOn({ result: 'WON' }),
    legOn({ externalMarketId: undefined }),
    legOn({ competitionName: 'Quorvel Special Offer' }),
  ];
  expect(detailsOf({ legs }).reuseSelections).toEqual([{ marketId: 'x1', selectionId: 7 }]);
});

test('a same game parlay within a bet shows its own price, and the line of legs runs through to the last one', () => {
  const groupsDefinition = [sameGame, { ...sameGame, ref: ['B'] }];
  const legs = [inGame('A', 'a1'), inGame('B', 'b1'), inGame('A', 'a2'), legOn()];
  const bet = { betType: 'TBL', groupsDefinition, betPrices: { betPrice: { decimalPrice: 9 } } };
  const row = mainRowOf<SGPMultiBetRow>({ ...bet, legs });
  expect(row.betHeader).toMatchObject({ price: '9.00', sgpLegCount: 2, straightLegCount: 1 });
  const [first, second, alone] = row.betLegs as [SGPBetRow, SGPBetRow, object];
  expect(first).toMatchObject({ isFirstMultiLeg: true, betHeader: { price: '3.50', isExpanded: true } });
  expect(first.betLegs.map(({ runnerName }) => runnerName)).toEqual(['a1', 'a2']);
  expect(second.betLegs.at(-1)?.isLastLeg).toBe(false);
  expect(alone).toMatchObject({ isFirstLeg: false, isLastLeg: true });

  const withoutOther = mainRowOf<SGPMultiBetRow>({ ...bet, legs: legs.slice(0, 3) });
  expect((withoutOther.betLegs.at(-1) as SGPBetRow).betLegs.at(-1)?.isLastLeg).toBe(true);
});

test('the answer to a market that asks follows the question', () => {
  const yes = legOn({ selectionName: 'Yes', eventMarketDescription: 'Both Teams to Score' });
  expect(detailsOf({ betType: 'DBL', legs: [yes, legOn()] }).concatenatedEventName).toBe(
    'Both Teams to Score Yes, Team A Moneyline',
  );
});

test.each([
  [{ betType: 'DBL', numLines: 3 }, { title: 'Round Robin by 2s (3 bets)' }],
  [
    { betType: 'TBL', handicapSpread: 6, betPrices: { betPrice: { decimalPrice: 3.09 } } },
    { title: '3 leg NFL teaser (+6)', price: '3.09' },
  ],
])('a bet that could be given up for a token is called what it is: %o', (bet, details) => {
  expect(detailsOf({ ...bet, legs: [legOn(), legOn(), legOn()] })).toMatchObject(details);
});
