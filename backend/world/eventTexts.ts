/*
 * Puts the state of an event into the short texts that stand beside it. Nothing is stored or
 * changed: each text is worked out from the event's score, and a part of the score that is there
 * or absent decides which wording applies.
 */
import { iceHockey } from './sports/iceHockey.ts';
import { soccer } from './sports/soccer.ts';
import type { SportEvent } from './worldTypes.ts';

export const ordinal = (number: number) => `${number}${['st', 'nd', 'rd'][number - 1] ?? 'th'}`;

export const minutesAndSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** Where a live event stands: "Q3 7:04", "Half time", "67'", "Top 5th", "Set 2". */
export function clockText({ eventTypeId, phase, score }: SportEvent): string {
  // An upcoming event has no clock text, only an empty string.
  if (phase !== 'live') return phase === 'finished' ? 'Final' : '';
  const { currentPeriod, clockInSeconds = 0, isBreak, atBat, points } = score;
  if (points) return `Set ${currentPeriod}`;
  if (atBat) {
    // Three outs in the top half read "Mid"; a break counts only after the bottom half.
    const half = atBat.half === 'top' ? (atBat.outs === 3 ? 'Mid' : 'Top') : isBreak ? 'End of' : 'Bot';
    return `${half} ${ordinal(currentPeriod)}`;
  }
  if (eventTypeId === soccer.eventTypeId) return isBreak ? 'Half time' : `${Math.floor(clockInSeconds / 60)}'`;

  const isHockey = eventTypeId === iceHockey.eventTypeId;
  const regular = isHockey ? 3 : 4;
  // Period 4 is "OT" in hockey but "Q4" elsewhere.
  const period = currentPeriod > regular ? 'OT' : `${isHockey ? 'P' : 'Q'}${currentPeriod}`;
  if (isBreak) return !isHockey && currentPeriod === 2 ? 'Half time' : `End of ${period}`;
  return `${period} ${minutesAndSeconds(clockInSeconds)}`;
}

/** American football: "3rd & 7 at PAL 32". */
export function driveText({ score, home, away }: SportEvent): string {
  const { drive, possession } = score;
  if (!drive || !possession) return '';
  const [attacking, defending] = possession === 'home' ? [home, away] : [away, home];
  // With 68 yards to goal the ball is on the attackers' own 32; at exactly 50 the defenders' side
  // is named.
  const isInOwnHalf = drive.yardsToGoal > 50;
  const yards = isInOwnHalf ? 100 - drive.yardsToGoal : drive.yardsToGoal;
  const toGo = drive.yardsToGo === drive.yardsToGoal ? 'Goal' : drive.yardsToGo;
  return `${ordinal(drive.down)} & ${toGo} at ${(isInOwnHalf ? attacking : defending).abbreviation} ${yards}`;
}
