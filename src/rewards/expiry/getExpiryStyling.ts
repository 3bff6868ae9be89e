import { parse } from 'date-fns';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { ExpiryUrgency } from '../model/rewardVocabulary';
import { timeUntil } from './getRewardExpiryString';

const DAY_MS = 24 * 60 * 60_000;

/** A time, or a day as the betslip writes it. */
export function getExpiryUrgency(expiry: string, left = timeUntil(expiry)): ExpiryUrgency {
  const untilEnd = Number.isNaN(left) ? parse(expiry, 'M/d/yy', new Date()).getTime() - Date.now() : left;
  return untilEnd <= DAY_MS ? ExpiryUrgency.HIGH : ExpiryUrgency.NORMAL;
}

/** A reward's last day stands out. */
export const getExpiryStyling = (expiry = '', left?: number): { color: TextColor } => ({
  color: getExpiryUrgency(expiry, left) === ExpiryUrgency.HIGH ? 'error' : 'subCopy',
});
