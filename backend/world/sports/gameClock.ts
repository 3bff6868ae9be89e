import type { SideName, SportEvent } from '../worldTypes.ts';

export interface GameClock {
  periods: number;
  periodInSeconds: number;
  /** After the first period, the second and so on. */
  breaksInSeconds: readonly number[];
  overtimeInSeconds: number;
}

export function startClock(event: SportEvent, { periodInSeconds }: GameClock) {
  event.phase = 'live';
  event.score.currentPeriod = 1;
  event.score.periods = [{ home: 0, away: 0 }];
  event.score.clockInSeconds = periodInSeconds;
}

/** Lets a second pass, for sports whose clock counts down and which play on until someone leads. */
export function runClock(
  { score }: SportEvent,
  clock: GameClock,
): 'play' | 'pause' | 'period-start' | 'period-end' | 'event-end' {
  if (score.pauseInSeconds > 0) {
    score.pauseInSeconds -= 1;
    if (score.pauseInSeconds > 0) return 'pause';
    delete score.timeout;
    if (!score.isBreak) return 'pause';
    score.isBreak = false;
    score.currentPeriod += 1;
    score.periods.push({ home: 0, away: 0 });
    score.clockInSeconds = score.currentPeriod > clock.periods ? clock.overtimeInSeconds : clock.periodInSeconds;
    return 'period-start';
  }
  score.clockInSeconds = (score.clockInSeconds ?? 0) - 1;
  if (score.clockInSeconds > 0) return 'play';
  if (score.currentPeriod >= clock.periods && score.home !== score.away) return 'event-end';
  score.isBreak = true;
  score.pauseInSeconds = clock.breaksInSeconds[score.currentPeriod - 1] ?? 120;
  return 'period-end';
}

/** The share of the regular play time that is still to come in these periods; overtime adds its own. */
export function shareOfTimeToCome({ score, phase }: SportEvent, clock: GameClock, first: number, last: number): number {
  if (phase === 'finished') return 0;
  const { currentPeriod, clockInSeconds = 0 } = score;
  const laterPeriods = Math.max(Math.min(last, clock.periods) - Math.max(first - 1, currentPeriod), 0);
  const isInCurrent = currentPeriod >= first && currentPeriod <= last;
  const seconds = laterPeriods * clock.periodInSeconds + (isInCurrent ? clockInSeconds : 0);
  return seconds / (clock.periods * clock.periodInSeconds);
}

/** Now and then a side stops the clock; true when it did. */
export function callTimeout({ score }: SportEvent, side: SideName, seconds: number): boolean {
  const left = score.timeoutsLeft;
  if (!left || left[side] === 0) return false;
  left[side] -= 1;
  score.timeout = side;
  score.pauseInSeconds = seconds;
  return true;
}
