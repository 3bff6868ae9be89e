import { isValid, parse, parseISO } from 'date-fns';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { ExpiryUrgency } from '../model/rewardVocabulary';

const DAY_MS = 24 * 60 * 60_000;

/** A time, or a day as the betslip writes it. */
export function getExpiryUrgency(expiry: string): ExpiryUrgency {
  const time = parseISO(expiry);
  const end = isValid(time) ? time : parse(expiry, 'M/d/yy', new Date());
  return end.getTime() - Date.now() <= DAY_MS ? ExpiryUrgency.HIGH : ExpiryUrgency.NORMAL;
}

/** A reward's last day stands out. */
export const getExpiryStyling = (expiry = ''): { color: TextColor } => ({
  color: getExpiryUrgency(expiry) === ExpiryUrgency.HIGH ? 'error' : 'subCopy',
});
