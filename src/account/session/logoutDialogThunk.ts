import { createSelector } from '@reduxjs/toolkit';
import { getOBPBetPlacementStatus } from '#/bet-builder/model/selectors/betslipSelectors';
import { getPlacingBetStatus } from '#/betslip/model/selectors/betslipSelectors';
import { formatSessionTime } from '#/config/dates/countdowns';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import { getCurrentProduct, getSessionCreatedDate } from '#/config/session/sessionSelectors';
import { getResponsibleGamingMessage } from '#/config/staticConfig/siteDataSelectors';
import { reasonToDevMessageMap, SessionEndedReason } from '#/services/http/session/sessionEndedReason';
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
      if (!message?.logout || !created) {
        return message?.simple ?? QVLocalisedString('account.responsibleGaming.alertText');
      }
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

/** The session is gone when its bet arrives: the refusal says so, and offers the log-in. */
const isBetOnItsWay = (state: RootState) =>
  [getPlacingBetStatus, getOBPBetPlacementStatus].some((getStatus) => getStatus(state).type === 'PlacingBet');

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
    if (reason !== SessionEndedReason.MANUAL_LOG_OUT && isBetOnItsWay(state)) return;
    if (featureFlags.get(Flag.FERNOS_ADDITIONAL_CORE_EVENTS_DEBUG_MESSAGES))
      console.info(reasonToDevMessageMap[reason]);

    const id = reason === SessionEndedReason.MANUAL_LOG_OUT ? 'DIALOG_ID_LOGOUT_SUCCESS' : 'DIALOG_ID_SESSION_TIMEOUT';
    const content = getLogoutDialogContent(fallbackCreated, fallbackOffsetInMs)(state);
    dispatch(logoutDialog(id, getCurrentProduct(state), content));
  };
}
