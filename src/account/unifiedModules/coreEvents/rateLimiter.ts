const minuteInMs = 60_000;

/** Lets so many logs of each identifier through in a minute, and drops the others. */
export function createRateLimiter(now: () => number = Date.now) {
  const minutes = new Map<string, { startedAt: number; count: number }>();
  return {
    logWithRateLimit(identifier: string, log: () => void, logsPerMinute: number) {
      const known = minutes.get(identifier);
      const minute = known && now() - known.startedAt < minuteInMs ? known : { startedAt: now(), count: 0 };
      minutes.set(identifier, minute);
      if (minute.count >= logsPerMinute) return;
      minute.count += 1;
      log();
    },
  };
}

export const { logWithRateLimit } = createRateLimiter();
