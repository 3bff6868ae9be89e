import { liveTimeToMinAndSecFormat, soccerLiveTimeToMinFormat } from '#/config/dates/gameClock';
import { ordinal } from '#/config/text/ordinal';
import type { SportDetails } from '#/services/documents/live/sportDetails';

const isTime = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);
const textOf = (texts: object, key: unknown) => {
  const text = (texts as Record<string, unknown>)[String(key)];
  return typeof text === 'string' ? text : '';
};
const fullCopy = () => QVLocalisedString('inplay.gameClock.full');
const overtime = () => QVLocalisedString('inplay.gameClock.compact.OVERTIME');
/** The clock stands still. */
const clockHidden: readonly unknown[] = ['FINISHED', 'HALF_TIME', 'HALF_TIME_OVERTIME', 'PENALTY_SHOOTING'];

export function formatSoccerStatus(regularTime: unknown, status: unknown, addedTime: unknown): string {
  if (!isTime(regularTime)) return '';
  const statusText = textOf(fullCopy().SOCCER, status);
  if (clockHidden.includes(status)) return statusText;
  const minutes = soccerLiveTimeToMinFormat(regularTime, isTime(addedTime) ? addedTime : 0);
  // The service may know parts of a game that have no name here.
  return [statusText, minutes].filter(Boolean).join(' · ');
}

export function formatTennisStatus(currentSet: unknown, status: unknown): string {
  if (!currentSet) return '';
  const { TENNIS } = fullCopy();
  return textOf(TENNIS, status) || `${ordinal(Number(currentSet))} ${TENNIS.SET}`;
}

/** "Q5" is the first overtime of a professional game, "H3" that of a college game. */
const overtimeNumber = (period: string) => {
  const number = Number(period.slice(1)) - (period.startsWith('Q') ? 4 : 2);
  return /^[QH]\d+$/.test(period) && number > 0 ? number : undefined;
};

export function formatBasketballStatus(period: unknown, remaining: unknown): string {
  if (typeof period !== 'string' || !period || (remaining != null && !isTime(remaining))) return '';
  if (period === 'HT' || (['Q2', 'H1'].includes(period) && !remaining)) return fullCopy().HALF_TIME;
  const number = period === 'OT' ? 1 : overtimeNumber(period);
  const label = number === undefined ? period : `${overtime()}${number > 1 ? number : ''}`;
  return isTime(remaining) ? `${label} ${liveTimeToMinAndSecFormat(remaining)}` : label;
}

export function formatFootballStatus(period: unknown, remaining: unknown): string {
  if (!isTime(period) || !isTime(remaining)) return '';
  if (period === 2 && remaining === 0) return fullCopy().HALF_TIME;
  return `${period <= 4 ? `Q${period}` : 'OT'} ${liveTimeToMinAndSecFormat(remaining)}`;
}

export function formatHockeyStatus(period: unknown, remaining: unknown): string {
  if (!isTime(period)) return '';
  const label = period <= 3 ? `P${period}` : 'OT';
  return isTime(remaining) ? `${label} ${liveTimeToMinAndSecFormat(remaining)}` : label;
}

interface Base {
  loaded?: boolean;
}

function formatBaseballStatus({ currentInning, inningHalf, outs, balls, strikes, bases }: SportDetails) {
  if (!currentInning || typeof inningHalf !== 'string') return undefined;
  const { first, second, third } = (bases ?? {}) as Partial<Record<'first' | 'second' | 'third', Base>>;
  const isLoaded = (base: Base | undefined) => base?.loaded ?? false;
  return {
    inning: ordinal(Number(currentInning)),
    inningHalf,
    outs: Number(outs ?? 0),
    balls: Number(balls ?? 0),
    strikes: Number(strikes ?? 0),
    bases: [isLoaded(first), isLoaded(second), isLoaded(third)] as [boolean, boolean, boolean],
  };
}

function clockOf(details: SportDetails): string | undefined {
  const { periodRemainingTimeMilliseconds: remaining, currentPeriod, status } = details;
  switch (details.kind) {
    case 'TennisDetails':
      return formatTennisStatus(details.currentSet, status);
    case 'FootballDetails':
      return formatSoccerStatus(details.regularTimeMilliseconds, status, details.addedTimeMilliseconds);
    case 'IceHockeyDetails':
      return formatHockeyStatus(currentPeriod, remaining);
    case 'AmericanFootballDetails':
      return formatFootballStatus(currentPeriod, remaining);
    case 'BasketballDetails':
      return formatBasketballStatus(details.period, remaining);
    default:
      return undefined;
  }
}

/** The clock of a live game as the title bar of its markets shows it. */
export function getLiveTimeProps(details: SportDetails | undefined, showVideoStream = false) {
  const live = { tagText: 'live', showVideoStream };
  if (!details) return { ...live, time: undefined };
  if (details.status === 'FINISHED') return { ...live, time: fullCopy().FINISHED };
  const isFootball = details.kind === 'AmericanFootballDetails' && typeof details.situation === 'string';
  return {
    ...live,
    time: clockOf(details),
    baseballData: details.kind === 'BaseballDetails' ? formatBaseballStatus(details) : undefined,
    footballTime:
      isFootball && details.situation
        ? { redzone: details.isInRedzone === true, downDescription: String(details.situation) }
        : undefined,
  };
}
