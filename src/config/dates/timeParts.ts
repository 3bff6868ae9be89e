/** A span of time in whole units; a negative span counts as none. */
export function splitTime(timeInMs: number) {
  const totalSeconds = Math.max(0, Math.floor(timeInMs / 1000));
  const totalMinutes = Math.floor(totalSeconds / 60);
  const totalHours = Math.floor(totalMinutes / 60);
  return {
    days: Math.floor(totalHours / 24),
    hours: totalHours % 24,
    minutes: totalMinutes % 60,
    seconds: totalSeconds % 60,
    totalHours,
    totalMinutes,
  };
}

export const twoDigits = (value: number) => String(value).padStart(2, '0');
