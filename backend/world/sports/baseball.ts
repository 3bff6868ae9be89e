/*
 * Plays a baseball game one second at a time and supplies its forecasts, upcoming plate
 * appearances and markets. The `start` method must come first, as it sets up the inning and the
 * at-bat in `event.score` that the rest works on. Each call of `playSecond` either runs down a
 * pause or may throw a pitch; `pitch` changes the at-bat and records a play once a plate
 * appearance ends. After such a play the score and the outs decide whether the game ends, the
 * sides change or the next batter follows. Forecasts read the same score to see how much batting
 * each side has left.
 */
import {
  alternateSpreads,
  alternateTotals,
  moneyLine,
  playersTo,
  playerTotals,
  type Scope,
  sideTotals,
  spread,
  total,
} from '../markets/marketDrafts.ts';
import { countTail, scoringPlays } from '../model/distributions.ts';
import type { Random } from '../model/random.ts';
import { jointScoreProbability } from '../model/jointScore.ts';
import { forecastScore, type ScoreModel } from '../model/scoreForecast.ts';
import type { EventScore, Player, SideName, SportEvent } from '../worldTypes.ts';
import {
  chancesFrom,
  NEW_COUNT,
  nextPlateAppearance,
  PITCH_SHARES,
  PITCHES,
  plateAppearanceOf,
  toOutcome,
} from './plateAppearances.ts';
import { type Credit, happen, otherSide, playerAt, recordPlay } from './plays.ts';
import type { SportRules } from './sportRules.ts';

const INNINGS = 9;
const SECONDS_PER_PITCH = 22;
const CHANGE_OF_SIDES_IN_SECONDS = 120;
const PITCHER = 0;
const BATTERS = 9;

/**
 * The lists in `perEvent` follow the order of `positions`: place 0 is the pitcher, who has no hits
 * or home runs but all the strikeouts, and places 1 to 9 are the batters. A new position order
 * needs new lists.
 */
const MODEL: ScoreModel = {
  average: { home: 4.6, away: 4.4 },
  canDraw: false,
  // Weights for plays worth one to four runs. They add up to 1 and average 1.58 runs a play.
  distribution: (expected) =>
    scoringPlays(expected, [
      [1, 0.62],
      [2, 0.23],
      [3, 0.1],
      [4, 0.05],
    ]),
  shareToCome: (event, side, first, last) => inningsToCome(event, side, first, last) / INNINGS,
  statistics: {
    hits: {
      perEvent: [0, 1.25, 1.25, 1.22, 1.19, 1.17, 1.11, 1.1, 1.08, 1.04],
      followsScore: true,
      tail: countTail,
    },
    homeRuns: {
      perEvent: [0, 0.17, 0.17, 0.17, 0.16, 0.16, 0.16, 0.15, 0.14, 0.14],
      followsScore: true,
      tail: countTail,
    },
    strikeouts: { perEvent: [8.2, 0, 0, 0, 0, 0, 0, 0, 0, 0], followsScore: false, tail: countTail },
  },
};

/** Innings in which the side still bats; while it does, outs take from the inning and runners on base add to it. */
function inningsToCome({ score, phase }: SportEvent, side: SideName, first: number, last: number): number {
  if (phase === 'finished') return 0;
  const { currentPeriod, isBreak, atBat, possession } = score;
  // Counts whole innings after the current one, within the range and the regular nine. For innings
  // 1 to 5 during the 3rd, min(5, 9) - max(0, 3) leaves 2.
  const later = Math.max(Math.min(last, INNINGS) - Math.max(first - 1, currentPeriod), 0);
  // During a break `currentPeriod` is still the inning just played, so nothing of it may be added.
  if (!atBat || isBreak || currentPeriod < first || currentPeriod > last) return later;
  // With one out and two runners on, 2/3 * (1 + 1.4) makes 1.6 innings, so a good chance can count
  // for more than a whole one. With three outs the term is 0.
  if (possession === side) return later + ((3 - atBat.outs) / 3) * (1 + 0.7 * atBat.bases.length);
  // The home side bats second: while the visitors bat it has its whole half ahead, but once it
  // bats itself the visitors are done with this inning.
  return later + (side === 'home' ? 1 : 0);
}

type AtBat = NonNullable<EventScore['atBat']>;

/** How often a ball in play is a hit, so that a side makes about the runs it is expected to. */
function hitChance(event: SportEvent, side: SideName): number {
  // The square root dampens the effect of strength: 4.5 expected runs give 0.355, and twice as
  // many give about 0.5 rather than 0.71.
  return 0.355 * Math.sqrt(event.expected[side] / 4.5);
}

/**
 * Finds the place in the batting order from the number of plays the side has made, so every
 * finished plate appearance must leave exactly one play. After 10 plays, 1 + 10 % 9 gives place 2;
 * the pitcher at place 0 is never reached.
 */
function nextBatter(event: SportEvent, side: SideName): number {
  const faced = event.plays.filter((play) => play.side === side).length;
  return playerAt(event, side, 1 + (faced % BATTERS)).playerId;
}

const BATTERS_UP = 3;

/** Who bats, and who after them. Between two halves of an inning those who begin the next one. */
export function battersUp(event: SportEvent): { side: SideName; batters: Player[]; isAtBat: boolean } | undefined {
  const { atBat, possession } = event.score;
  if (!atBat || !possession || event.phase !== 'live') return undefined;
  // The third out stays in `atBat` during the pause, which is how the change of sides shows here.
  const isAtBat = atBat.outs < 3;
  const side = isAtBat ? possession : otherSide(possession);
  const first = isAtBat ? atBat.batterId : nextBatter(event, side);
  const [, ...order] = event[side].players;
  const place = order.findIndex(({ playerId }) => playerId === first);
  // The order is appended to its own tail so that it wraps around: from the last batter, the first
  // two follow.
  return { side, batters: [...order.slice(place), ...order].slice(0, BATTERS_UP), isAtBat };
}

/**
 * Replaces the whole at-bat, which resets count, outs and bases together. The batter comes from
 * the side's earlier plays, so the order carries on from its previous half.
 */
function startHalf(event: SportEvent, half: AtBat['half']) {
  const side = half === 'top' ? 'away' : 'home';
  event.score.possession = side;
  event.score.atBat = {
    half,
    balls: 0,
    strikes: 0,
    outs: 0,
    bases: [],
    batterId: nextBatter(event, side),
    pitcherId: playerAt(event, otherSide(side), PITCHER).playerId,
    pitches: [],
  };
}

/** Moves the runners and the batter on; returns how many came home. */
function advance(atBat: AtBat, bases: number): number {
  // The batter is moved like a runner from home plate. With runners on first and third, a double
  // gives 3, 5 and 2: two stay on base and one run scores. A home run puts the batter on 4, so he
  // counts too.
  const moved = [...atBat.bases.map((base) => base + bases), bases];
  atBat.bases = moved.filter((base) => base <= 3);
  return moved.length - atBat.bases.length;
}

/**
 * Filling the lowest free base has the same result as pushing on only the forced runners. A runner
 * on first leads to first and second; one on second stays there. With all bases taken they stay
 * full and one run comes in.
 */
function walk(atBat: AtBat): number {
  const free = [1, 2, 3].find((base) => !atBat.bases.includes(base));
  if (!free) return 1;
  atBat.bases.push(free);
  return 0;
}

const HITS = [
  { name: 'single', bases: 1 },
  { name: 'double', bases: 2 },
  { name: 'triple', bases: 3 },
  { name: 'home run', bases: 4 },
] as const;
/**
 * Matches `HITS` by index, so both lists must change together.
 */
const HIT_SHARES = [0.64, 0.2, 0.02, 0.14];

/** Returns whether the pitch mattered: most only change the count. */
function pitch(event: SportEvent, random: Random): boolean {
  const { atBat, possession: side = 'away' } = event.score;
  if (!atBat) return false;
  const batter = event[side].players.find((player) => player.playerId === atBat.batterId) ?? playerAt(event, side, 1);
  const pitcher = playerAt(event, otherSide(side), PITCHER);

  // Without runs no credits are added at all, rather than credits of 0.
  const countRuns = (runs: number): Credit[] =>
    runs > 0
      ? [
          [batter, 'runsBattedIn', runs],
          [pitcher, 'runsAllowed', runs],
        ]
      : [];

  // Taken from the batter now, because `batterId` moves on at the end of this method.
  const turn = plateAppearanceOf(batter.playerId);
  const outcome = PITCHES[random.weighted(PITCH_SHARES)] ?? 'ball';
  atBat.pitches.push(outcome);
  if (outcome === 'ball') {
    atBat.balls += 1;
    if (atBat.balls < 4) return false;
    const runs = walk(atBat);
    happen(event, turn, toOutcome('Walk'));
    recordPlay(
      event,
      side,
      `${batter.name} walks`,
      [[batter, 'walks', 1], [pitcher, 'walksAllowed', 1], ...countRuns(runs)],
      runs,
    );
  } else if (outcome !== 'inPlay') {
    // Outcomes other than a plain strike can't bring the third one: at two strikes the count stays
    // as it is and the plate appearance goes on.
    if (outcome === 'strike' || atBat.strikes < 2) atBat.strikes += 1;
    if (atBat.strikes < 3) return false;
    atBat.outs += 1;
    happen(event, turn, toOutcome('Strikeout'));
    recordPlay(event, side, `${batter.name} strikes out`, [
      [batter, 'atBats', 1],
      [batter, 'timesStruckOut', 1],
      [pitcher, 'strikeouts', 1],
      [pitcher, 'outsPitched', 1],
    ]);
  } else if (random.chance(hitChance(event, side))) {
    const hit = HITS[random.weighted(HIT_SHARES)] ?? HITS[0];
    // Must run before the credits are made, as it both moves the runners and tells how many runs
    // to credit.
    const runs = advance(atBat, hit.bases);
    happen(event, turn, toOutcome('Hit'));
    const credits: Credit[] = [
      [batter, 'hits', 1],
      [batter, 'atBats', 1],
      [pitcher, 'hitsAllowed', 1],
      ...countRuns(runs),
    ];
    if (hit.bases === 4) credits.push([batter, 'homeRuns', 1]);
    recordPlay(event, side, `${batter.name}: ${hit.name}`, credits, runs);
  } else {
    atBat.outs += 1;
    happen(event, turn, toOutcome('Out In Play'));
    recordPlay(event, side, `${batter.name} is out`, [
      [batter, 'atBats', 1],
      [pitcher, 'outsPitched', 1],
    ]);
  }
  // Only a finished plate appearance gets here; the earlier returns keep the count. The next
  // batter has to be looked up after `recordPlay`, since the lookup counts the plays.
  atBat.balls = atBat.strikes = 0;
  atBat.pitches = [];
  atBat.batterId = nextBatter(event, side);
  return true;
}

/** The home side doesn't bat, or stops batting, once it leads in the last inning. */
function isOver({ score }: SportEvent): boolean {
  if (score.currentPeriod < INNINGS || !score.atBat) return false;
  // After the top half only a home lead ends the game. In the bottom half a home lead ends it at
  // once, while a visitors' lead needs the third out. A tie goes on to another inning.
  const isHalfOver = score.atBat.outs === 3;
  if (score.atBat.half === 'top') return isHalfOver && score.home > score.away;
  return score.home > score.away || (isHalfOver && score.home !== score.away);
}

const FIRST_FIVE: Scope = { type: 'FIRST_5_INNINGS_', name: 'First 5 Innings ', periods: [1, 5] };
const FIRST_INNING: Scope = { type: 'FIRST_INNING_', name: '1st Inning ', periods: [1, 1] };

export const baseball: SportRules = {
  eventTypeId: 7511,
  isAwayFirst: true,
  positions: ['P', 'CF', 'SS', 'RF', '1B', '3B', 'LF', 'DH', '2B', 'C'],
  average: MODEL.average,
  spread: 0.2,

  start(event) {
    event.phase = 'live';
    event.score.currentPeriod = 1;
    event.score.periods = [{ home: 0, away: 0 }];
    startHalf(event, 'top');
  },

  playSecond(event, random) {
    const { score } = event;
    // The new half begins in the second in which the pause reaches 0. After a break the inning
    // number and its entry in `periods` grow together; otherwise three outs mean that the bottom
    // half is due.
    if (score.pauseInSeconds > 0) {
      score.pauseInSeconds -= 1;
      if (score.pauseInSeconds > 0 || !score.atBat) return undefined;
      if (score.isBreak) {
        score.isBreak = false;
        score.currentPeriod += 1;
        score.periods.push({ home: 0, away: 0 });
        startHalf(event, 'top');
      } else if (score.atBat.outs === 3) {
        startHalf(event, 'bottom');
      }
      return 0;
    }

    // No pitch is thrown unless the chance comes up, on average once in 22 seconds of play.
    // Pitches that only change the count end the second here.
    if (!random.chance(1 / SECONDS_PER_PITCH) || !pitch(event, random)) return undefined;
    // Checked before the change of sides, so that a finished game doesn't go into another pause.
    if (isOver(event)) {
      event.phase = 'finished';
      return 0;
    }
    if (score.atBat?.outs === 3) {
      // Empties the bases but leaves the outs at 3, because the countdown above needs them to
      // start the bottom half.
      score.atBat.bases = [];
      score.pauseInSeconds = CHANGE_OF_SIDES_IN_SECONDS;
      score.isBreak = score.atBat.half === 'bottom';
      return 5;
    }
    return event.plays.at(-1)?.points ? 15 : 0;
  },

  forecast: (event) => forecastScore(event, MODEL),
  jointProbability: (event, claims) => jointScoreProbability(event, claims, MODEL),

  upNext(event) {
    const { side, batters, isAtBat } = battersUp(event) ?? { side: 'home' as const, batters: [], isAtBat: false };
    const chance = hitChance(event, side);
    const atFirst = chancesFrom(NEW_COUNT, chance);
    // Only the batter now at the plate has a count to start from; those after him, and all of them
    // between halves, begin with a new one.
    const now = isAtBat && event.score.atBat ? chancesFrom(event.score.atBat, chance) : atFirst;
    return batters.map((batter, index) => nextPlateAppearance(batter, index === 0 ? now : atFirst));
  },

  // The player markets pick places from `positions`: batters from 1 up for hits and home runs, the
  // pitcher at 0 for strikeouts.
  offer: (event, forecast) => [
    moneyLine(event),
    spread(event, forecast, 1, undefined, 'Run Line'),
    total(forecast, 1, 'Total Runs'),
    alternateSpreads(event, forecast, 1, undefined, 'Alternate Run Line'),
    alternateTotals(forecast, 1, 'Alternate Total Runs'),
    ...sideTotals(event, forecast, 1, 'Total Runs'),
    moneyLine(event, FIRST_FIVE),
    spread(event, forecast, 1, FIRST_FIVE, 'First 5 Innings Run Line'),
    total(forecast, 1, 'Total Runs', FIRST_FIVE),
    total(forecast, 1, 'Total Runs', FIRST_INNING),
    playersTo(event, 'PLAYER_TO_HIT_A_HOME_RUN', 'To Hit A Home Run', 'homeRuns', [1, 2, 3, 4, 5, 6, 7, 8, 9]),
    playersTo(event, 'PLAYER_TO_RECORD_A_HIT', 'To Record A Hit', 'hits', [1, 2, 3, 4, 5, 6, 7, 8, 9]),
    ...playerTotals(event, forecast, 'PITCHER_STRIKEOUTS', 'Total Strikeouts', 'strikeouts', [0]),
    ...playerTotals(event, forecast, 'PLAYER_HITS', 'Total Hits', 'hits', [1, 2, 3, 4, 5]),
  ],
};
