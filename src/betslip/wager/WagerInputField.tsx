import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { BetInputField } from '#/store/maths/betInput';
import { type AmountFieldProps, SingleInputField } from './SingleInputField';
import { useWagerInputRewardProperties } from './useWagerInputRewardProperties';

interface WagerInputFieldProps extends AmountFieldProps {
  wagerErrorText?: string;
}

/** What the customer pays for a bet. */
export function WagerInputField({ wagerErrorText, ...props }: WagerInputFieldProps) {
  const { icon, backgroundColor } = useWagerInputRewardProperties(props.betKey);
  const { debounce } = useStyleTheme().other.betslip.inputField;
  return (
    <SingleInputField
      {...props}
      betInputFieldType={BetInputField.WAGER}
      title={QVLocalisedString('betSlipContainer.betInputs.wager')}
      errorText={wagerErrorText}
      debounceDelay={debounce}
      marginRight
      rewardTokenUsedIcon={icon}
      backgroundColor={backgroundColor}
      testID="wager-input-field"
    />
  );
}
