import type { betslipActions } from '#/betslip/model/betslipSlice';
import type { AppThunk } from '#/store/storeTypes';

/** The betslip stands above navigation: its action is known here by its type. */
const forceCheckOddsStraights: ReturnType<typeof betslipActions.forceCheckOddsStraights> = {
  type: 'betslip/forceCheckOddsStraights',
  payload: undefined,
};

/** Has the betslip price its selections again, if it holds any. */
export const checkOdds = (): AppThunk => (dispatch, getState) => {
  if (Object.keys(getState().betslip.selections).length > 0) dispatch(forceCheckOddsStraights);
};
