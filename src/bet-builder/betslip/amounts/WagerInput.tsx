import { BetNowSource } from '#/betslip/model/betNowSource';
import { BetInputField } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getNameOfBetKey, type ObpBetKey } from '../../model/bets/betIds';
import type { EntryField, ObpEntryValue } from '../../model/decisions/entryValue';
import { obpActions } from '../../model/obpSlice';
import { getEntryValueFromBetKey } from '../../model/selectors/betslipSelectors';
import { getIsAnyRewardAppliedToBetKey } from '../../model/selectors/rewardSelectors';
import type { AmountFieldProps } from './AmountField';
import { WagerField } from './WagerField';

/** The fast bet has no other field: there the wager tells, too, what is wrong with its winnings. */
export function getWagerInputValues(entry: ObpEntryValue | undefined, source: BetNowSource): EntryField | undefined {
  if (!entry || source !== BetNowSource.FAST_BET) return entry?.WAGER;
  return { ...entry.WAGER, error: entry.WAGER.error ?? entry.TO_WIN.error };
}

interface WagerInputProps extends AmountFieldProps {
  betKey: ObpBetKey;
  source: BetNowSource;
}

/** What the customer pays for a bet. */
export function WagerInput({ betKey, source, ...field }: WagerInputProps) {
  const dispatch = useStoreDispatch();
  const entry = useStateSelector((state) => getEntryValueFromBetKey(state, betKey));
  const hasBonusBet = useStateSelector((state) => getIsAnyRewardAppliedToBetKey(state, 'BONUS_BET', betKey, true));
  return (
    <WagerField
      {...field}
      // What is typed for one bet is not meant for the next that stands here.
      key={getNameOfBetKey(betKey)}
      entry={getWagerInputValues(entry, source)}
      hasBonusBet={hasBonusBet}
      onChangeText={(text) =>
        dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.WAGER, text }))
      }
    />
  );
}
