import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { getNumberFromText } from '#/store/maths/amountText';
import { BetInputField } from '#/store/maths/betInput';
import type { BetCombination } from '../bets/betIds';
import { type Amount, calculateToWager, calculateToWin } from './amounts';
import { type BetLimits, checkErrors, type EntryError } from './checkErrors';

/** What last wrote a field. */
export const EntryValueUpdatedBy = {
  USER: 'USER',
  SIBLING_INPUT: 'SIBLING_INPUT',
  ODDS_CHANGE: 'ODDS_CHANGE',
  REWARD: 'REWARD',
} as const;
export type EntryValueUpdatedBy = (typeof EntryValueUpdatedBy)[keyof typeof EntryValueUpdatedBy];

export interface EntryField extends Amount {
  error?: EntryError;
  updatedBy: EntryValueUpdatedBy;
}

/** The stake of a bet and what it wins: each follows the other. */
export type ObpEntryValue = Readonly<Record<BetInputField, EntryField>>;

interface EntryChange {
  text: string | undefined;
  betLimits: BetLimits;
  inputField: BetInputField;
  decimalOdds: number;
  updatedBy: EntryValueUpdatedBy;
  boostedTrueOdds?: number;
}

export function updateEntryValue(change: EntryChange): ObpEntryValue {
  const { text = '', betLimits, inputField, decimalOdds, updatedBy, boostedTrueOdds } = change;
  const decimal = getNumberFromText(text);
  const typed = {
    decimal,
    formattedValue: text,
    error: checkErrors(decimal, betLimits, inputField),
    updatedBy,
  };
  const follow = (field: BetInputField, amount: Amount): EntryField => ({
    ...amount,
    error: checkErrors(amount.decimal, betLimits, field),
    updatedBy: EntryValueUpdatedBy.SIBLING_INPUT,
  });
  const { WAGER, TO_WIN } = BetInputField;
  return inputField === WAGER
    ? { WAGER: typed, TO_WIN: follow(TO_WIN, calculateToWin(decimalOdds, decimal, boostedTrueOdds)) }
    : { TO_WIN: typed, WAGER: follow(WAGER, calculateToWager(decimalOdds, decimal)) };
}

/** The boost that is applied to a bet: the bet knows what its tokens' ids begin with, and takes one that is left. */
export function findAppliedOffer(
  { appliedRewardId, edgeOffers = [] }: BetCombination,
  takenTokens?: ReadonlySet<string | number | undefined>,
) {
  if (appliedRewardId === undefined) return undefined;
  const offers = edgeOffers.filter(({ tokenId }) => String(tokenId).startsWith(appliedRewardId));
  return offers.find(({ tokenId }) => !takenTokens?.has(tokenId)) ?? offers[0];
}

/** What a bet allows and pays, with the boost that is applied to it. */
export function getTermsOf(bet: BetCombination) {
  const { betMinStake, betMaxStake, betMaxPayout } = bet;
  const edgeOffer = findAppliedOffer(bet);
  return {
    betLimits: { betMinStake, betMaxStake: edgeOffer?.edgeMaxStake ?? betMaxStake, betMaxPayout },
    decimalOdds: getTrueDecimalOddsOf(bet.winAvgOdds),
    boostedTrueOdds: getTrueDecimalOddsOf(edgeOffer?.edgePrice),
  };
}

/** The stake stays; what it wins follows the new price. What a reward has written goes with it: it would cost money. */
export function requoteEntryValue(entry: ObpEntryValue, bet: BetCombination): ObpEntryValue | undefined {
  if (entry.WAGER.updatedBy === EntryValueUpdatedBy.REWARD && bet.appliedRewardId === undefined) return undefined;
  const { betLimits, decimalOdds, boostedTrueOdds } = getTermsOf(bet);
  const wager = entry.WAGER.decimal;
  if (!wager || !decimalOdds) return entry;
  const toWin = calculateToWin(decimalOdds, wager, boostedTrueOdds);
  return {
    WAGER: { ...entry.WAGER, error: checkErrors(wager, betLimits, BetInputField.WAGER) },
    TO_WIN: {
      ...toWin,
      error: checkErrors(toWin.decimal, betLimits, BetInputField.TO_WIN),
      updatedBy: EntryValueUpdatedBy.ODDS_CHANGE,
    },
  };
}
