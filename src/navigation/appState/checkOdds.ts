import { betslipActions } from '#/betslip/model/betslipSlice';
import type { AppThunk } from '#/store/storeTypes';

/** Has the betslip price its selections again, if it holds any. */
export const checkOdds = (): AppThunk => (dispatch, getState) => {
  if (Object.keys(getState().betslip.selections).length > 0) dispatch(betslipActions.forceCheckOddsStraights());
};
