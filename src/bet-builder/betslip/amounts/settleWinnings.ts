import { flushAmounts } from '#/betslip/wager/useAmountText';
import { BetInputField } from '#/store/maths/betInput';
import type { AppThunk } from '#/store/storeTypes';
import type { ObpBetKey } from '../../model/bets/betIds';
import { EntryValueUpdatedBy } from '../../model/entries/entryValue';
import { obpActions } from '../../model/obpSlice';
import { getEntryValueFromBetKey } from '../../model/selectors/betslipSelectors';

/** A wager of whole cents may win a little more than was asked for: that is what the customer then reads. */
export const settleWinnings =
  (betKey: ObpBetKey): AppThunk =>
  (dispatch, getState) => {
    flushAmounts();
    const { decimal, formattedValue, updatedBy } = getEntryValueFromBetKey(getState(), betKey)?.WAGER ?? {};
    if (!decimal || updatedBy !== EntryValueUpdatedBy.SIBLING_INPUT) return;
    dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.WAGER, text: formattedValue }));
  };
