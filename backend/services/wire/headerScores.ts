/*
 * Turns an event's score into the object that a page header shows. toHeaderScore asks hasScore
 * first, then prepares the fields that sports share and picks the final form by event type.
 * American football and basketball extend the common score, baseball gets a sportDetails object
 * instead, and other sports get the common part alone.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import { clockText, driveText } from '../../world/eventTexts.ts';
import type { EventScore, SideName, SportEvent } from '../../world/worldTypes.ts';
import { hasScore, isInRedZone } from './scores.ts';

const timeouts = { [EventTypeId.AMERICAN_FOOTBALL]: 3, [EventTypeId.BASKETBALL]: 7 } as const;
const foulsUntilBonus = 5;

/**
 * Periods are keyed from 1 rather than 0: the first entry of the array ends up under 1, the second
 * under 2.
 */
function periodsOf({ periods }: EventScore) {
  return Object.fromEntries(periods.map((period, index) => [index + 1, period]));
}

/**
 * A side's bonus comes from the fouls of its opponent: at 4 there is none yet, from 5 on it is
 * "normal".
 */
function toBonus(fouls: Record<SideName, number>, opponent: SideName) {
  return fouls[opponent] >= foulsUntilBonus ? 'normal' : 'no_bonus';
}

/** The score as the header of an event's page reads it: each of the three sports with a scoreboard in its own form. */
export function toHeaderScore(event: SportEvent): object {
  const { eventTypeId, score } = event;
  if (!hasScore(event)) return {};
  const { home, away, possession, timeout, timeoutsLeft, fouls, atBat } = score;
  const common = { home, away, possession, clock: clockText(event), periods: periodsOf(score) };
  const breaks = {
    timeoutsRemaining: timeoutsLeft,
    break: timeout && { type: 'timeout', team: timeout, text: 'Timeout' },
  };
  switch (eventTypeId) {
    case EventTypeId.AMERICAN_FOOTBALL: {
      const field = { isRedZone: isInRedZone(score), location: driveText(event) };
      return { score: { ...common, ...breaks, ...field, timeoutsTotal: timeouts[eventTypeId] } };
    }
    case EventTypeId.BASKETBALL: {
      // Each side is paired with the other one's fouls. Without a foul count, bonus stays
      // undefined too.
      const bonus = fouls && { home: toBonus(fouls, 'away'), away: toBonus(fouls, 'home') };
      return { score: { ...common, ...breaks, fouls, bonus, timeoutsTotal: timeouts[eventTypeId] } };
    }
    case EventTypeId.BASEBALL:
      // Between at-bats, when atBat is missing, the count, outs, bases and half are undefined,
      // while runs and innings are still told.
      return {
        sportDetails: {
          home: { runs: home },
          away: { runs: away },
          balls: atBat?.balls,
          strikes: atBat?.strikes,
          outs: atBat?.outs,
          bases: atBat?.bases,
          inningHalf: atBat?.half.toUpperCase(),
          currentInning: score.currentPeriod,
          periods: periodsOf(score),
        },
      };
    default:
      return { score: common };
  }
}
