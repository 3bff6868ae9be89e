import { beforeEach, expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import type { Reward } from '#/rewards/model/rewardKinds';
import type { RootState } from '#/store/storeTypes';
import { getTrueDecimalOdds } from '../model/selectors/betLookup';
import { multipleOf, openRunner, singleOf, stateOf, wagered } from '../model/selectors/testBetslipState';
import type { SameGameParlay, Selection } from '../model/betslipTypes';
import { BetNowButtonRoundRobin } from '../otherViews/roundRobin/BetNowButtonRoundRobin';
import { main } from '../placement/betDefinitions';
import { getWagersKey } from '../placement/wantedBets';
import { BetNowMSTP } from './BetNowMSTP';
import { createFastBetButton } from './createFastBetButton';

vi.mock('#/config/storage/isLocalStorageAvailable', () => ({ isLocalStorageAvailable: () => true }));
beforeEach(() => void createTestFlags());

type Situation = Parameters<typeof stateOf>[0];

interface Customer {
  isLoggedIn?: boolean;
  location?: 'Verified' | 'Errored';
  shouldDownload?: boolean;
}

function stateFor(
  situation: Situation,
  { isLoggedIn = true, location = 'Verified', shouldDownload = false }: Customer = {},
) {
  return {
    ...stateOf({ balance: 100, ...situation }),
    account: { loginStatus: isLoggedIn ? 'LOGGED_IN' : 'LOGGED_OUT' },
    geolocation: {
      product: 'SB',
      status: location,
      geolocationPlugin: { shouldDownloadGeolocationPlugin: shouldDownload },
    },
  } as unknown as RootState;
}

function buttonOf(situation: Situation, customer: Customer, getButton = BetNowMSTP) {
  const { title, subTitle, isDisabled } = getButton(stateFor(situation, customer));
  return [title, subTitle, isDisabled ? 'disabled' : 'enabled'];
}

const tenDollars = singleOf('A-1', { entryValue: wagered(10, 30) });
const more = singleOf('B-1', { entryValue: wagered(15.5, 20) });
const moved = { ...openRunner, oddsChange: 'DECREASE' as const };
const otherLine = { ...openRunner, handicap: 45, handicapChange: 'INCREASE' as const };
const movedSgp = {
  type: 'BETTABLE',
  eventId: 7,
  expanded: false,
  runnerConflicts: [],
  betWithOdds: { ...multipleOf(['A-1', 'B-1']), oddsChange: 'DECREASE' },
} satisfies SameGameParlay;
const withFee = { ...tenDollars, betFee: { value: 30 } };
const inError = singleOf('B-1', { entryValue: { WAGER: { decimal: 1, error: 'Max wager $0.50' } } });

test.each<[string, Situation, Customer, string[]]>([
  [
    'a visitor',
    { singles: [tenDollars] },
    { isLoggedIn: false },
    ['Log in or join to bet', 'To win: $30.00', 'enabled'],
  ],
  [
    'a missing location plugin',
    { singles: [tenDollars] },
    { location: 'Errored', shouldDownload: true },
    ['Verify Location', 'To win: $30.00', 'enabled'],
  ],
  [
    'an unknown location',
    { singles: [tenDollars] },
    { location: 'Errored' },
    ['Location not verified', 'To win: $30.00', 'disabled'],
  ],
  ['no wager', { singles: [singleOf('A-1')] }, {}, ['Enter wager amount', undefined as never, 'disabled']],
  ['a wager that can’t be bet', { singles: [inError] }, {}, ['Enter wager amount', undefined as never, 'disabled']],
  ['one bet', { singles: [tenDollars] }, {}, ['Place $10 bet', 'To win: $30.00', 'enabled']],
  ['two bets', { singles: [tenDollars, more] }, {}, ['Place 2 bets for $25.50', 'To win: $50.00', 'enabled']],
  [
    'too little money, also for moved odds',
    { singles: [tenDollars, more], balance: 20, runners: { 'A-1': moved } },
    {},
    ['Deposit to place bets', 'To win: $50.00', 'enabled'],
  ],
  [
    'moved odds',
    { singles: [tenDollars], runners: { 'A-1': moved } },
    {},
    ['Accept and place bet', 'To win: $30.00', 'enabled'],
  ],
  [
    'another line at the same odds',
    { singles: [tenDollars], runners: { 'A-1': otherLine } },
    {},
    ['Accept and place bet', 'To win: $30.00', 'enabled'],
  ],
  [
    'another line of what is not bet on',
    { singles: [tenDollars, singleOf('B-1')], runners: { 'B-1': otherLine } },
    {},
    ['Place $10 bet', 'To win: $30.00', 'enabled'],
  ],
  [
    'a reward that has ended, also when the last bet is placed again',
    {
      singles: [{ ...tenDollars, rewardData: { rewards: {}, isRewardLost: true } }],
      retainedSelections: true,
    },
    {},
    ['Accept and place bet', 'To win: $30.00', 'enabled'],
  ],
  [
    'a same game parlay whose price alone has moved',
    { singles: [tenDollars, singleOf('B-1')], sameGameParlay: { 7: movedSgp } },
    {},
    ['Accept and place bet', 'To win: $30.00', 'enabled'],
  ],
  [
    'moved odds of a bet that is placed again',
    { singles: [tenDollars], runners: { 'A-1': moved }, retainedSelections: true },
    {},
    ['Place $10 bet', 'To win: $30.00', 'enabled'],
  ],
  [
    'a fee as high as the win, also at moved odds and with too little money',
    { singles: [withFee], runners: { 'A-1': moved }, balance: 1 },
    {},
    ['Enter wager amount', 'Win lower than charge', 'disabled'],
  ],
  [
    'a bet in error beside a good one',
    { singles: [tenDollars, inError] },
    {},
    ['Place $10 bet', 'To win: $30.00', 'disabled'],
  ],
  [
    'a bet on its way',
    { singles: [tenDollars], placingBetStatus: { type: 'PlacingBet', placedSelections: [] } },
    {},
    ['Place $10 bet', 'To win: $30.00', 'disabled'],
  ],
])('with %s the button says what a press does', (_case, situation, customer, expected) => {
  expect(buttonOf(situation, customer)).toEqual(expected);
});

test('what several bets cost in all is said where the button doesn’t', () => {
  const cheap = { ...tenDollars, betFee: { value: 0.5 } };
  const bonusBet = { id: 7, type: 'BONUS_BET', balance: 10 } as Reward;
  const free = { ...tenDollars, rewardData: { selectedReward: '7', rewards: { 7: bonusBet } } };
  const look = (singles: Selection[], runners?: Situation['runners']) =>
    BetNowMSTP(stateFor({ singles, runners })).charge;
  expect(look([tenDollars, more])).toBeUndefined();
  expect(look([cheap])).toBeUndefined();
  expect(look([cheap, more])).toBe('Total charge: $26.00 ($0.50 in fees)');
  expect(look([tenDollars, more], { 'A-1': moved })).toBe('Total charge: $25.50');
  expect(look([free, more])).toBe('Total charge: $15.50');
});

test.each([
  [95, undefined, 'Turn on your bonus funds and you need no deposit'],
  [95, 'PROFIT_BOOST', undefined],
  [110, undefined, undefined],
  [70, undefined, undefined],
])('$%i, where bonus funds are $25 of the balance of $100, with the reward %s: %s', (wager, type, notice) => {
  const rewards = { 7: { id: 7, type, generosity: 20 } as Reward };
  const rewardData = type ? { selectedReward: '7', rewards } : undefined;
  const state = stateFor({ singles: [singleOf('A-1', { entryValue: wagered(wager, 30), rewardData })] });
  const { collection } = state.wallets;
  const bonus = { type: 'USER_SPORTSBOOK_BONUS', currency: 'USD', balance: 25 };
  const coreAccountWallets = { ...collection.coreAccountWallets, USER_SPORTSBOOK_BONUS: bonus };
  const wallets = { ...state.wallets, collection: { ...collection, coreAccountWallets } };
  expect(BetNowMSTP({ ...state, wallets }).charge).toBe(notice);
});

test('bets without an answer can be tried again, unless they win less than they cost by now', () => {
  const look = (single: Selection, runners?: Situation['runners']) => {
    const unansweredBets = { ref: getWagersKey(main(stateFor({ singles: [single] })).betDefinitions) };
    return buttonOf({ singles: [single], runners, unansweredBets }, {});
  };
  expect([look(tenDollars), look(tenDollars, { 'A-1': moved }), look(withFee)]).toEqual([
    ['Try $10 bet again', 'You’ll only pay once', 'enabled'],
    ['Accept and try bet again', 'You’ll only pay once', 'enabled'],
    ['Enter wager amount', 'Win lower than charge', 'disabled'],
  ]);
});

test('after a log-in no bet is sold without its reward before the first price that knows of it', () => {
  const isWaiting = (isForNobody: boolean) => {
    const rewardData = { rewards: {}, isRewardLost: true, isForNobody };
    return BetNowMSTP(stateFor({ singles: [{ ...tenDollars, rewardData }] })).showProgress;
  };
  expect([isWaiting(true), isWaiting(false)]).toEqual([true, false]);
});

test('a parlay with a suspended leg waits for it', () => {
  const singles = [singleOf('A-1'), singleOf('B-1')];
  const bet = { entryValue: wagered(10, 90), betType: 'DOUBLE', numLines: 1 } as const;
  const situation = { singles, parlay: { betWithOdds: multipleOf(['A-1', 'B-1'], bet, 10) } };
  expect(buttonOf(situation, {})).toEqual(['Place $10 bet', 'To win: $90.00', 'enabled']);
  const suspended = { ...openRunner, runnerStatus: 'SUSPENDED' as const };
  expect(buttonOf({ ...situation, runners: { 'B-1': suspended } }, {}).at(-1)).toBe('disabled');
});

test('while no price comes for other selections than the last one was for, no bet is on offer', () => {
  const singles = ['A-1', 'B-1', 'C-1'].map((id) => singleOf(id, { includeInRoundRobin: id !== 'C-1' }));
  const byTwos = multipleOf(['A-1', 'B-1', 'C-1'], { entryValue: wagered(10, 90), betType: 'DOUBLE', numLines: 3 }, 10);
  const look = (roundRobins: number, requestingBets = false) => {
    const roundRobin = { bets: { DOUBLE: byTwos }, requestingBets };
    const situation = { singles, roundRobin, failedPricings: { roundRobins, others: 0 } };
    const { showProgress, isDisabled } = BetNowButtonRoundRobin(stateFor(situation));
    return showProgress ? 'progress' : isDisabled ? 'disabled' : 'enabled';
  };
  expect([look(0), look(0, true), look(1)]).toEqual(['enabled', 'disabled', 'progress']);
});

test('a round robin wins what its selections make at the moment, and has it read first that they have moved', () => {
  const oddsOf = (decimalOdds: number) => ({ trueOdds: { decimalOdds: { decimalOdds } } });
  const ids = ['A-1', 'B-1', 'C-1', 'D-1'];
  const byTwos = multipleOf(ids, { entryValue: wagered(10), betType: 'DOUBLE', numLines: 3 }, 26 / 3);
  const look = (lastOdds: number) => {
    const odds = [2, 3, lastOdds].map(oddsOf);
    const state = stateFor({
      singles: ids.map((id) => singleOf(id)),
      runners: Object.fromEntries(odds.map((price, index) => [ids[index], { ...openRunner, ...price }])),
      // The fourth had no price.
      roundRobin: {
        bets: { DOUBLE: byTwos },
        pricedTrueOdds: { 'A-1': oddsOf(2).trueOdds, 'B-1': oddsOf(3).trueOdds, 'C-1': oddsOf(4).trueOdds },
      },
    });
    return [
      getTrueDecimalOdds(state, { id: 'RoundRobinKeyId', betType: 'DOUBLE' }),
      BetNowButtonRoundRobin(state).title,
    ];
  };
  expect([look(4), look(2)]).toEqual([
    [26 / 3, 'Place 3 bets for $30'],
    [expect.closeTo(16 / 3), 'Accept and place bets'],
  ]);
});

test('winnings above the highest payout are refused by name', () => {
  const rule = { enabled: true, maxPayout: 25_000, betCount: 5 };
  createTestFlags({ QUELTS_MAX_PAYOUT_CHECK: { betSlipVariant: { STRAIGHTS: rule } } });
  const situation = {
    singles: [singleOf('A-1', { entryValue: wagered(10, 30_000) })],
    betslipMode: 'STRAIGHTS',
  } as const;
  expect(buttonOf(situation, {})).toEqual(['Payout exceeded 25,000', 'To win: $30,000.00', 'disabled']);
});

test('the bar places no single that stands there only until the parlay has its price', () => {
  const singles = [tenDollars, singleOf('B-1')];
  const getButton = createFastBetButton({ id: 'SingleBetKeyId', marketSelectionId: 'A-1' });
  const press = (pricedSelections: string[]) => buttonOf({ singles, pricedSelections }, {}, getButton).at(-1);
  expect([press(['A-1']), press(['A-1', 'B-1'])]).toEqual(['disabled', 'enabled']);
  expect(buttonOf({ singles, pricedSelections: [] }, { isLoggedIn: false }, getButton).at(-1)).toBe('enabled');
});
