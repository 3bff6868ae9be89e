/*
 * Connects the win field of one bet to the store. The bet key selects the TO_WIN part of the entry
 * and tells whether a profit boost is applied; text typed into the field goes back under the same
 * key as a change made by the user. ToWinField then chooses between an editable amount and a plain
 * label, depending on the boost.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { BetInputField } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getNameOfBetKey, type ObpBetKey } from '../../model/bets/betIds';
import { obpActions } from '../../model/obpSlice';
import { getEntryValueFromBetKey } from '../../model/selectors/betslipSelectors';
import { getIsAnyRewardAppliedToBetKey } from '../../model/selectors/rewardSelectors';
import type { AmountFieldProps } from './AmountField';
import { ToWinField } from './ToWinField';

/** What a bet of the betslip wins. */
export function ToWinInput({ betKey, ...field }: AmountFieldProps & { betKey: ObpBetKey }) {
  const dispatch = useStoreDispatch();
  // Comparing with true turns an undefined flag value into false. BetPrice reads the same flag
  // before it shows a boosted price.
  const areBoostsEnabled = useFeatureFlag(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112) === true;
  return (
    <ToWinField
      {...field}
      // What is typed for one bet is not meant for the next that stands here.
      key={getNameOfBetKey(betKey)}
      entry={useStateSelector((state) => getEntryValueFromBetKey(state, betKey)?.TO_WIN)}
      isBoosted={useStateSelector((state) =>
        getIsAnyRewardAppliedToBetKey(state, 'PROFIT_BOOST', betKey, areBoostsEnabled),
      )}
      onChangeText={(text) =>
        dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.TO_WIN, text }))
      }
    />
  );
}
