import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { reasonToDevMessageMap, SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import { isNotNotPlacingBet } from '#/betslip/model/selectors/betslipSelectors';
import type { AppThunk } from '#/store/storeTypes';
import { logoutDialog } from './logoutDialog';
import { getLogoutDialogContent } from './logoutDialogContent';

/** The dialog at the end of a session. It never comes between the customer and the outcome of a bet. */
export function logoutDialogThunk(
  featureFlags: Pick<FeatureFlags, 'get'>,
  reason: SessionEndedReason,
  fallbackCreated?: Date | null,
  fallbackOffsetInMs?: number,
): AppThunk {
  return (dispatch, getState) => {
    const state = getState();
    if (reason === SessionEndedReason.SILENT) return;
    if (reason === SessionEndedReason.UNAUTHORIZED_REQUEST && isNotNotPlacingBet(state)) return;
    if (featureFlags.get(Flag.FERNOS_ADDITIONAL_CORE_EVENTS_DEBUG_MESSAGES))
      console.info(reasonToDevMessageMap[reason]);

    const id = reason === SessionEndedReason.MANUAL_LOG_OUT ? 'DIALOG_ID_LOGOUT_SUCCESS' : 'DIALOG_ID_SESSION_TIMEOUT';
    const content = getLogoutDialogContent(fallbackCreated, fallbackOffsetInMs)(state);
    dispatch(logoutDialog(id, getCurrentProduct(state), content));
  };
}
