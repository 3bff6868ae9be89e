import { formatDuration } from 'date-fns/formatDuration';
import { formatAbsoluteDatesAbbreviated } from './dateFormats';
import { splitTime, twoDigits } from './timeParts';

const timeUntil = (instant: string | undefined, now = Date.now()) => Date.parse(instant ?? '') - now;

/** "02:15:42", more than a day ahead "3d 02:15:42". It is the same everywhere; callers pass the region as to every date. */
export function createCountDownString(instant: string | undefined, _region?: string): string {
  const { days, hours, minutes, seconds } = splitTime(timeUntil(instant) || 0);
  const clock = [hours, minutes, seconds].map(twoDigits).join(':');
  return days > 0 ? `${days}d ${clock}` : clock;
}

/** The start time, and in the last 24 hours before it "STARTS IN 3 HOURS". */
export function formatAbsoluteDatesAbbreviatedWith24HourCountdown(
  instant: string | undefined,
  region: string | undefined,
  now = Date.now(),
): string {
  const left = timeUntil(instant, now);
  const { days, totalHours, totalMinutes } = splitTime(left);
  const isCountingDown = left > 0 && days === 0;
  if (!isCountingDown) return formatAbsoluteDatesAbbreviated(instant, region);
  if (totalHours > 1)
    return QVLocalisedString('bettingOpportunity.countDownTimer.lessThan24Hours', { duration: totalHours });
  if (totalHours === 1) return QVLocalisedString('bettingOpportunity.countDownTimer.in1Hour');
  return totalMinutes > 1
    ? QVLocalisedString('bettingOpportunity.countDownTimer.lessThan1Hour', { duration: totalMinutes })
    : QVLocalisedString('bettingOpportunity.countDownTimer.in1Minute');
}

/** For a reward's last day: "05H 09M", in the last hour "05M 09S"; spoken "5 hours 9 minutes". */
export function buildExpiryString(instant: string, isPadded: boolean, now = Date.now()) {
  const { totalHours, minutes, seconds } = splitTime(timeUntil(instant, now) || 0);
  const digits = isPadded ? twoDigits : String;
  return totalHours > 0
    ? {
        expiryText: `${digits(totalHours)}H ${digits(minutes)}M`,
        accessibilityLabel: formatDuration({ hours: totalHours, minutes }),
      }
    : {
        expiryText: `${digits(minutes)}M ${digits(seconds)}S`,
        accessibilityLabel: formatDuration({ minutes, seconds }),
      };
}

/** How long a session lasts, "01:05:09". Callers subtract the present from the session's start, so the sign is no matter. */
export function formatSessionTime(durationInMs: number): string {
  const { totalHours, minutes, seconds } = splitTime(Math.abs(durationInMs));
  return [totalHours, minutes, seconds].map(twoDigits).join(':');
}
