const DAY_IN_MS = 24 * 60 * 60 * 1000;

/**
 * How long ago that was, in milliseconds. A clock that was set back since makes it look as if it were to come: that is
 * just as far from now.
 */
export const ageOf = (instant: number): number => Math.abs(Date.now() - instant);

/** By the device's clock. A date that cannot be read counts as long past. */
export function isDateTimeOlderThan24Hrs(dateTime: string | undefined, now = Date.now()): boolean {
  const time = Date.parse(dateTime ?? '');
  return Number.isNaN(time) || time < now - DAY_IN_MS;
}

/** By the device's clock; for at least so long. */
export function isDateTimeInPast(dateTime: string | undefined, durationInMs = 0): boolean {
  return Date.parse(dateTime ?? '') < Date.now() - durationInMs;
}
