import { isValid, parse, parseISO } from 'date-fns';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';

const DAY_MS = 24 * 60 * 60_000;

/** A reward's last day stands out. */
export function getExpiryStyling(expiry: string | undefined): { color: TextColor } {
  const time = parseISO(expiry ?? '');
  const end = isValid(time) ? time : parse(expiry ?? '', 'M/d/yy', new Date());
  return { color: end.getTime() - Date.now() <= DAY_MS ? 'error' : 'subCopy' };
}
