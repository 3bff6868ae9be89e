import { createSelector } from '@reduxjs/toolkit';
import { formatSessionTime } from '#/config/dates/countdowns';
import { getSessionCreatedDate } from '#/config/session/sessionSelectors';
import { getResponsibleGamingMessage } from '#/config/staticConfig/siteDataSelectors';
import type { RootState } from '../storeTypes';
import { getSessionServerTimeOffset } from './sessionSelectors';

/** Part by part: not every phone knows the ready-made styles. */
const LOGIN_TIME = { month: 'short', day: 'numeric', year: 'numeric', hour: 'numeric', minute: '2-digit' } as const;

/** When the customer was here before, as the dialogs say it; the empty text at the first visit. */
export function getLastLoginDateFormatted(state: RootState): string {
  const { priorSessionTime } = state.account.session;
  if (!priorSessionTime || Number.isNaN(Date.parse(priorSessionTime))) return '';
  return new Date(priorSessionTime).toLocaleString('en-US', LOGIN_TIME);
}

/** What the dialog at the end of a session says of responsible gaming and of the session itself. */
export const getLogoutDialogContent = (fallbackCreated?: Date | null, fallbackOffsetInMs?: number) =>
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
      const lastVisit = lastLogin && `Last Login: ${lastLogin} | `;
      const sessionLine = `${lastVisit}Session Duration ${duration}`;
      return [...message.logout.map(({ copy }) => copy), sessionLine].join('\n\n');
    },
  );
