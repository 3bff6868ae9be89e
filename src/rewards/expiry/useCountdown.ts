/*
 * Puts the time until a moment into words, as its largest unit and the next one below, and keeps
 * them current. useTimeLeft holds the clock and asks getPause when to look again; what it returns
 * goes through describeTimeLeft.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { useTimeLeft } from './useTimeLeft';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const units = [
  { length: DAY, text: 'promotions.timer.day', spoken: 'promotions.timer.dayAccessibility' },
  { length: HOUR, text: 'promotions.timer.hours', spoken: 'promotions.timer.hoursAccessibility' },
  { length: MINUTE, text: 'promotions.timer.minutes', spoken: 'promotions.timer.minutesAccessibility' },
  { length: SECOND, text: 'promotions.timer.seconds', spoken: 'promotions.timer.secondsAccessibility' },
] as const;

/** "6 DAY 23 HRS": the first unit that is left, and the one below it. */
function describeTimeLeft(left: number) {
  const first = units.findIndex(({ length }) => left >= length);
  // Less than a second is left, too little for any unit.
  if (first < 0) return undefined;
  const parts = units.slice(first, first + 2).map((unit, index) => {
    // The second count is what the first unit leaves over: 6.98 days is 6, and the remaining 0.98
    // of a day is 23 hours.
    const rest = index === 0 ? left : left % (units[first]?.length ?? DAY);
    return { ...unit, count: Math.floor(rest / unit.length) };
  });
  return {
    timer: parts.map(({ count, text }) => `${count} ${LocalisedString(text)}`).join(' '),
    accessibilityLabel: parts.map(({ count, spoken }) => `${count} ${LocalisedString(spoken)}`).join(' '),
  };
}

function getPause(left: number): number | undefined {
  // Written as a negation so that NaN, from a date that cannot be read, stops the timer too.
  if (!(left > 0)) return undefined;
  return left > HOUR ? MINUTE : SECOND;
}

/** How long it is until then, in words; nothing once that is over. */
export function useCountdown(until: string) {
  const left = useTimeLeft(until, getPause);
  return left > 0 ? describeTimeLeft(left) : undefined;
}
