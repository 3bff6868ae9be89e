import { BetType, BetTypeShort, RunnerStatus } from '#/services/documents/betting';

export const BetInputField = { WAGER: 'WAGER', TO_WIN: 'TO_WIN' } as const;
export type BetInputField = (typeof BetInputField)[keyof typeof BetInputField];

/** What the customer has written on a betslip about one bet. */
export interface DecidedAmount {
  field: BetInputField;
  /** As it was typed; empty once the customer has emptied the field, or a bonus bet would fill it again. */
  text: string;
  /** Of winnings: the wager that they took when they were typed. At another price it stays, and they follow. */
  wager?: number;
  /** Whoever has typed it wasn't logged in. */
  isVisitors?: boolean;
}

export const BetInputValuesErrorType = { MAX: 'MAX', MIN: 'MIN', INVALID: 'INVALID' } as const;
export type BetInputValuesErrorType = (typeof BetInputValuesErrorType)[keyof typeof BetInputValuesErrorType];

/** Who last set a field's value. */
export const BetInputedValuesUpdatedBy = {
  USER: 'USER',
  BONUS_BET: 'BONUS_BET',
  PROFIT_BOOST: 'PROFIT_BOOST',
} as const;
export type BetInputedValuesUpdatedBy = (typeof BetInputedValuesUpdatedBy)[keyof typeof BetInputedValuesUpdatedBy];

export const BetStateId = {
  PARLAY: 'ParlayBetKeyId',
  SINGLE: 'SingleBetKeyId',
  ROUND_ROBIN: 'RoundRobinKeyId',
  SAME_GAME: 'SameGameKeyId',
  TEASER: 'TeaserKeyId',
  SAME_GAME_MULTIPLE: 'SameGameMultipleKeyId',
} as const;
export type BetStateId = (typeof BetStateId)[keyof typeof BetStateId];

/** Names one bet on the betslip. */
export type BetKey =
  | { id: typeof BetStateId.SINGLE; marketSelectionId: string }
  | { id: typeof BetStateId.PARLAY }
  | { id: typeof BetStateId.ROUND_ROBIN; betType: string }
  | { id: typeof BetStateId.SAME_GAME; eventId: number | string }
  | { id: typeof BetStateId.TEASER; groupId: number }
  | { id: typeof BetStateId.SAME_GAME_MULTIPLE };

const betStateIds: readonly unknown[] = Object.values(BetStateId);

export const isBetKey = (value: unknown): value is BetKey =>
  typeof value === 'object' && value !== null && 'id' in value && betStateIds.includes(value.id);

export interface EntryFieldValue {
  decimal?: number;
  stringFormattedValue?: string;
  isFocused?: boolean;
  updatedBy?: BetInputedValuesUpdatedBy;
  /** Present only while the value is in error; the empty text counts. */
  error?: string;
  errorType?: BetInputValuesErrorType;
}

export type EntryValue = Partial<Record<BetInputField, EntryFieldValue>>;

/** The smallest amount that counts as entered, in dollars. */
export const BET_MIN_STAKE_FALLBACK = 0.01;
export const BET_MAX_STAKE_FALLBACK = 1_000_000;

const betTypes = Object.values(BetType);
const longForms = betTypes.slice(betTypes.indexOf(BetType.DOUBLE), betTypes.indexOf(BetType.TRIXIE));
const shortForms = Object.values(BetTypeShort).filter((betType) => betType !== BetTypeShort.SGL);

/** The bet types of a multiple of 2 to 25 legs, in the long and the short form. */
export const parlayAndRoundRobinBetTypes: readonly string[] = [...longForms, ...shortForms];

export function inError(entryValue: EntryValue, field: BetInputField): boolean {
  return entryValue[field]?.error !== undefined;
}

export function noUserValue(entryValue: EntryValue, field: BetInputField): boolean {
  const decimal = entryValue[field]?.decimal;
  return decimal === undefined || decimal < BET_MIN_STAKE_FALLBACK;
}

interface BetWithEntry {
  entryValue: EntryValue;
}

const fields = [BetInputField.TO_WIN, BetInputField.WAGER] as const;

/** A bet on a suspended or removed runner is neither in error nor placeable; one of unknown status is in error. */
const betValidator = {
  isInError({ entryValue }: BetWithEntry, runnerStatus: RunnerStatus | undefined): boolean {
    if (runnerStatus === undefined) return true;
    if (runnerStatus !== RunnerStatus.ACTIVE) return false;
    return fields.some((field) => inError(entryValue, field));
  },
  canPlaceBet({ entryValue }: BetWithEntry, runnerStatus: RunnerStatus | undefined): boolean {
    if (runnerStatus !== RunnerStatus.ACTIVE) return false;
    return !fields.some((field) => inError(entryValue, field) || noUserValue(entryValue, field));
  },
};

export default betValidator;
