import { expect, test } from 'vitest';
import type { Reward } from '#/rewards/model/rewardKinds';
import type { EntryValue } from '#/store/maths/betInput';
import type { Bet } from '../betslipTypes';
import { betEntryValueUpdater, bonusBetEntryValueUpdater } from './betEntryValueUpdater';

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
  // Odds of 1 win nothing: no wager could.
  ['TO_WIN', '5', 1, ['', '5']],
  ['WAGER', 'abc', 2, [undefined, undefined]],
  ['WAGER', '9999999999999999', 2, [undefined, undefined]],
  ['WAGER', '5.125', 2, [undefined, undefined]],
  ['WAGER', '10', undefined, [undefined, undefined]],
] as const)('%s of "%s" at odds of %s', (inputField, text, decimalOdds, texts) => {
  expect(textsOf(betEntryValueUpdater(bet(), { inputField, text, decimalOdds }).entryValue)).toEqual(texts);
});

test('lines multiply what a wager wins, and an empty text empties both fields but for the cursor', () => {
  const first = betEntryValueUpdater(bet({ numLines: 3 }), { inputField: 'WAGER', text: '5', decimalOdds: 4 });
  expect(first.entryValue.TO_WIN?.decimal).toBe(45);
  const focused = { ...first, entryValue: { ...first.entryValue, TO_WIN: { decimal: 45, isFocused: true } } };
  const cleared = betEntryValueUpdater(focused, { inputField: 'WAGER', text: '', decimalOdds: undefined });
  expect(cleared.entryValue).toEqual({ WAGER: {}, TO_WIN: { isFocused: true } });
});

const noSweat = { type: 'NO_SWEAT', restrictions: { minStake: 5, maxStake: 50 } } as Reward;

test.each<[string, string | undefined, string | undefined, Reward?]>([
  ['0.05', 'MIN', 'Minimum wager $0.10'],
  ['1001', 'MAX', 'Max wager $1,000.00'],
  ['900', 'MAX', 'Max win $10,000.00'],
  ['.', 'MIN', 'Minimum win $0.01'],
  ['10', undefined, undefined],
  ['4.99', 'MIN', 'Minimum wager $5.00', noSweat],
  ['50', undefined, undefined, noSweat],
  ['50.01', 'MAX', 'Max wager $50.00', noSweat],
])('a wager of %s has the error %s', (text, errorType, error, reward) => {
  const rewardData: Bet['rewardData'] = reward ? { selectedReward: '7', rewards: { 7: reward } } : { rewards: {} };
  const { WAGER } = betEntryValueUpdater(bet({ rewardData }), {
    inputField: 'WAGER',
    text,
    decimalOdds: 20,
  }).entryValue;
  expect([WAGER?.errorType, WAGER?.error]).toEqual([errorType, error]);
});

test('a bonus bet fills the wager, unless the customer typed one, and takes its money along when it goes', () => {
  const update = { decimalOdds: 2, amount: 25 };
  const filled = bonusBetEntryValueUpdater({ ...update, selection: bet() });
  expect(filled.WAGER).toMatchObject({ decimal: 25, updatedBy: 'BONUS_BET' });
  // Another spread of a teaser: nobody has typed.
  const moved = { inputField: 'WAGER', decimalOdds: 3, updatedBy: 'USER' } as const;
  expect(betEntryValueUpdater(bet({ entryValue: filled }), moved).entryValue.WAGER?.updatedBy).toBe('BONUS_BET');
  const gone = { decimalOdds: undefined };
  expect(bonusBetEntryValueUpdater({ ...gone, selection: bet({ entryValue: filled }) })).toEqual({
    WAGER: {},
    TO_WIN: {},
  });

  const typed = betEntryValueUpdater(bet(), { inputField: 'WAGER', text: '5', decimalOdds: 2, updatedBy: 'USER' });
  expect(bonusBetEntryValueUpdater({ ...update, selection: typed }).WAGER?.decimal).toBe(5);
});
