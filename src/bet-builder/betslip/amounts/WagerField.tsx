/*
 * Draws the wager as an AmountField and marks it as a bonus bet only once the entry has a
 * formatted value, so an empty wager carries no mark.
 */
import type { EntryField } from '../../model/decisions/entryValue';
import { AmountField, type AmountFieldProps } from './AmountField';

interface WagerFieldProps extends AmountFieldProps {
  entry: EntryField | undefined;
  hasBonusBet: boolean;
  onChangeText(text: string): void;
}

/** What a bet costs. */
export const WagerField = ({ hasBonusBet, testID = 'obp-wager-input', ...field }: WagerFieldProps) => (
  <AmountField
    {...field}
    label={QVLocalisedString('betSlipContainer.betInputs.wager')}
    reward={hasBonusBet && field.entry?.formattedValue ? 'BONUS_BET' : undefined}
    testID={testID}
  />
);
