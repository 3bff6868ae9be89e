import { expect, test } from 'vitest';
import type { Reward } from '#/rewards/model/rewardKinds';
import type { EntryValue } from '#/store/maths/betInput';
import { oddsOf } from '#/testing/marketRecords';
import type { Bet } from '../betslipTypes';
import { applyDecision } from './applyDecision';
import { type AmountChange, decideAmount } from './betDecision';

const bet = (details: Partial<Bet> = {}): Bet => ({
  legs: [],
  numLines: 1,
  betMinStake: 0.1,
  betMaxStake: 1_000,
  betMaxPayout: 10_000,
  entryValue: { WAGER: {}, TO_WIN: {} },
  rewardData: { rewards: {} },
  ...details,
});
/** What a bet says once the customer has written in one of its fields. */
const write = (written: Bet, change: AmountChange, reward?: { id: string }) =>
  applyDecision(
    written,
    { ...decideAmount(undefined, change, written.numLines), reward },
    { decimalOdds: change.decimalOdds, canUse: () => true },
  ).entryValue;
const textsOf = ({ WAGER, TO_WIN }: EntryValue) => [WAGER?.stringFormattedValue, TO_WIN?.stringFormattedValue];

test.each([
  ['WAGER', '10', 2.5, ['10', '15.00']],
  ['TO_WIN', '15', 2.5, ['10.00', '15']],
  ['TO_WIN', '10', 1.3, ['33.34', '10']],
  ['TO_WIN', '20', 1.91, ['21.98', '20']],
  ['WAGER', '12.', 2, ['12.', '12.00']],
  ['WAGER', '12.0', 2, ['12.0', '12.00']],
  ['WAGER', '5.10', 2, ['5.10', '5.10']],
  ['WAGER', '1234.5', 2, ['1,234.5', '1,234.50']],
  ['WAGER', '1,234.50', 2, ['1,234.50', '1,234.50']],
  ['WAGER', '.5', 2, ['0.5', '0.50']],
  // A cent wins more than was asked for.
  ['TO_WIN', '0.04', 99.5, ['0.01', '0.04']],
  ['TO_WIN', '.', 2, ['', '0.']],
  ['TO_WIN', '0', 2, ['', '0']],
  // Odds of 1 win nothing: no wager could.
  ['TO_WIN', '5', 1, ['', '5']],
  ['WAGER', 'abc', 2, [undefined, undefined]],
  ['WAGER', '9999999999999999', 2, [undefined, undefined]],
  ['WAGER', '5.125', 2, [undefined, undefined]],
  ['WAGER', '10', undefined, ['10', '']],
  ['TO_WIN', '10', undefined, [undefined, undefined]],
] as const)('%s of "%s" at odds of %s', (inputField, text, decimalOdds, texts) => {
  expect(textsOf(write(bet(), { inputField, text, decimalOdds }))).toEqual(texts);
});

test('lines multiply what a wager wins, and an empty text empties both fields but for the cursor', () => {
  const inputField = 'WAGER';
  expect(write(bet({ numLines: 3 }), { inputField, text: '5', decimalOdds: 4 }).TO_WIN?.decimal).toBe(45);
  const focused = bet({ entryValue: { TO_WIN: { decimal: 45, isFocused: true } } });
  expect(write(focused, { inputField, text: '', decimalOdds: undefined })).toEqual({
    WAGER: {},
    TO_WIN: { isFocused: true },
  });
});

test('at another price the wager stays, also one that was worked out of its winnings', () => {
  const decision = decideAmount(undefined, { inputField: 'TO_WIN', text: '30', decimalOdds: 4 }, 1);
  const at = (decimalOdds?: number) => applyDecision(bet(), decision, { decimalOdds, canUse: () => true });
  expect([4, 3, undefined].map((decimalOdds) => textsOf(at(decimalOdds).entryValue))).toEqual([
    ['10.00', '30'],
    ['10.00', '20.00'],
    // Without a price nobody knows better.
    ['10.00', '30'],
  ]);
  // Nothing is drawn anew when nothing has changed.
  const settled = at(4);
  expect(applyDecision(settled, decision, { decimalOdds: 4, canUse: () => true })).toBe(settled);
});

test('a reward that is no longer on offer leaves the wager, and is missed until another decision', () => {
  const decision = decideAmount({ reward: { id: '7' } }, { inputField: 'WAGER', text: '10', decimalOdds: 3 }, 1);
  const terms = { decimalOdds: 3, canUse: () => true };
  const withBonusBet = bet({ rewardData: { rewards: { 7: { type: 'BONUS_BET', balance: 10 } as Reward } } });
  const before = applyDecision(withBonusBet, decision, terms);
  expect(before.rewardData).toMatchObject({ selectedReward: '7', isRewardLost: false });
  const after = applyDecision({ ...before, rewardData: { ...before.rewardData, rewards: {} } }, decision, terms);
  expect(after.rewardData).toMatchObject({ selectedReward: undefined, isRewardLost: true });
  expect(textsOf(after.entryValue)).toEqual(['10', '20.00']);
  expect(applyDecision(after, { amount: decision?.amount }, terms).rewardData.isRewardLost).toBe(false);
});

const noSweat = { type: 'NO_SWEAT', restrictions: { minStake: 5, maxStake: 50 } } as Reward;
const generous = { type: 'NO_SWEAT', restrictions: { minStake: 0.01, maxStake: 5_000 } } as Reward;
const boost = { type: 'PROFIT_BOOST', odds: oddsOf(3_000) } as Reward;

test.each<[string, string | undefined, string | undefined, Reward?, decimalOdds?: number]>([
  ['0.05', 'MIN', 'Minimum wager $0.10', generous],
  ['1001', 'MAX', 'Max wager $1,000.00', generous],
  ['500.01', 'MAX', 'Max win $10,000.00'],
  ['400', 'MAX', 'Max win $10,000.00', boost],
  ['0.10', 'MIN', 'Minimum win $0.01', undefined, 1.01],
  // No number yet.
  ['.', undefined, undefined],
  ['500', undefined, undefined],
  ['4.99', 'MIN', 'Minimum wager $5.00', noSweat],
  ['5', undefined, undefined, noSweat],
  ['50', undefined, undefined, noSweat],
  ['50.01', 'MAX', 'Max wager $50.00', noSweat],
])('a wager of %s has the error %s', (text, errorType, error, reward, decimalOdds = 21) => {
  const rewardData: Bet['rewardData'] = { rewards: reward ? { 7: reward } : {} };
  const { WAGER } = write(bet({ rewardData }), { inputField: 'WAGER', text, decimalOdds }, { id: '7' });
  expect([WAGER?.errorType, WAGER?.error]).toEqual([errorType, error]);
});

test('what is wrong stands where the customer has written, or at the wager where nobody can write what a boost wins', () => {
  const listErrors = (rewards: Bet['rewardData']['rewards'], typed: Partial<AmountChange> = {}) => {
    const change = { inputField: 'TO_WIN', text: '20000', decimalOdds: 21, ...typed } as const;
    const { WAGER, TO_WIN } = write(bet({ rewardData: { rewards } }), change, { id: '7' });
    return [WAGER?.error, TO_WIN?.error];
  };
  expect(listErrors({})).toEqual([undefined, 'Max win $10,000.00']);
  expect(listErrors({ 7: boost })).toEqual(['Max win $10,000.00', undefined]);
  const unpriced = { inputField: 'WAGER', text: '400', decimalOdds: undefined } as const;
  expect(listErrors({ 7: boost }, unpriced)).toEqual([undefined, undefined]);
});
