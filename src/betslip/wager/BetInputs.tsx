import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { isBoostRewardWithOdds } from '#/rewards/model/rewardKinds';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { getSelectedBetReward, rewardedAmounts } from '#/rewards/model/selectedReward';
import { BetInputField, type BetKey, type EntryFieldValue } from '#/store/maths/betInput';
import { dollarFormatter, formattedStringRoundingUp } from '#/store/maths/money';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { getBetFromBetKey, getTrueDecimalOdds } from '../model/selectors/betLookup';
import { calculateBoostedToWin } from '../model/selectors/betslipTotals';
import { BET_INPUT_HEIGHT } from './betInputHeight';
import { SingleInputField } from './SingleInputField';
import { ToWinLabel } from './ToWinLabel';
import { WagerInputField } from './WagerInputField';

function getColors(hasValue: boolean, isDisabled: boolean) {
  if (isDisabled) {
    return {
      color: hasValue ? 'oddsBoostHighlightContrast' : 'subCopy',
      backgroundColor: 'oddsBoostHighlight',
    } as const;
  }
  return { color: 'copy', backgroundColor: hasValue ? 'boostBuilderInfoPanelBackground' : 'content' } as const;
}

/** How the winnings of a bet look that a reward has a say in; nothing for any other, where the customer can write them. */
function useGetToWinFieldRewardProperties(betKey: BetKey, isDisabled: boolean) {
  const bet = useStateSelector(getBetFromBetKey(betKey));
  const reward = getSelectedBetReward(bet);
  if (!bet || !reward || rewardedAmounts[reward.type] !== BetInputField.TO_WIN) return undefined;
  const isBoost = isBoostRewardWithOdds(reward);
  const plain = bet.entryValue.TO_WIN?.decimal;
  const value = (isBoost ? calculateBoostedToWin(bet) : plain) || undefined;
  return {
    value,
    previousValue: isBoost ? plain : undefined,
    icon: generosityIconMap[reward.type].iconName,
    // An early win is marked before there is a wager, too.
    ...getColors(!isBoost || value !== undefined, isDisabled),
  };
}

/** What was asked for while it is being written, then what the bet wins: a wager of whole cents may win a little more. */
const getToWinText = ({ isFocused, decimal, stringFormattedValue = '' }: EntryFieldValue = {}) =>
  isFocused || !decimal ? stringFormattedValue : formattedStringRoundingUp(decimal);

interface BetInputsProps {
  betKey: BetKey;
  /** Read out with each amount. */
  betName: string;
  isDisabled?: boolean;
}

/** What the customer pays for a bet and what they can win with it. Either amount works out the other. */
export function BetInputs({ betKey, betName, isDisabled = false }: BetInputsProps) {
  const dispatch = useStoreDispatch();
  const { debounce } = useStyleTheme().other.betslip.inputField;
  const wager = useStateSelector((state) => getBetFromBetKey(betKey)(state)?.entryValue.WAGER);
  const toWin = useStateSelector((state) => getBetFromBetKey(betKey)(state)?.entryValue.TO_WIN);
  const isToWinLabel = useFeatureFlag(Flag.ZEP_TO_WIN_AS_LABEL);
  const ofReward = useGetToWinFieldRewardProperties(betKey, isDisabled);
  const plainLabel = { value: toWin?.decimal || undefined, icon: undefined, borderColor: 'invisible' } as const;
  const label = ofReward ?? (isToWinLabel ? plainLabel : undefined);
  const toWinTitle = QVLocalisedString('betSlipContainer.betInputs.toWin');
  const shared = {
    betKey,
    betName,
    decimalOdds: useStateSelector((state) => getTrueDecimalOdds(state, betKey)),
    disabled: isDisabled,
    changeBetField: (payload: Parameters<typeof betslipActions.changeBetFieldByUser>[0]) =>
      dispatch(betslipActions.changeBetFieldByUser(payload)),
    focusBetField: (payload: Parameters<typeof betslipActions.focusInputField>[0]) =>
      dispatch(betslipActions.focusInputField(payload)),
  };
  return (
    <Row alignChildren="start">
      <WagerInputField {...shared} value={wager?.stringFormattedValue ?? ''} wagerErrorText={wager?.error} />
      {label ? (
        // A boost works from the wager only.
        <ToWinLabel
          {...label}
          accessibilityLabel={[betName, toWinTitle, label.value && dollarFormatter(label.value)]
            .filter(Boolean)
            .join(', ')}
          icon={label.icon && <TalvoraIcon iconName={label.icon} size="lg" />}
          height={BET_INPUT_HEIGHT}
        />
      ) : (
        <SingleInputField
          {...shared}
          betInputFieldType={BetInputField.TO_WIN}
          title={toWinTitle}
          value={getToWinText(toWin)}
          errorText={toWin?.error}
          debounceDelay={debounce}
        />
      )}
    </Row>
  );
}
