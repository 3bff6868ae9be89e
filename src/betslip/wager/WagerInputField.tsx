/*
 * Sets SingleInputField up for the wager and marks it with an icon and a background when the
 * selected reward acts on that amount. The type of the reward is read from the store by the bet's
 * key; the other props pass through as they are.
 */
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { selectSelectedBetRewardFromBetKey } from '#/rewards/model/betRewardSelectors';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { rewardedAmounts } from '#/rewards/model/selectedReward';
import { BetInputField, type BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { type AmountFieldProps, SingleInputField } from './SingleInputField';

/** Marks a wager that the customer doesn't pay, or gets back. */
function useWagerInputRewardProperties(betKey: BetKey) {
  const type = useStateSelector((state) => selectSelectedBetRewardFromBetKey(betKey)(state)?.type);
  // An empty object lets the caller destructure without a check. Both values are then undefined,
  // so the field shows no icon and falls back to its own default background.
  if (!type || rewardedAmounts[type] !== BetInputField.WAGER) return {};
  return { icon: generosityIconMap[type].iconName, backgroundColor: 'boostBuilderInfoPanelBackground' } as const;
}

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
