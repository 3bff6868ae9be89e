import { beforeEach, describe, expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { BetStateId, type EntryValue } from '#/store/maths/betInput';
import { selectNextLegBoostBuilderGenerosityIncreaseFromBetKey } from '#/rewards/model/betRewardSelectors';
import type { Reward } from '#/rewards/model/rewardKinds';
import type { RootState } from '#/store/storeTypes';
import { BetNowSource } from '../betNowSource';
import type { BetslipMode } from '../betslipTypes';
import { PARLAY_BET_KEY } from '../entries/betKeys';
import * as byKey from './betKeySelectors';
import { getAdditionalFundsRequiredSelector, getTotalWagerAmountSelector } from './bySource';
import { getValidBets } from './mainBets';
import * as main from './mainSelectors';
import * as roundRobin from './roundRobinSelectors';
import * as counts from './selectionCounts';
import { getPlaceBetProgressViewHeader } from './placingBets';
import { getSelectionNames } from './selectionNames';
import * as teaser from './teaserSelectors';
import { multipleOf, openRunner, singleOf, stateOf, wagered } from './testBetslipState';

beforeEach(() => void createTestFlags());

const suspended = { ...openRunner, runnerStatus: 'SUSPENDED' as const };
const closed = { ...openRunner, runnerStatus: 'REMOVED' as const };
const inError: EntryValue = { WAGER: { decimal: 5, stringFormattedValue: '5', error: 'Max wager $1' }, TO_WIN: {} };
const idsOf = (bets: readonly { bet: { legs: { marketId: string }[] } }[]) =>
  bets.map(({ bet }) => bet.legs.map(({ marketId }) => marketId).join('+'));

describe('the main view', () => {
  test('an empty betslip has nothing to place', () => {
    const state = stateOf({ balance: 20 });
    expect([main.isBetSlipValid(state), main.isInsufficientFunds(state), main.hasAnyHandicapChanged(state)]).toEqual([
      false,
      false,
      false,
    ]);
    expect([main.getTotalWagerAmount(state), main.getAdditionalFundsRequired(state)]).toEqual([0, 0]);
    const refused = { type: 'Error' as const, code: 'INSUFFICIENT_LIVE_FUNDS' };
    expect(main.isInsufficientFunds(stateOf({ placingBetStatus: refused }))).toBe(true);
  });

  test('bets of all kinds are placed together, but for those that can’t be', () => {
    const combination = { numLines: 1, entryValue: wagered(2, 8) };
    const bettable = { eventId: 7, expanded: false, runnerConflicts: [] };
    const state = stateOf({
      singles: [
        singleOf('A-1', { entryValue: wagered(10, 15) }),
        singleOf('B-1', { entryValue: wagered(10) }),
        singleOf('C-1'),
      ],
      runners: { 'B-1': suspended },
      parlay: { betWithOdds: multipleOf(['A-1', 'C-1'], combination) },
      sameGameParlay: {
        7: { ...bettable, type: 'BETTABLE', betWithOdds: multipleOf(['S-1', 'S-2'], combination) },
        8: { ...bettable, type: 'CONFLICT', betWithOdds: multipleOf(['X-1', 'X-2'], combination) },
      },
      sameGameMultiples: { betWithOdds: multipleOf(['S-1', 'S-2', 'A-1'], combination) },
    });
    const validBets = getValidBets(state.betslip, state.cache.runnerInfos);
    expect(idsOf(validBets)).toEqual(['A', 'A+C', 'S+S', 'S+S+A']);
    expect([main.getTotalWagerAmount(state), main.getFormattedTotalToWin(state)]).toEqual([16, '39.00']);
    expect(main.isBetSlipValid(state)).toBe(true);
  });

  test('any bet in error keeps the others from being placed without it', () => {
    const good = singleOf('A-1', { entryValue: wagered(10) });
    const sgp = { type: 'BETTABLE' as const, eventId: 7, expanded: false, runnerConflicts: [] };
    const betWithOdds = multipleOf(['A-1', 'B-1'], { entryValue: inError });
    for (const bets of [
      { singles: [good, singleOf('B-1', { entryValue: inError })] },
      { singles: [good], parlay: { betWithOdds } },
      { singles: [good], sameGameParlay: { 7: { ...sgp, betWithOdds } } },
      { singles: [good], sameGameMultiples: { betWithOdds } },
    ]) {
      expect(main.isBetSlipValid(stateOf(bets))).toBe(false);
    }
  });

  test('a fee counts towards the missing money, and a bonus bet pays both', () => {
    const bet = { entryValue: wagered(25), betFee: { value: 0.5 } };
    const state = stateOf({ singles: [singleOf('A-1', bet)], balance: 20 });
    expect([main.getAdditionalFundsRequired(state), main.isInsufficientFunds(state)]).toEqual([5.5, true]);

    const reward = { type: 'BONUS_BET', id: 3, balance: 25 } as Reward;
    const rewardData = { rewards: { 3: reward }, selectedReward: '3' };
    const covered = stateOf({ singles: [singleOf('A-1', { ...bet, rewardData })], balance: 0 });
    expect([main.getUsedBonusBetAmount(covered), main.getAdditionalFundsRequired(covered)]).toEqual([25, 0]);
  });

  test.each([
    [false, 8],
    [true, 5],
  ])('bonus funds are part of the balance, and pay where the customer wants it: %s', (isUsing, missing) => {
    const state = stateOf({ singles: [singleOf('A-1', { entryValue: wagered(25) })], balance: 20 });
    state.session.shouldUseBonusFunds = isUsing;
    state.wallets.collection.coreAccountWallets.USER_SPORTSBOOK_BONUS = { type: '', currency: 'USD', balance: 3 };
    expect(main.getAdditionalFundsRequired(state)).toBe(missing);
  });

  test.each([
    ['nothing has changed', { 'A-1': openRunner }, false, false],
    ['a price moved', { 'A-1': { ...openRunner, oddsChange: 'INCREASE' as const } }, true, false],
    ['a line moved', { 'A-1': { ...openRunner, handicapChange: 'DECREASE' as const } }, false, true],
    ['a wagered runner is suspended', { 'A-1': suspended }, true, false],
    ['another runner is suspended', { 'B-1': suspended }, false, false],
    ['a runner has no price', { 'A-1': undefined }, true, true],
  ])('changes to accept: %s', (_case, runners, hasChanges, hasLineChange) => {
    const state = stateOf({ singles: [singleOf('A-1', { entryValue: wagered(5) }), singleOf('B-1')], runners });
    expect([main.getBetsHaveChangesToAccept(state), main.hasAnyHandicapChanged(state)]).toEqual([
      hasChanges,
      hasLineChange,
    ]);
  });

  test.each([
    ['above the limit', { enabled: true, maxPayout: 99, betCount: 1 }, 1, 500, true],
    ['at the limit', { enabled: true, maxPayout: 100, betCount: 1 }, 1, 500, false],
    ['too many bets for the rule', { enabled: true, maxPayout: 99, betCount: 1 }, 2, 500, false],
    ['any number of bets', { enabled: true, maxPayout: 99 }, 2, 500, true],
    ['no limit', { enabled: true }, 1, 500, false],
    ['a rule that is off', { enabled: false, maxPayout: 99 }, 1, 500, false],
    ['a lack of funds comes first', { enabled: true, maxPayout: 99 }, 1, 5, false],
  ])('maximum payout: %s', (_case, rule, betCount, balance, isExceeded) => {
    createTestFlags({ QUELTS_MAX_PAYOUT_CHECK: { betSlipVariant: { STRAIGHTS: rule } } });
    const singles = ['A-1', 'B-1'].slice(0, betCount).map((id) => singleOf(id, { entryValue: wagered(10, 100) }));
    expect(main.isMaxPayoutExceeded(stateOf({ singles, balance, betslipMode: 'STRAIGHTS' }))).toBe(isExceeded);
    expect(main.isMaxPayoutExceeded(stateOf({ singles, balance, betslipMode: 'TEASERS' }))).toBe(false);
  });

  test('closed, suspended and unknown runners are counted apart', () => {
    const singles = ['A-1', 'B-1', 'C-1', 'D-1'].map((id) => singleOf(id));
    const state = stateOf({ singles, runners: { 'B-1': suspended, 'C-1': closed, 'D-1': undefined } });
    expect(main.getClosedOrSuspendedRunners(state).map(({ marketId }) => marketId)).toEqual(['B', 'C']);
    expect([counts.getActiveSingleBetCount(state), counts.getActiveSingleBetsCount(state)]).toEqual([1, 2]);
    expect(counts.getIsAnySelectionNotActive(state)).toBe(true);
    const isOnBetslip = main.isSelectionInBetSlip(state);
    expect([1, 2].map((selectionId) => isOnBetslip({ marketId: 'A', selectionId }))).toEqual([true, false]);
  });

  test('subscribed lists stay the same object while other prices move and wagers are typed', () => {
    const read = (state: RootState) => [
      main.getRunnersFromSingles(state),
      main.getClosedOrSuspendedRunners(state),
      roundRobin.getRunnerIds(state.betslip),
    ];
    const single = singleOf('A-1');
    const runners = { 'A-1': suspended };
    const before = read(stateOf({ singles: [single], runners }));
    const typed = { ...single, entryValue: wagered(5) };
    const later = read(stateOf({ singles: [typed], runners: { ...runners, 'Z-1': openRunner } }));
    for (const [index, list] of later.entries()) expect(list).toBe(before[index]);
  });

  test('the bets to place stay the same objects while prices move', () => {
    const { betslip, cache } = stateOf({ singles: [singleOf('A-1', { entryValue: wagered(5) })] });
    const moved = { ...cache.runnerInfos, 'A-1': { ...openRunner, oddsChange: 'INCREASE' as const } };
    expect(getValidBets(betslip, moved)).toBe(getValidBets(betslip, cache.runnerInfos));
  });
});

describe('round robins and teasers', () => {
  const betsOf = (...bets: [betType: string, numLines: number][]) =>
    Object.fromEntries(
      bets.map(([betType, numLines]) => [betType, multipleOf(['A-1', 'B-1'], { numLines, entryValue: wagered(1, 2) })]),
    );

  test('round robins count their lines, and one suspended selection touches them all', () => {
    const singles = [singleOf('A-1'), singleOf('B-1'), singleOf('C-1', { includeInRoundRobin: false })];
    const situation = { singles, roundRobin: { bets: betsOf(['DOUBLE', 3], ['TREBLE', 4]) }, balance: 5 };
    const state = stateOf(situation);
    expect([roundRobin.getWageredBetCount(state), roundRobin.getAdditionalFundsRequired(state)]).toEqual([7, 2]);
    expect(roundRobin.betsHaveChangesToAccept(stateOf({ ...situation, runners: { 'C-1': suspended } }))).toBe(false);
    expect(roundRobin.betsHaveChangesToAccept(stateOf({ ...situation, runners: { 'A-1': suspended } }))).toBe(true);
  });

  test('a teaser needs two legs, and changes with its lines or with a ticked runner', () => {
    const singles = ['A-1', 'B-1', 'C-1'].map((id) => singleOf(id, { includeInTeaser: id !== 'C-1' }));
    const displayLegs = singles.flatMap(({ legs }) => legs);
    const groupOf = (groupId: number, ids: string[]) => ({
      groupId,
      runnerFailures: [],
      displayLegs,
      teaserBet: multipleOf(ids, { entryValue: wagered(1) }),
    });
    const bets = { 12: groupOf(12, ['A-1', 'B-1']), 7: groupOf(7, ['A-1']) };
    const haveChanges = (runners = {}) =>
      teaser.betsHaveChangesToAccept(stateOf({ singles, teaser: { bets }, runners }));

    const state = stateOf({ singles, teaser: { bets } });
    expect(idsOf(teaser.getValidTeaserBets(state.betslip, {}))).toEqual(['A+B']);
    expect([teaser.getFirstGroupId(state), teaser.getFirstGroupId(stateOf({}))]).toEqual([7, undefined]);
    expect(haveChanges({ 'A-1': { ...openRunner, oddsChange: 'INCREASE' }, 'C-1': suspended })).toBe(false);
    expect(haveChanges({ 'A-1': { ...openRunner, handicapChange: 'INCREASE' } })).toBe(true);
    expect(haveChanges({ 'A-1': undefined })).toBe(true);
    expect(haveChanges({ 'B-1': suspended })).toBe(true);
  });

  test('what a source asks for is its own bets’', () => {
    const singles = [singleOf('A-1', { entryValue: wagered(10) }), singleOf('B-1', { entryValue: wagered(20) })];
    const state = stateOf({ singles, roundRobin: { bets: betsOf(['DOUBLE', 3]) }, balance: 1 });
    const betKey = { id: BetStateId.SINGLE, marketSelectionId: 'B-1' };
    const amounts = (...request: Parameters<typeof getTotalWagerAmountSelector>) => [
      getTotalWagerAmountSelector(...request)(state),
      getAdditionalFundsRequiredSelector(...request)(state),
    ];
    expect(amounts(BetNowSource.MAIN_BETSLIP, betKey)).toEqual([30, 29]);
    expect(amounts(BetNowSource.ROUND_ROBIN)).toEqual([3, 2]);
    expect(amounts(BetNowSource.TEASER)).toEqual([0, 0]);
    expect(amounts(BetNowSource.FAST_BET, betKey)).toEqual([20, 19]);
    expect(amounts(BetNowSource.FAST_BET)).toEqual([30, 29]);
  });
});

test.each([
  ['wins exactly the most that is paid out', { betMaxPayout: 100 }, 11, true],
  ['wins more', { betMaxPayout: 100 }, 11.5, false],
  ['has no price', { betMaxPayout: 100 }, undefined, false],
  ['has no limit', {}, 2, false],
])('a payout preview of a parlay that %s', (_case, details, decimalOdds, isValid) => {
  const state = stateOf({ parlay: { betWithOdds: multipleOf(['A-1', 'B-1'], details, decimalOdds) } });
  expect(byKey.getIsPreviewPayoutValidFromBetKey(PARLAY_BET_KEY)(state)).toBe(isValid);
  expect(byKey.getIsPreviewPayoutValidFromBetKey()(state)).toBe(false);
});

test.each<[string, EntryValue, number | undefined, boolean]>([
  ['without a price takes none', { WAGER: { isFocused: false }, TO_WIN: {} }, undefined, true],
  ['lets go of one that is refused, though its price has gone', inError, undefined, false],
  ['leaves the customer what they are writing', { WAGER: { isFocused: true } }, undefined, false],
  ['with a price takes one', {}, 2, false],
])('amounts of a parlay: one that %s', (_case, entryValue, decimalOdds, isLocked) => {
  const state = stateOf({ parlay: { betWithOdds: multipleOf(['A-1', 'B-1'], { entryValue }, decimalOdds) } });
  expect(byKey.getTakesNoAmountFromBetKey(PARLAY_BET_KEY)(state)).toBe(isLocked);
});

test('a bet offers cash out, unless an early win is on it', () => {
  const rewards: Record<string, Reward> = {
    1: { id: 1, type: 'EARLY_WIN', numberOfTokens: 1 },
    2: { id: 2, type: 'NO_SWEAT', numberOfTokens: 1 },
  };
  const hasCashout = (selectedReward?: string) =>
    byKey.getHasCashoutFromBetKey(PARLAY_BET_KEY)(
      stateOf({
        parlay: {
          betWithOdds: multipleOf(['A-1', 'B-1'], { hasCashout: true, rewardData: { rewards, selectedReward } }),
        },
      }),
    );
  expect([hasCashout(), hasCashout('1'), hasCashout('2')]).toEqual([true, false, true]);
});

test('a boost builder promises nothing for a leg that its bet goes without', () => {
  const steps = [5, 15, 20].map((generosity, index) => ({ eligibleLegs: index + 2, generosity }));
  const builder: Reward = { id: 4, type: 'BOOST_BUILDER', numberOfTokens: 1, generosity: 5, generosityLadder: steps };
  const rewardData = { rewards: { 4: builder }, selectedReward: '4' };
  const betWithOdds = multipleOf(['A-1', 'B-1', 'C-1'], { missingSelections: ['C-1'], rewardData });
  const state = { ...stateOf({ parlay: { betWithOdds } }), rewards: { rewardTokens: { 4: builder } } } as never;
  expect(selectNextLegBoostBuilderGenerosityIncreaseFromBetKey(PARLAY_BET_KEY)(state)).toBe(15);
});

test('selections are named with their line, their market or their player’s market', () => {
  const market = (marketId: string, marketType: string, marketName: string) => ({ marketId, marketType, marketName });
  type NamedMarket = ReturnType<typeof market> & { eventId?: number };
  const named: [id: string, name: string, handicap: number, market?: NamedMarket][] = [
    ['A-1', 'Bears', 0, market('A', 'MONEY_LINE', 'Moneyline')],
    ['B-1', 'Bears', -3.5, market('B', 'SPREAD', 'Spread')],
    ['C-1', 'Bears -7.5', -7.5, market('C', 'ALTERNATE_HANDICAPS', 'Alternate Spread')],
    ['D-1', 'Bulls', 0],
    ['E-1', 'Jo Doe', 0, market('E', 'PLAYER_TO_SCORE', 'Anytime Scorer')],
    ['F-1', 'Jo Doe Over', 20.5, market('F', 'PLAYER_POINTS', 'Jo Doe - Points')],
    ['G-1', 'Over', 45.5, market('G', 'TOTAL', 'Total Points')],
    ['H-1', 'Draw', 0, { ...market('H', 'WIN_DRAW_WIN', 'Moneyline'), eventId: 5 }],
  ];
  const singles = named.map(([id, name]) => singleOf(id, { name }));
  const state = stateOf({
    singles,
    events: { 5: { name: 'Bulls @ Bears' } },
    runners: Object.fromEntries(named.map(([id, , handicap]) => [id, { ...openRunner, handicap }])),
    markets: Object.fromEntries(
      named.flatMap(([, runnerName, , record]) =>
        record ? [[record.marketId, { ...record, runners: [{ selectionId: 1, runnerName }] }]] : [],
      ),
    ),
  });
  expect(getSelectionNames(main.getRunnersFromSingles(state), state)).toBe(
    'Bears Moneyline, Bears -3.5, Bears -7.5, Jo Doe Anytime Scorer, Jo Doe Over 20.5 Points, Over 45.5 Total Points, Draw Moneyline (Bulls @ Bears)',
  );
});

test('while bets are placed, the customer reads of those of the view where they have pressed', () => {
  const entry = multipleOf(['A-1', 'B-1', 'C-1'], { numLines: 3, entryValue: wagered(5) });
  const bets = {
    roundRobin: { bets: { DOUBLE: entry } },
    parlay: { betWithOdds: multipleOf(['A-1', 'D-1'], { entryValue: wagered(5) }) },
    markets: { C: { marketId: 'C', inPlay: true } },
  };
  expect(getPlaceBetProgressViewHeader(stateOf({ ...bets, betslipMode: 'ROUND_ROBIN' }))).toBe(
    'Placing your live bets',
  );
  expect(getPlaceBetProgressViewHeader(stateOf({ ...bets, betslipMode: 'STRAIGHTS' }))).toBe('Placing your bet');

  const singles = [singleOf('A-1', { entryValue: wagered(5) }), singleOf('D-1')];
  const wageredTwice = { ...bets, singles, currentBetType: 'PARLAY' as const };
  const headerIn = (betslipMode: BetslipMode) =>
    getPlaceBetProgressViewHeader(stateOf({ ...wageredTwice, betslipMode }));
  expect([headerIn('STRAIGHTS'), headerIn('CLOSED')]).toEqual(['Placing your bets', 'Placing your bet']);
});
