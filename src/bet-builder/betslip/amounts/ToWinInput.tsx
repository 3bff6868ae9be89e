import { ToWinLabel } from '#/betslip/wager/ToWinLabel';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { getNumberFromText } from '#/store/maths/amountText';
import { BetInputField } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { ObpBetKey } from '../../model/bets/betIds';
import { getOBPRewardIcon } from '../../model/builderRewards';
import { obpActions } from '../../model/obpSlice';
import { getEntryValueFromBetKey } from '../../model/selectors/betslipSelectors';
import { getIsAnyRewardAppliedToBetKey } from '../../model/selectors/rewardSelectors';
import { AmountField, type AmountFieldProps } from './AmountField';

/** What a bet wins. The customer may begin here, and the wager follows; a boost works from the wager only. */
export function ToWinInput({ betKey, ...field }: AmountFieldProps & { betKey: ObpBetKey }) {
  const dispatch = useStoreDispatch();
  const toWin = useStateSelector((state) => getEntryValueFromBetKey(state, betKey)?.TO_WIN);
  const areBoostsEnabled = useFeatureFlag(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112) === true;
  const isBoosted = useStateSelector((state) =>
    getIsAnyRewardAppliedToBetKey(state, 'PROFIT_BOOST', betKey, areBoostsEnabled),
  );
  const label = QVLocalisedString('betSlipContainer.betInputs.toWin');
  if (isBoosted) {
    return (
      <ToWinLabel
        value={toWin?.decimal}
        previousValue={getNumberFromText(toWin?.originalPrice)}
        accessibilityLabel={[field.betName, label, toWin?.formattedValue].filter(Boolean).join(', ')}
        icon={<TalvoraIcon iconName={getOBPRewardIcon('PROFIT_BOOST')} color="contentDefault" />}
        backgroundColor={toWin?.formattedValue ? 'boostBuilderInfoPanelBackground' : 'content'}
      />
    );
  }
  return (
    <AmountField
      {...field}
      label={label}
      entry={toWin}
      onChangeText={(text) =>
        dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.TO_WIN, text }))
      }
      testID="obp-to-win-input"
    />
  );
}
