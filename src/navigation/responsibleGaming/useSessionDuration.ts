import { useEffect, useState } from 'react';
import { formatSessionTime } from '#/config/dates/countdowns';
import { getSessionCreatedDate } from '#/config/session/sessionSelectors';
import { getServerTime, getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { QVAppStateStatus } from '../model/appStateSlice';
import { useServerTimeRefresh } from './useServerTimeRefresh';

const TICK_MS = 1000;

/** Each answer measures the offset anew; less than a second is no other session. */
const isJitter = (offset: number | undefined, accepted: number | undefined) =>
  Boolean(offset && accepted) && Math.abs(Number(offset) - Number(accepted)) < 1000;

function useSessionStart() {
  const offset = useStateSelector(getSessionServerTimeOffset);
  const created = useStateSelector(getSessionCreatedDate);
  const [accepted, setAccepted] = useState({ offset, created });
  const isNew = offset !== accepted.offset || created !== accepted.created;
  if (!isNew || isJitter(offset, accepted.offset)) return accepted.created;
  setAccepted({ offset, created });
  return created;
}

/** The server's time, moved on second by second while the app is in front. */
function useServerClock(isRunning: boolean): number {
  const serverTime = useStateSelector(getServerTime);
  const isActive = useStateSelector(({ appState }) => appState.status === QVAppStateStatus.ACTIVE);
  const [clock, setClock] = useState({ serverTime, now: serverTime });
  if (serverTime && serverTime !== clock.serverTime) setClock({ serverTime, now: serverTime });
  const { now } = clock;
  const isTicking = isRunning && isActive && Boolean(now);

  useEffect(() => {
    if (!isTicking) return undefined;
    const timer = setTimeout(() => setClock((last) => ({ ...last, now: now + TICK_MS })), TICK_MS);
    return () => clearTimeout(timer);
  }, [isTicking, now]);
  return now;
}

/** How long the customer has been logged in, by the server's clock: "01:05:09". Draws its caller every second. */
export function useSessionDuration(): string | undefined {
  const sessionStart = useSessionStart();
  const now = useServerClock(Boolean(sessionStart));
  useServerTimeRefresh();
  return sessionStart && now ? formatSessionTime(sessionStart.getTime() - now) : undefined;
}
