import { format, isValid } from 'date-fns';
import { LEG_COUNT_MAX } from './groupBuildRules';

const MINUTE_IN_MS = 60_000;

/** "3 legs" */
export function getLegText(count: number): string {
  const keys = 'passTheLeg.legSlip.legCounter';
  if (count === LEG_COUNT_MAX) return QVLocalisedString(`${keys}.countMax`, { count });
  return QVLocalisedString(count === 1 ? `${keys}.countSingle` : `${keys}.countMultiple`, { count });
}

/** How long ago that was; after a week its day. Nothing for a time that can't be read. */
export function getCreatedText(createdAt: string | undefined, now: number): string {
  const keys = 'passTheLeg.groupBuildCard.created';
  const created = new Date(createdAt ?? '');
  if (!isValid(created)) return '';
  const minutes = Math.floor((now - created.getTime()) / MINUTE_IN_MS);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  if (minutes < 1) return QVLocalisedString(`${keys}.now`);
  if (hours < 1) return QVLocalisedString(`${keys}.minutesAgo`, { minutes });
  if (days < 1) return QVLocalisedString(`${keys}.hoursAgo`, { hours });
  if (days < 7) return QVLocalisedString(`${keys}.daysAgo`, { days });
  return QVLocalisedString(`${keys}.date`, { date: format(created, 'MMM d') });
}

/** Of a name: "mARY ann" becomes "Mary ann". */
export const toTitleCase = (text: string) => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();
