import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns/format';
import { getCurrentIANAZoneForState } from './regionZones';

/** What customers call the zones that betting regions lie in, summer and winter alike. */
const ZONE_LABELS: Readonly<Record<string, string>> = {
  'America/New_York': 'ET',
  'America/Toronto': 'ET',
  'America/Chicago': 'CT',
  'America/Winnipeg': 'CT',
  'America/Regina': 'CT',
  'America/Denver': 'MT',
  'America/Phoenix': 'MT',
  'America/Edmonton': 'MT',
  'America/Whitehorse': 'MT',
  'America/Los_Angeles': 'PT',
  'America/Vancouver': 'PT',
  'America/Anchorage': 'AKT',
  'Pacific/Honolulu': 'HT',
  'America/Halifax': 'AT',
  'America/Puerto_Rico': 'AT',
  'America/St_Johns': 'NT',
};

/** "Sun, Sep 8, 1:05 PM ET" */
export function formatAbsoluteDatesAbbreviated(instant: string | undefined, region: string | undefined): string {
  return formatInRegion(instant, region, 'EEE, MMM d, h:mm a', true);
}

/** "Sun, Sep 8" above "1:05 PM ET" */
export function formatTimeAndDate(instant: string | undefined, region: string | undefined) {
  return { date: formatAbsoluteDay(instant, region), time: formatAbsoluteTime(instant, region) };
}

/** "Sun, Sep 8" */
export function formatAbsoluteDay(instant: string | undefined, region: string | undefined): string {
  return formatInRegion(instant, region, 'EEE, MMM d');
}

/** "September 8" */
export function formatAbsoluteMonthAndDay(instant: string | undefined, region: string | undefined): string {
  return formatInRegion(instant, region, 'MMMM d');
}

/** "1:05 PM ET" */
export function formatAbsoluteTime(instant: string | undefined, region: string | undefined): string {
  return formatInRegion(instant, region, 'h:mm a', true);
}

/** "9/8/24" */
export function formatShortDatesSlashFormat(instant: string | undefined, region: string | undefined): string {
  return formatInRegion(instant, region, 'M/d/yy');
}

/** "9/8/2024" */
export function formatAbsoluteDatesSlashFormat(instant: string | undefined, region: string | undefined): string {
  return formatInRegion(instant, region, 'M/d/yyyy');
}

/** The empty text for a date that services left out or garbled. */
function formatInRegion(instant: string | undefined, region: string | undefined, pattern: string, hasZone = false) {
  const time = Date.parse(instant ?? '');
  if (Number.isNaN(time)) return '';
  const zone = getCurrentIANAZoneForState(region).name;
  const text = format(new TZDate(time, zone), pattern);
  return hasZone ? `${text} ${ZONE_LABELS[zone]}` : text;
}
