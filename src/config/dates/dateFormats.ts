import { lruMemoize } from '@reduxjs/toolkit';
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

type Region = string | undefined;
/** ISO 8601. A date that a service left out or garbled gives the empty text. */
type Instant = string | undefined;

/** "Sun, Sep 8, 1:05 PM ET" */
export function formatAbsoluteDatesAbbreviated(instant: Instant, region: Region): string {
  return showInRegion(instant, region, ABBREVIATED, (parts) => `${toDay(parts)}, ${toTime(parts)}`);
}

/** "Sun, Sep 8" above "1:05 PM ET" */
export function formatTimeAndDate(instant: Instant, region: Region) {
  return { date: formatAbsoluteDay(instant, region), time: formatAbsoluteTime(instant, region) };
}

/** "Sun, Sep 8" */
export function formatAbsoluteDay(instant: Instant, region: Region): string {
  return showInRegion(instant, region, ABBREVIATED, toDay);
}

/** "1:05 PM ET" */
export function formatAbsoluteTime(instant: Instant, region: Region): string {
  return showInRegion(instant, region, ABBREVIATED, toTime);
}

/** "SUN 1:05PM ET", on the clocks of the east for everybody */
export function format12HourDateTime(instant: Instant): string {
  return showInRegion(instant, 'NY', ABBREVIATED, ({ weekday, hour, minute, dayPeriod, zone }) =>
    `${weekday} ${hour}:${minute}${dayPeriod} ${zone}`.toUpperCase(),
  );
}

/** "September 8" */
export function formatAbsoluteMonthAndDay(instant: Instant, region: Region): string {
  return showInRegion(instant, region, { month: 'long', day: 'numeric' }, ({ month, day }) => `${month} ${day}`);
}

/** "9/8/24" */
export function formatShortDatesSlashFormat(instant: Instant, region: Region): string {
  return showInRegion(instant, region, { ...NUMERIC, year: '2-digit' }, toSlashes);
}

/** "09/08/24" */
export function formatPaddedShortDatesSlashFormat(instant: Instant, region: Region): string {
  return showInRegion(instant, region, { year: '2-digit', month: '2-digit', day: '2-digit' }, toSlashes);
}

/** "9/8/2024" */
export function formatAbsoluteDatesSlashFormat(instant: Instant, region: Region): string {
  return showInRegion(instant, region, NUMERIC, toSlashes);
}

/** "09/08/2024" */
export function formatPaddedDatesSlashFormat(instant: Instant, region: Region): string {
  return showInRegion(instant, region, { ...NUMERIC, month: '2-digit', day: '2-digit' }, toSlashes);
}

/** "9/8/2024, 1:05:09 PM" */
export function formatDateAndClock(instant: Instant, region: Region): string {
  return showInRegion(
    instant,
    region,
    { ...NUMERIC, hour: 'numeric', minute: '2-digit', second: '2-digit', hour12: true },
    (parts) => `${toSlashes(parts)}, ${parts.hour}:${parts.minute}:${parts.second} ${parts.dayPeriod}`,
  );
}

const ABBREVIATED: Intl.DateTimeFormatOptions = {
  weekday: 'short',
  month: 'short',
  day: 'numeric',
  hour: 'numeric',
  minute: '2-digit',
  hour12: true,
};
const NUMERIC: Intl.DateTimeFormatOptions = { month: 'numeric', day: 'numeric', year: 'numeric' };

type DateParts = Partial<Record<Intl.DateTimeFormatPartTypes | 'zone', string>>;

const toDay = ({ weekday, month, day }: DateParts) => `${weekday}, ${month} ${day}`;
const toTime = ({ hour, minute, dayPeriod, zone }: DateParts) => `${hour}:${minute} ${dayPeriod} ${zone}`;
const toSlashes = ({ month, day, year }: DateParts) => `${month}/${day}/${year}`;

function showInRegion(
  instant: Instant,
  region: Region,
  options: Intl.DateTimeFormatOptions,
  compose: (parts: DateParts) => string,
) {
  const time = Date.parse(instant ?? '');
  return Number.isNaN(time) ? '' : compose(readParts(time, getCurrentIANAZoneForState(region).name, options));
}

/**
 * Works on the platform's own date parts: engines join them differently, and the zones of the date library need more of
 * the engine than phones offer. Who shows a day mostly shows its time, too.
 */
const readParts = lruMemoize((time: number, timeZone: string, options: Intl.DateTimeFormatOptions): DateParts => {
  const parts = getFormatter({ ...options, timeZone }).formatToParts(time);
  return { ...Object.fromEntries(parts.map(({ type, value }) => [type, value])), zone: ZONE_LABELS[timeZone] };
});

const formatters = new Map<string, Intl.DateTimeFormat>();

/** Making a formatter takes far longer than using it. */
function getFormatter(options: Intl.DateTimeFormatOptions) {
  const key = JSON.stringify(options);
  const formatter = formatters.get(key) ?? new Intl.DateTimeFormat('en-US', options);
  formatters.set(key, formatter);
  return formatter;
}
