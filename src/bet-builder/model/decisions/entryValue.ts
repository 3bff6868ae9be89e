import type { AmountError } from '#/store/maths/amountLimits';
import type { BetInputField } from '#/store/maths/betInput';

/** Who has written a field. */
export const EntryValueUpdatedBy = {
  USER: 'USER',
  /** It follows from the other field. */
  SIBLING_INPUT: 'SIBLING_INPUT',
  /** A bonus bet that pays for the bet. */
  REWARD: 'REWARD',
} as const;
export type EntryValueUpdatedBy = (typeof EntryValueUpdatedBy)[keyof typeof EntryValueUpdatedBy];

export interface EntryField {
  /** In dollars. */
  decimal?: number;
  /** As the field shows it. */
  formattedValue: string;
  /** What the same stake wins without the boost. */
  originalPrice?: string;
  error?: AmountError;
  updatedBy: EntryValueUpdatedBy;
}

/** The stake of a bet and what it wins, as things stand. */
export type ObpEntryValue = Readonly<Record<BetInputField, EntryField>>;
