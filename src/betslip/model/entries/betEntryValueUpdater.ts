import {
  BetInputedValuesUpdatedBy,
  BetInputField,
  type EntryFieldValue,
  type EntryValue,
} from '#/store/maths/betInput';
import { stripCommas } from '#/store/maths/amountText';
import { formattedStringRoundingUp } from '#/store/maths/money';
import { calculateToWinFrom, calculateWagerFrom } from '#/store/maths/toWin';
import type { Bet } from '../betslipTypes';
import { validateBetInput } from './validateBetInput';

export const INITIAL_ENTRY_VALUE: EntryValue = { WAGER: {}, TO_WIN: {} };

export interface EntryUpdate {
  inputField: BetInputField;
  /** Absent: the text of the field is worked out anew, say because the odds have moved. */
  text?: string;
  /** True odds of the bet; without them it can only be emptied. */
  decimalOdds: number | undefined;
  updatedBy?: BetInputedValuesUpdatedBy;
}

/**
 * Dollars and at most two digits of cents, also while they are being typed, or nothing at all. Any longer amount would
 * show as another one than is bet.
 */
const NUMBERS_ONLY_REGEX = /^\d{0,15}(\.\d{0,2})?$/;

const grouped = new Intl.NumberFormat('en-US', { maximumFractionDigits: 2 });

/** What is being typed stays as it is while a formatter would swallow its end: "12." and "12.0". */
function formatTyped(text: string): string {
  if (text === '' || text.endsWith('.') || text.endsWith('.0')) return text;
  const plain = stripCommas(text);
  const amount = Number(plain);
  return /^\d*\.\d0$/.test(plain) ? formattedStringRoundingUp(amount) : grouped.format(amount);
}

const keepFocus = ({ isFocused }: EntryFieldValue = {}): EntryFieldValue =>
  isFocused === undefined ? {} : { isFocused };

/** Both fields empty; the cursor stays where it is. */
export const emptyEntryValue = ({ WAGER, TO_WIN }: EntryValue): EntryValue => ({
  WAGER: keepFocus(WAGER),
  TO_WIN: keepFocus(TO_WIN),
});

/** Odds of exactly 1 win nothing, whatever the stake: no wager can be worked out. */
const toFiniteAmount = (amount: number) => (Number.isFinite(amount) ? amount : 0);

const toOppositeValue = (decimal: number, previous: EntryFieldValue | undefined): EntryFieldValue => ({
  ...keepFocus(previous),
  decimal,
  stringFormattedValue: decimal > 0 ? formattedStringRoundingUp(decimal) : '',
});

/** Writes one field of a bet; the other follows from the odds. */
export function betEntryValueUpdater<Updated extends Bet>(bet: Updated, update: EntryUpdate): Updated {
  const { inputField, decimalOdds } = update;
  const { entryValue, numLines } = bet;
  const previous = entryValue[inputField];
  const text = update.text ?? previous?.stringFormattedValue;
  if (text === undefined || !NUMBERS_ONLY_REGEX.test(stripCommas(text))) return bet;

  const validated = (next: EntryValue) =>
    validateBetInput({ ...bet, entryValue: next, latestUpdated: inputField }, inputField);
  // Also without a price, or the bet would be placed as soon as the price is back.
  if (text === '') return validated(emptyEntryValue(entryValue));
  if (decimalOdds === undefined) return bet;

  const amount = Number(stripCommas(text));
  const isWager = inputField === BetInputField.WAGER;
  const wager = isWager ? amount : toFiniteAmount(calculateWagerFrom(amount, decimalOdds, numLines));
  const toWin = toFiniteAmount(calculateToWinFrom(wager, decimalOdds, numLines));
  // Only typing takes a wager over: at another price it is still the one of whoever wrote it.
  const typedBy = update.text === undefined ? undefined : update.updatedBy;
  const written: EntryFieldValue = {
    ...keepFocus(previous),
    // A wager of whole cents may win a little more than was asked for.
    decimal: isWager ? wager : toWin,
    stringFormattedValue: formatTyped(text),
    updatedBy: typedBy ?? previous?.updatedBy ?? update.updatedBy,
  };
  return validated(
    isWager
      ? { WAGER: written, TO_WIN: toOppositeValue(toWin, entryValue.TO_WIN) }
      : { TO_WIN: written, WAGER: toOppositeValue(wager, entryValue.WAGER) },
  );
}

interface BonusBetUpdate {
  decimalOdds: number | undefined;
  /** The balance of the bonus bet, in dollars; nothing once none is on the bet. */
  amount?: number;
  selection: Bet;
}

/** A bonus bet fills the wager with its balance, and empties it when it goes. What the customer typed stays. */
export function bonusBetEntryValueUpdater(update: BonusBetUpdate): EntryValue {
  const { selection, amount, decimalOdds } = update;
  const { entryValue } = selection;
  const inputField = BetInputField.WAGER;
  const writer = entryValue.WAGER?.updatedBy;
  if (writer && writer !== BetInputedValuesUpdatedBy.BONUS_BET) {
    return betEntryValueUpdater(selection, { inputField, decimalOdds }).entryValue;
  }
  // Needs no odds: the wager must go even while the runner has no price, or it would cost the customer's own money.
  if (amount === undefined) return emptyEntryValue(entryValue);
  const updatedBy = BetInputedValuesUpdatedBy.BONUS_BET;
  return betEntryValueUpdater(selection, { inputField, decimalOdds, text: String(amount), updatedBy }).entryValue;
}
