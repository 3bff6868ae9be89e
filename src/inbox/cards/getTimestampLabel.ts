import { format, formatDistance } from 'date-fns';

const DAY_IN_MS = 24 * 3_600_000;
const DAYS_WITH_WEEKDAY = 7;

/** For a card written that many seconds after 1970: "5 minutes ago", "Tue at 3:05pm", "Jan 5, 2024". */
export function getTimestampLabel(created: number | undefined, now = Date.now()): string {
  const cardTime = created ? created * 1000 : now;
  const days = Math.trunc((now - cardTime) / DAY_IN_MS);
  if (days === 0) return `${formatDistance(cardTime, now)} ago`;
  const isThisWeek = days > 0 && days <= DAYS_WITH_WEEKDAY;
  return format(cardTime, isThisWeek ? "EEE 'at' h:mmaaaaa'm'" : 'MMM d, y');
}
