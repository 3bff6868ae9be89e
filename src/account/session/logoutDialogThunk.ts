/*
 * Decides whether, when and with what text the end of a session is told. A silent end shows
 * nothing; a manual log-out, or an end with no bet under way, shows the dialog at once. Otherwise
 * the thunk waits on the store until the bet's outcome is closed or the bet is refused as
 * unauthorized, then checks the state once more before it shows anything.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getOBPBetPlacementStatus } from '#/bet-builder/model/selectors/betslipSelectors';
import { getPlacingBetStatus } from '#/betslip/model/selectors/betslipSelectors';
import { formatSessionTime } from '#/config/dates/countdowns';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import { getCurrentProduct, getSessionCreatedDate, isLoggedOut } from '#/config/session/sessionSelectors';
import { getResponsibleGamingMessage } from '#/config/staticConfig/siteDataSelectors';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { reasonToDevMessageMap, SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import { until } from '#/store/core/until';
import { getLastLoginDateFormatted } from '#/store/session/lastLogin';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { logoutDialog } from './logoutDialog';

/** What the dialog at the end of a session says of responsible gaming and of the session itself. */
const getLogoutDialogContent = (fallbackCreated?: Date | null, fallbackOffsetInMs?: number) =>
  createSelector(
    getSessionCreatedDate,
    getSessionServerTimeOffset,
    getLastLoginDateFormatted,
    getResponsibleGamingMessage,
    (sessionCreated, sessionOffset, lastLogin, message) => {
      const created = sessionCreated ?? fallbackCreated;
      // Both the log-out texts and a start date are needed for the long form; if either is
      // missing, the short text serves.
      if (!message?.logout || !created) {
        return message?.simple ?? QVLocalisedString('account.responsibleGaming.alertText');
      }
      // The offset corrects the device's clock. The store's value wins over the fallback, and an
      // offset of 0 counts as a value.
      const serverTime = Date.now() + (sessionOffset ?? fallbackOffsetInMs ?? 0);
      const duration = formatSessionTime(created.getTime() - serverTime);
      const sessionLine = [
        lastLogin && QVLocalisedString('account.logoutSuccess.lastLogin', { lastLogin }),
        QVLocalisedString('account.logoutSuccess.duration', { duration }),
      ]
        .filter(Boolean)
        .join(' | ');
      return [...message.logout.map(({ copy }) => copy), sessionLine].join('\n\n');
    },
  );

/**
 * The betslip and the bet builder keep separate statuses; a bet in either one holds the dialog
 * back.
 */
const listPlacements = (state: RootState) => [getPlacingBetStatus(state), getOBPBetPlacementStatus(state)];

const isBetOnItsWay = (state: RootState) => listPlacements(state).some(({ type }) => type === 'PlacingBet');

/** The session was gone when its bet arrived: the refusal says so, and offers the log-in. */
const isBetRefusedForIt = (state: RootState) =>
  listPlacements(state).some((status) => status.type === 'Error' && status.code === PlaceBetRespCode.UNAUTHORIZED);

/**
 * A success, or an error with another code, is not enough: the status must be back at
 * 'NotPlacingBet' in both places.
 */
const areOutcomesSeen = (state: RootState) => listPlacements(state).every(({ type }) => type === 'NotPlacingBet');

/** The dialog at the end of a session. It never comes between the customer and the outcome of a bet. */
export function logoutDialogThunk(
  featureFlags: Pick<FeatureFlags, 'get'>,
  reason: SessionEndedReason,
  fallbackCreated?: Date | null,
  fallbackOffsetInMs?: number,
): AppThunk {
  return (dispatch, getState, { store }) => {
    const state = getState();
    if (reason === SessionEndedReason.SILENT) return;
    if (featureFlags.get(Flag.FERNOS_ADDITIONAL_CORE_EVENTS_DEBUG_MESSAGES))
      console.info(reasonToDevMessageMap[reason]);

    const id = reason === SessionEndedReason.MANUAL_LOG_OUT ? 'DIALOG_ID_LOGOUT_SUCCESS' : 'DIALOG_ID_SESSION_TIMEOUT';
    // Taken now, not in `show`: the session details may change during the wait, and the duration
    // should stop at the session's end rather than when the receipt is closed.
    const content = getLogoutDialogContent(fallbackCreated, fallbackOffsetInMs)(state);
    // The product is read only when the dialog appears, so its buttons suit the place where the
    // customer is by then.
    const show = () => void dispatch(logoutDialog(id, getCurrentProduct(getState()), content));
    if (reason === SessionEndedReason.MANUAL_LOG_OUT || !isBetOnItsWay(state)) return show();
    void until(store, (now) => areOutcomesSeen(now) || isBetRefusedForIt(now)).then(() => {
      // The customer may have logged in again during the wait, which makes the dialog pointless.
      // After an unauthorized refusal it would be a second message about the same thing.
      if (isLoggedOut(getState()) && !isBetRefusedForIt(getState())) show();
    });
  };
}
