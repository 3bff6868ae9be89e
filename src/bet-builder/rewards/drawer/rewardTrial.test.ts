/*
 * Tests the trial logic without a drawer or a store. Each case runs a list of steps through take,
 * which passes rewards to pressReward and texts to decideAmount, and compares the outcome with
 * what getTrialEntry would show. The shared bet keeps the sums easy: a wager wins its own amount
 * unboosted and one and a half times that with the boost. The later tests cover the start of a
 * trial, its limits and the text about tokens in use.
 */
import { beforeEach, expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { BetInputField } from '#/store/maths/betInput';
import { oddsOf } from '#/testing/marketRecords';
import type { BetCombination } from '../../model/bets/betIds';
import type { ObpBetReward } from '../../model/betRewards/builderRewards';
import { decideAmount } from '../../model/decisions/betDecision';
import { describeRewardUse, getTrialEntry, pressReward, type RewardTrial, startTrial } from './rewardTrial';

// The void drops the return value, since Vitest would run a function returned from here as a
// clean-up.
beforeEach(() => void createTestFlags());

const available = { status: 'AVAILABLE', numberOfTokens: 1, numberOfTokensInUse: 0 } as const;
const bonusBet: ObpBetReward = { ...available, id: 'w1', type: 'BONUS_BET', amount: 1000 };
const smallBonusBet: ObpBetReward = { ...bonusBet, id: 'w2', amount: 10 };
/**
 * The id is the part of the offer's tokenId "77#1" before the "#", which links this boost to the
 * price of 2.5 on the bet below.
 */
const boost: ObpBetReward = { ...available, id: '77', type: 'PROFIT_BOOST', amount: 50 };
const gone: ObpBetReward = { ...boost, id: '78', status: 'DISABLED' };

/** At 2.0, boosted 2.5. */
const bet: BetCombination = {
  choiceCombinations: [],
  isSGM: true,
  winAvgOdds: oddsOf(100),
  edgeOffers: [{ edge: 'PRICE_BOOST', tokenId: '77#1', edgePrice: oddsOf(150), edgeMaxStake: 20 }],
};

type Step = ObpBetReward | { wager: string } | { toWin: string };
const { WAGER, TO_WIN } = BetInputField;

/**
 * The steps are told apart by their keys: a reward has an id, and of the two kinds of text only
 * one has a wager.
 */
function take(trial: RewardTrial, step: Step): RewardTrial {
  if ('id' in step) return pressReward(trial, step);
  const [inputField, text] = 'wager' in step ? [WAGER, step.wager] : [TO_WIN, step.toWin];
  return decideAmount(trial, { inputField, text }, bet);
}

test.each<[string, Step[], [reward: string | undefined, wager: string, toWin: string]]>([
  ['a bonus bet brings its amount along', [bonusBet], ['w1', '1,000', '1,000.00']],
  ['and takes it away again', [bonusBet, bonusBet], [undefined, '', '']],
  ['another one brings its own', [bonusBet, smallBonusBet], ['w2', '10', '10.00']],
  ['what the customer has typed stays', [{ wager: '5' }, bonusBet], ['w1', '5', '5.00']],
  ['also without the bonus bet', [{ wager: '5' }, bonusBet, bonusBet], [undefined, '5', '5.00']],
  ['an emptied wager is none', [{ wager: '' }, bonusBet], ['w1', '1,000', '1,000.00']],
  ['also what they want to win', [{ toWin: '5' }, bonusBet], ['w1', '5.00', '5']],
  ['a boost raises what the wager wins', [{ wager: '10' }, boost], ['77', '10', '15.00']],
  ['also if the winnings were written first', [{ toWin: '10' }, boost], ['77', '10.00', '15.00']],
  ['a boost writes no wager', [boost], ['77', '', '']],
  ['nor does it keep that of a bonus bet', [bonusBet, boost], ['77', '', '']],
  ['what can’t be used on the bet can’t be tried', [{ wager: '10' }, gone], [undefined, '10', '10.00']],
])('%s', (_name, steps, expected) => {
  const trial = steps.reduce(take, {});
  const entry = getTrialEntry(trial, bet, [bonusBet, smallBonusBet, boost]);
  const texts = [entry?.WAGER, entry?.TO_WIN].map((field) => field?.formattedValue ?? '');
  expect([trial.rewardId, ...texts]).toEqual(expected);
});

test('the drawer opens with the bet as it is, and knows the limit of its boost', () => {
  const rewards: ObpBetReward[] = [bonusBet, { ...boost, status: 'APPLIED' }];
  const { amount } = take({}, { wager: '25' });
  // The id "used up" is dropped, because startTrial takes the reward from the one whose status is
  // APPLIED. The wager of 25 is above the boost's edgeMaxStake of 20, hence the MAX error.
  const trial = startTrial(rewards, { amount, rewardId: 'used up' });
  expect(trial).toEqual({ amount, rewardId: '77' });
  expect(getTrialEntry(trial, bet, rewards)?.WAGER.error?.errorType).toBe('MAX');
});

test('where a boost wins more than is paid out, the wager says so', () => {
  // At the boosted price 10 wins 15, which is over the 12 allowed; without the boost it would win
  // 10 and fit.
  const entry = getTrialEntry(take({ rewardId: boost.id }, { wager: '10' }), { ...bet, betMaxPayout: 12 }, [boost]);
  expect(entry?.WAGER.error?.error).toBe('Max win $12');
});

const threeTokens = { ...boost, numberOfTokens: 3 };
// The bet's own token is taken off those in use. With 2 in use and one of them its own, 1 is
// elsewhere: given back that reads 1 of 3, and chosen it reads 2 of 3.
test.each<[string, Partial<ObpBetReward>, boolean, string | undefined]>([
  ['free', {}, false, undefined],
  ['chosen, one on another bet', { numberOfTokensInUse: 1 }, true, 'Selected 2 of 3'],
  ['chosen before', { status: 'APPLIED', numberOfTokensInUse: 2 }, true, 'Selected 2 of 3'],
  ['given back, one on another bet', { status: 'APPLIED', numberOfTokensInUse: 2 }, false, 'In use 1 of 3'],
  ['all on other bets', { numberOfTokensInUse: 3 }, false, 'In use 3 of 3'],
  ['a bonus bet on another bet', { ...bonusBet, status: 'APPLIED_TO_OTHER' }, false, 'In use'],
])('of a reward the drawer tells who has it: %s', (_name, reward, isSelected, text) => {
  expect(describeRewardUse({ ...threeTokens, ...reward }, isSelected)).toBe(text);
});
