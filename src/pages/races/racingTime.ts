import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';

export const ONE_HOUR_IN_MINUTES = 60;
const ONE_DAY_IN_MINUTES = 1440;
/** From here on a race is about to start. */
const LAST_MINUTES = 3;

const clock: Intl.DateTimeFormatOptions = { hour: 'numeric', minute: '2-digit' };
const dayAndClock: Intl.DateTimeFormatOptions = { month: 'numeric', day: 'numeric', year: 'numeric', ...clock };

/** "3:05 PM" on the customer's own clock; with the date when it is another day's race. */
export function renderLocalRaceStartTime(postTime = '', mtp = 0): string {
  const start = new Date(postTime);
  if (Number.isNaN(start.getTime())) return '';
  const text = start.toLocaleString('en-US', mtp > ONE_DAY_IN_MINUTES ? dayAndClock : clock);
  // Some systems put a comma after the date and a narrow space before AM and PM.
  return text.replace(',', '').replace(/\s/g, ' ');
}

export function getRacingTime({ postTime, mtp = 0 }: Pick<UpcomingRaceRecord, 'postTime' | 'mtp'>) {
  if (mtp > ONE_HOUR_IN_MINUTES) {
    return {
      localTime: renderLocalRaceStartTime(postTime, mtp),
      additionalText: QVLocalisedString('liveRacing.raceTime.time'),
      textHighlight: false,
    };
  }
  return {
    localTime: QVLocalisedString('liveRacing.raceTime.minutes', { mins: String(mtp).padStart(2, '0') }),
    additionalText: QVLocalisedString('liveRacing.raceTime.minutesLeft'),
    textHighlight: mtp < LAST_MINUTES,
  };
}

/** "USA - Saratoga" is "Saratoga". */
export const omitTrackCountry = (trackName = ''): string => trackName.replace(/^\w+ - /, '').trim();
