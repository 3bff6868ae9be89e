import { useState } from 'react';
import { CurrencyInput, INPUT_HEIGHT } from '#/betslip/wager/CurrencyInput';
import { useAmountText } from '#/betslip/wager/useAmountText';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import type { ObpBetReward } from '../../model/betRewards/builderRewards';
import type { EntryField } from '../../model/decisions/entryValue';
import { RewardInField } from './RewardInField';

export interface AmountFieldProps {
  /** Read out with the amount: a betslip has many fields. */
  betName?: string;
  /** Read out in place of the label. */
  spokenLabel?: string;
  accessibilityHint?: string;
  isDisabled?: boolean;
  /** Beside something higher than the field would be. */
  height?: number;
  testID?: string;
  onFocus?(): void;
  onBlur?(): void;
}

interface BoundFieldProps extends AmountFieldProps {
  label: string;
  /** As the store has it. */
  entry: EntryField | undefined;
  /** While nobody writes in the field. */
  textAtRest?: string;
  /** What pays for it. */
  reward?: ObpBetReward['type'];
  onChangeText(text: string): void;
}

/** An amount of one bet. The store gets it when the customer pauses, and at the latest when the bet is placed. */
export function AmountField({
  betName,
  spokenLabel,
  onFocus,
  onBlur,
  entry,
  textAtRest,
  reward,
  height = INPUT_HEIGHT,
  ...field
}: BoundFieldProps) {
  const { debounce } = useStyleTheme().other.betslip.inputField;
  const [isFocused, setIsFocused] = useState(false);
  const amount = (!isFocused && textAtRest) || (entry?.formattedValue ?? '');
  const { text, setTyped } = useAmountText(amount, field.onChangeText, debounce);
  const error = entry?.error?.error;
  function focus(isNowFocused: boolean) {
    setIsFocused(isNowFocused);
    if (isNowFocused) onFocus?.();
    else onBlur?.();
  }
  return (
    <CurrencyInput
      label={field.label}
      text={text}
      onChangeText={setTyped}
      isFocused={isFocused}
      setIsFocused={focus}
      isDisabled={field.isDisabled}
      errorLabel={error}
      icon={reward && <RewardInField type={reward} />}
      overrides={{ height, ...(reward && { backgroundColor: 'boostBuilderInfoPanelBackground' }) }}
      accessibilityLabel={[betName, spokenLabel ?? field.label, error].filter(Boolean).join(', ')}
      accessibilityHint={field.accessibilityHint}
      testID={field.testID}
    />
  );
}
