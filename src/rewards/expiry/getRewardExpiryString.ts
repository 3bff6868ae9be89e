import { format, isValid, parseISO } from 'date-fns';
import LocalisedString from '#/config/copy/LocalisedString';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** In minutes or hours while they count, else the day. A text that is no time comes back as it is. */
export function getRewardExpiryString(expiry: string, isPadded = false): string {
  const end = parseISO(expiry);
  if (!isValid(end)) return expiry;
  const left = end.getTime() - Date.now();
  if (left <= HOUR) {
    return `${Math.floor(left / MINUTE)} ${LocalisedString('betslipRewards.expiry.expiryTimeMinutes')}`;
  }
  if (left <= 24 * HOUR) {
    return `${Math.floor(left / HOUR)} ${LocalisedString('betslipRewards.expiry.expiryTimeHours')}`;
  }
  return format(end, isPadded ? 'MM/dd/yy' : 'M/d/yy');
}
