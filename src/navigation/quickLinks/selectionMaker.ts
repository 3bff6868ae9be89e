import { getAppPart } from '#/config/dependencies/appPart';
import type { AppThunk } from '#/store/storeTypes';

export const SelectionSourceKinds = {
  PROMO: 'PROMO',
  QUICKLINK: 'QUICKLINK',
  DEEPLINK: 'DEEPLINK',
  MYBETS: 'MYBETS',
  EXPLORE: 'EXPLORE',
  GENERIC: 'GENERIC',
  REWARD: 'REWARD',
  ZIB: 'ZIB',
  PASS_THE_LEG: 'PASS_THE_LEG',
} as const;
export type SelectionSourceKinds = (typeof SelectionSourceKinds)[keyof typeof SelectionSourceKinds];

/** Where a selection was made, for the betslip's analytics. */
export interface SelectionSource {
  kind: string;
  [detail: string]: unknown;
}

interface SelectionRequest {
  runner: { marketId: string; selectionId: string | number };
  source: SelectionSource | undefined;
}

/** Checks a selection and adds it to the betslip. */
export type MakeCheckedSelection = (request: SelectionRequest) => AppThunk<unknown>;

/** The markets check it and add it to the betslip. */
export const makeSelection =
  (request: SelectionRequest): AppThunk<unknown> =>
  (dispatch) => {
    const makeCheckedSelection = getAppPart('makeCheckedSelection');
    if (!makeCheckedSelection) throw new Error('Selections can be made once the start has handed in its parts.');
    return dispatch(makeCheckedSelection(request));
  };
