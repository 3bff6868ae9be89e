/*
 * Ties one amount of a bet, its wager or its winnings, to the betslip through the two callbacks
 * that the parent passes in. What is typed goes to useAmountText, which shows it at once and hands
 * it on when the customer pauses. Focus is held here for the look of the field and reported to the
 * betslip in the same step.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import type { TouchableProps } from '#/design-system/sportsbook/press/Touchable';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import type { BetInputField, BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import type { betslipActions } from '../model/betslipSlice';
import { getCurrentBetType } from '../model/selectors/betslipSelectors';
import { stripCommas } from '#/store/maths/amountText';
import { BET_INPUT_HEIGHT } from './betInputHeight';
import { CurrencyInput } from './CurrencyInput';
import { useAmountText } from './useAmountText';

export interface AmountFieldProps {
  betKey: BetKey;
  /** As the betslip writes it. */
  value: string;
  /** True odds of the bet: the other amount follows from them. */
  decimalOdds: number | undefined;
  disabled?: boolean;
  /**
   * Gets an amount once it has settled, not at each keystroke.
   */
  changeBetField(payload: Parameters<typeof betslipActions.changeBetFieldByUser>[0]): void;
  focusBetField(payload: Parameters<typeof betslipActions.focusInputField>[0]): void;
  /** Tells the fields of several bets apart when they are read out. */
  betName?: string;
}

interface SingleInputFieldProps extends AmountFieldProps {
  betInputFieldType: BetInputField;
  title: string;
  errorText?: string;
  debounceDelay: number;
  marginRight?: boolean;
  rewardTokenUsedIcon?: TokenIconName;
  backgroundColor?: TouchableProps['backgroundColor'];
  testID?: string;
}

/** An amount of a bet in dollars. */
export function SingleInputField({
  betInputFieldType: inputField,
  betKey,
  value,
  errorText,
  decimalOdds,
  disabled = false,
  changeBetField,
  focusBetField,
  title,
  betName,
  debounceDelay,
  marginRight = false,
  rewardTokenUsedIcon,
  backgroundColor = 'content',
  testID,
}: SingleInputFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const currentBetType = useStateSelector(getCurrentBetType);
  // Each new text starts the pause anew, so "1,234" typed without a break is sent once, as "1234".
  // The commas are for the eye only and are taken out here. The odds go along because the other
  // amount is worked out from them.
  const { text, setTyped } = useAmountText(
    value,
    (typed) =>
      changeBetField({
        betKey,
        inputField,
        text: stripCommas(typed),
        decimalOdds,
      }),
    debounceDelay,
  );

  // The only way to change the focus, so that the local state and the betslip don't drift apart.
  function focus(isNowFocused: boolean) {
    setIsFocused(isNowFocused);
    focusBetField({ betKey, inputField, isFocused: isNowFocused, currentBetType });
  }
  // A field that goes while the customer writes in it hears of no end to that.
  const leave = useEffectEvent(() => {
    // A field that has already lost its focus has reported that, and must not do so twice.
    if (isFocused) focus(false);
  });
  // The empty list makes this run only when the field goes. The effect event still sees the latest
  // focus, where a plain closure would hold the false of the first render. It stands after
  // useAmountText, whose own cleanup therefore sends the unsent amount before the focus ends.
  useEffect(() => () => leave(), []);

  return (
    <CurrencyInput
      label={title}
      text={text}
      onChangeText={setTyped}
      isFocused={isFocused}
      setIsFocused={focus}
      isDisabled={disabled}
      errorLabel={errorText}
      icon={rewardTokenUsedIcon && <TalvoraIcon iconName={rewardTokenUsedIcon} size={26} />}
      overrides={{ height: BET_INPUT_HEIGHT, marginRight: marginRight ? 'siblingSpace' : undefined, backgroundColor }}
      accessibilityLabel={[
        betName,
        QVLocalisedString('betSlipContainer.betInputs.accessibilityLabel', { title }),
        errorText,
      ]
        .filter(Boolean)
        .join(', ')}
      testID={testID}
    />
  );
}
