import { splitTime, twoDigits } from '#/config/dates/timeParts';

// The casino's jackpots, which no page shows. `getApiBaseUrl()` names the service that knows them.

export const JackpotType = { DAILY: 'DAILY', IGT: 'IGT' } as const;
export const DailyJackPotState = {
  URGENT: 'urgent',
  JUSTWON: 'justwon',
  HIDDEN: 'hidden',
  DEFAULT: 'default',
} as const;

/** A jackpot's next amount, in dollars: it grows while the customer looks. */
export const incrementValue = (value: number, step = 0.01) => Number((value + step).toFixed(2));

interface JackpotTimes {
  now: number;
  startsAt: number;
  endsAt: number;
}

/** "1h 30m left"; before it begins "Starts at 9:05". */
export function generateRemainingTime({ now, startsAt, endsAt }: JackpotTimes, showsStart: boolean): string {
  const copy = QVLocalisedString('casinoGames.jackpot');
  if (showsStart) {
    const start = new Date(startsAt);
    return copy.start.replace('{time}', `${start.getHours()}:${twoDigits(start.getMinutes())}`);
  }
  const { totalHours, minutes } = splitTime(Math.abs(endsAt - now));
  const text = totalHours > 0 ? copy.hoursLeft : copy.minutesLeft;
  return text.replace('{hours}', String(totalHours)).replace('{minutes}', String(minutes));
}
