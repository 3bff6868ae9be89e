import { isValid, parseISO } from 'date-fns';
import LocalisedString from '#/config/copy/LocalisedString';
import { formatPaddedShortDatesSlashFormat, formatShortDatesSlashFormat } from '#/config/dates/dateFormats';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** By the service's clock, which ends rewards: the offset is what it is ahead of the device's, in milliseconds. */
export const timeUntil = (expiry: string, serverTimeOffset = 0) =>
  parseISO(expiry).getTime() - (Date.now() + serverTimeOffset);

const units = {
  minutes: { one: 'betslipRewards.expiry.expiryTimeMinute', other: 'betslipRewards.expiry.expiryTimeMinutes' },
  hours: { one: 'betslipRewards.expiry.expiryTimeHour', other: 'betslipRewards.expiry.expiryTimeHours' },
} as const;
const say = (quantity: number, unit: keyof typeof units) =>
  `${quantity}${LocalisedString({ quantity, ...units[unit] })}`;

/** In minutes or hours while they count, else the region's day. A text that is no time comes back as it is. */
export function getRewardExpiryString(
  expiry: string,
  region: string | undefined,
  { isPadded = false, left = timeUntil(expiry) } = {},
): string {
  if (!isValid(parseISO(expiry))) return expiry;
  if (left <= HOUR) return say(Math.max(0, Math.floor(left / MINUTE)), 'minutes');
  if (left <= 24 * HOUR) return say(Math.floor(left / HOUR), 'hours');
  return (isPadded ? formatPaddedShortDatesSlashFormat : formatShortDatesSlashFormat)(expiry, region);
}
