/*
 * Composes the text for the end of a session from the store, with fallbacks for the start and the
 * clock offset. Each call makes a new selector, which matters because the result depends on the
 * current time: a selector kept and reused could return an old duration while its inputs stay the
 * same.
 */
import { createSelector } from '@reduxjs/toolkit';
import { formatSessionTime } from '#/config/dates/countdowns';
import { getSessionCreatedDate } from '#/config/session/sessionSelectors';
import { getResponsibleGamingMessage } from '#/config/staticConfig/siteDataSelectors';
import { getLastLoginDateFormatted } from '#/store/session/lastLogin';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';

/** What the dialog at the end of a session says of responsible gaming and of the session itself. */
export const getLogoutDialogContent = (fallbackCreated?: Date | null, fallbackOffsetInMs?: number) =>
  createSelector(
    getSessionCreatedDate,
    getSessionServerTimeOffset,
    getLastLoginDateFormatted,
    getResponsibleGamingMessage,
    (sessionCreated, sessionOffset, lastLogin, message) => {
      const created = sessionCreated ?? fallbackCreated;
      // Without log-out texts or a start date no duration can be told, so the short text is used,
      // or the built-in one if there is none.
      if (!message?.logout || !created) {
        return message?.simple ?? QVLocalisedString('account.responsibleGaming.alertText');
      }
      const serverTime = Date.now() + (sessionOffset ?? fallbackOffsetInMs ?? 0);
      // A start in the past gives a negative number: started 10:00:00, device at 10:29:50, offset
      // 10000 ms, so server time is 10:30:00 and the argument is -1800000.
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
