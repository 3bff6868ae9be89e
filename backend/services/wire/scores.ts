/*
 * Turns an event's score into the details object of its sport. toScoreDetails stops early when
 * hasScore finds nothing to tell, then passes the event to the builder for its sport and puts the
 * result under that sport's key. The builders keep no state and rely on this guard, because the
 * status helpers take any phase but "finished" for a game in play.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import { driveText } from '../../world/eventTexts.ts';
import type { EventScore, SideName, SportEvent } from '../../world/worldTypes.ts';

/**
 * An unknown time stays undefined, so it cannot be mistaken for a clock that has run down to 0.
 */
const inMs = (seconds: number | undefined) => (seconds === undefined ? undefined : seconds * 1000);
const bySide = <Value>(create: (side: SideName) => Value) => ({ home: create('home'), away: create('away') });

/** Within the opponents' last 20 yards. */
export const isInRedZone = ({ drive }: EventScore) => drive !== undefined && drive.yardsToGoal <= 20;

/** Of a cancelled event there is nothing to tell. */
export const hasScore = ({ phase, isCancelled }: SportEvent) => phase !== 'upcoming' && !isCancelled;

function statusOf({ phase }: SportEvent): string {
  return phase === 'finished' ? 'FINISHED' : 'IN_PROGRESS';
}

/**
 * Shared by the sports with a running clock and points per period: American football, basketball
 * and ice hockey.
 */
function timedDetails(event: SportEvent) {
  const { score } = event;
  return {
    ...bySide((side) => ({ score: score[side], pointsPerPeriod: score.periods.map((period) => period[side]) })),
    currentPeriod: score.currentPeriod,
    periodRemainingTimeMilliseconds: inMs(score.clockInSeconds),
    status: statusOf(event),
  };
}

const COLLEGE_BASKETBALL = 12202;

/** The first overtime of a college game is its third half: "H3". */
function basketballPeriod({ competitionId, score: { currentPeriod, isBreak } }: SportEvent): string {
  // Only the break after the second period is half-time; during other breaks the label of the
  // period stays.
  if (isBreak && currentPeriod === 2) return 'HT';
  // With the college id, period 5 gives "H3" and period 6 "H4". In other competitions period 5
  // reads "Q5".
  return competitionId === COLLEGE_BASKETBALL && currentPeriod > 4 ? `H${currentPeriod - 2}` : `Q${currentPeriod}`;
}

function soccerStatus({ phase, score }: SportEvent): string {
  // Asked first, so that a finished game is never reported as a break.
  if (phase === 'finished') return 'FINISHED';
  if (score.isBreak) return 'HALF_TIME';
  // Every period after the first counts as the second half.
  return score.currentPeriod === 1 ? 'FIRST_HALF' : 'SECOND_HALF';
}

function soccerDetails(event: SportEvent) {
  const { score } = event;
  // A half lasts 2700 seconds and the clock runs on through the game, so the halves end at 2700
  // and 5400. At 2820 seconds in the first half, regular time stops at 2700000 ms and added time
  // is 120000 ms.
  const halfEnd = score.currentPeriod * 2700;
  const clock = score.clockInSeconds ?? 0;
  return {
    ...bySide((side) => ({ score: score[side] })),
    regularTimeMilliseconds: inMs(Math.min(clock, halfEnd)),
    addedTimeMilliseconds: inMs(Math.max(clock - halfEnd, 0)),
    status: soccerStatus(event),
  };
}

function baseballDetails(event: SportEvent) {
  const { score } = event;
  const { atBat } = score;
  // The away side bats in the top half of an inning and the home side in the bottom half, so the
  // two comparisons agree just for the side at bat.
  const isBatting = (side: SideName) => (atBat?.half === 'top') === (side === 'away');
  // A player is looked up in the given side only: the batter in the side at bat, the pitcher in
  // the other. If none is found, the field is undefined.
  function describe(side: SideName, playerId: number | undefined) {
    const player = event[side].players.find((candidate) => candidate.playerId === playerId);
    return player && { name: player.name };
  }
  // Bases are listed by number from 1: with [1, 3], first and third are loaded and second is not.
  return {
    ...bySide((side) => ({
      runs: score[side],
      runsPerInning: score.periods.map((inning) => inning[side]),
      batter: isBatting(side) ? describe(side, atBat?.batterId) : undefined,
      pitcher: isBatting(side) ? undefined : describe(side, atBat?.pitcherId),
    })),
    currentInning: score.currentPeriod,
    inningHalf: atBat?.half.toUpperCase(),
    balls: atBat?.balls,
    strikes: atBat?.strikes,
    outs: atBat?.outs,
    bases: Object.fromEntries(
      ['first', 'second', 'third'].map((base, index) => [base, { loaded: atBat?.bases.includes(index + 1) ?? false }]),
    ),
    status: statusOf(event),
  };
}

/**
 * Indexed by the points a side has won in the game, 0 to 3.
 */
const tennisPoints = ['0', '15', '30', '40'];

/** "40", and "A" for the advantage. In a tie-break points are counted singly. */
function tennisPoint({ points, periods }: EventScore, side: SideName): string {
  if (!points) return '0';
  const own = points[side];
  const others = points[side === 'home' ? 'away' : 'home'];
  const games = periods.at(-1);
  // The last entry holds the games of the current set, and 6–6 there means a tie-break.
  if (games?.home === 6 && games.away === 6) return String(own);
  // Once a side has more than three points, only the lead counts: 4–3 reads "A" and "40", 4–4
  // reads "40" for both.
  if (own > 3 || others > 3) return own > others ? 'A' : '40';
  return tennisPoints[own] ?? '40';
}

function tennisDetails(event: SportEvent) {
  const { score } = event;
  return {
    ...bySide((side) => ({
      points: tennisPoint(score, side),
      gamesPerSet: score.periods.map((set) => set[side]),
      sets: score[side],
    })),
    serving: score.possession,
    currentSet: score.currentPeriod,
    totalSets: 3,
    status: event.phase === 'finished' ? 'FINISHED' : '',
  };
}

/** The score under the key of its sport; nothing before the start. */
export function toScoreDetails(event: SportEvent): object {
  const { eventTypeId, score } = event;
  if (!hasScore(event)) return {};
  switch (eventTypeId) {
    case EventTypeId.AMERICAN_FOOTBALL: {
      const { possession } = score;
      const drive = { possession, isInRedzone: isInRedZone(score), situation: driveText(event) };
      return { americanFootballDetails: { ...timedDetails(event), ...drive } };
    }
    case EventTypeId.BASKETBALL: {
      return { basketballDetails: { ...timedDetails(event), period: basketballPeriod(event) } };
    }
    case EventTypeId.ICE_HOCKEY:
      return { iceHockeyDetails: timedDetails(event) };
    case EventTypeId.BASEBALL:
      return { baseballDetails: baseballDetails(event) };
    // FOOTBALL is soccer here; the American game has an id and a key of its own.
    case EventTypeId.FOOTBALL:
      return { footballDetails: soccerDetails(event) };
    case EventTypeId.TENNIS:
      return { tennisDetails: tennisDetails(event) };
    // A sport without a builder gives an empty object, just like an event that has no score.
    default:
      return {};
  }
}
