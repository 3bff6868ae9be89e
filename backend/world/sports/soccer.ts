/*
 * Plays a soccer match second by second and prices it from the same figures. `playSecond` moves
 * the clock through both halves, added time and the break, draws shots and goals, and writes them
 * into the event. Forecast, joint probabilities and next-goal prices read that state back with
 * `MODEL`, whose `shareToCome` gives the part of the playing time that is left. `start` has to run
 * first, since it opens the period that the first goals are added to.
 */
import {
  alternateSpreads,
  alternateTotals,
  bothScore,
  correctScore,
  moneyLine,
  playersTo,
  playerTotals,
  type Scope,
  sideTotals,
  spread,
  total,
  winDrawWin,
} from '../markets/marketDrafts.ts';
import { COUNTED_SINGLY, countTail, scoringPlays } from '../model/distributions.ts';
import { jointScoreProbability } from '../model/jointScore.ts';
import { forecastScore, type ScoreModel, shareOut } from '../model/scoreForecast.ts';
import type { SportEvent } from '../worldTypes.ts';
import { goalBy, NO_GOAL, nextGoal } from './nextGoal.ts';
import { happen, playerAt, recordPlay } from './plays.ts';
import type { SportRules } from './sportRules.ts';

const HALF_IN_SECONDS = 2700;
const HALF_TIME_IN_SECONDS = 900;
/** Unknown until the fourth official shows it. */
const USUAL_ADDED_IN_SECONDS = 180;
const PLAY_IN_SECONDS = 2 * (HALF_IN_SECONDS + USUAL_ADDED_IN_SECONDS);
const SHOTS_PER_SIDE = 12;
/** Each place's share in a side's shots and goals, in percent. */
const SHARES = [28, 19, 16, 12, 9, 7, 5, 4, 0];

const MODEL: ScoreModel = {
  average: { home: 1.55, away: 1.2 },
  canDraw: true,
  distribution: (expected) => scoringPlays(expected, COUNTED_SINGLY),
  // This is a share of the whole match, whatever periods are asked for: at kick-off both halves
  // give 5760 / 5760 = 1, the first half alone 2880 / 5760 = 0.5.
  shareToCome: (event, _side, first, last) =>
    ([1, 2] as const)
      .filter((half) => half >= first && half <= last)
      .reduce((sum, half) => sum + secondsToCome(event, half), 0) / PLAY_IN_SECONDS,
  statistics: {
    goals: { perEvent: shareOut(1.375, SHARES), followsScore: true, tail: countTail },
    shots: { perEvent: shareOut(SHOTS_PER_SIDE, SHARES), followsScore: false, tail: countTail },
  },
};

function secondsToCome({ score, phase }: SportEvent, half: 1 | 2): number {
  const { currentPeriod, isBreak, clockInSeconds = 0, addedInSeconds } = score;
  if (phase === 'finished' || half < currentPeriod || (half === currentPeriod && isBreak)) return 0;
  const length =
    HALF_IN_SECONDS + (half === currentPeriod ? (addedInSeconds ?? USUAL_ADDED_IN_SECONDS) : USUAL_ADDED_IN_SECONDS);
  // The clock of the second half starts at 2700, so the first half's seconds are added back. At
  // 3600 with the usual added time that leaves 2700 + 2880 - 3600 = 1980 seconds.
  return half > currentPeriod ? length : (half - 1) * HALF_IN_SECONDS + length - clockInSeconds;
}

const HALF: Scope = { type: 'FIRST_HALF_', name: '1st Half ', periods: [1, 1] };
const SCORES = [0, 1, 2, 3].flatMap((home) => [0, 1, 2, 3].map((away) => [home, away] as const));

/**
 * The order of `positions` must match `SHARES`: a place drawn from the shares picks the player,
 * and the 0 at the end keeps the goalkeeper from shooting.
 */
export const soccer: SportRules = {
  eventTypeId: 1,
  isAwayFirst: false,
  positions: ['ST', 'LW', 'RW', 'AM', 'CM', 'CM', 'LB', 'CB', 'GK'],
  average: MODEL.average,
  spread: 0.4,

  start(event) {
    event.phase = 'live';
    event.score.currentPeriod = 1;
    event.score.periods = [{ home: 0, away: 0 }];
    event.score.clockInSeconds = 0;
  },

  playSecond(event, random) {
    const { score } = event;
    if (score.isBreak) {
      score.pauseInSeconds -= 1;
      if (score.pauseInSeconds > 0) return undefined;
      score.isBreak = false;
      score.currentPeriod = 2;
      score.periods.push({ home: 0, away: 0 });
      score.clockInSeconds = HALF_IN_SECONDS;
      // Else the second half would be forecast with the first half's added time until its own is
      // drawn.
      delete score.addedInSeconds;
      return 0;
    }

    const clock = (score.clockInSeconds ?? 0) + 1;
    score.clockInSeconds = clock;
    const added = clock - score.currentPeriod * HALF_IN_SECONDS;
    // Reached once in each half, at 2700 and 5400 seconds. From here on the forecast knows the
    // real length.
    if (added === 0) score.addedInSeconds = 60 * random.whole(1, 5);
    if (added >= 0 && added === score.addedInSeconds) {
      if (score.currentPeriod === 2) {
        // Decides the open market on the next goal: 2 is the place of No Goal, after home and
        // away.
        happen(event, 'goal', NO_GOAL);
        event.phase = 'finished';
        return 0;
      }
      score.isBreak = true;
      score.pauseInSeconds = HALF_TIME_IN_SECONDS;
      return 5;
    }

    // 24 shots in 5760 seconds make one in 240 on average. Each side gets half of them and scores
    // with `expected` / 12, so it averages its expected goals: 12 * 1.55 / 12.
    if (!random.chance((2 * SHOTS_PER_SIDE) / PLAY_IN_SECONDS)) {
      if (random.chance(0.02)) score.possession = random.chance(0.5) ? 'home' : 'away';
      return undefined;
    }
    const side = random.chance(0.5) ? 'home' : 'away';
    const shooter = playerAt(event, side, random.weighted(SHARES));
    score.possession = side;
    if (!random.chance(event.expected[side] / SHOTS_PER_SIDE)) {
      recordPlay(event, side, `${shooter.name}: shot off target`, [[shooter, 'shots', 1]]);
      return 0;
    }
    const credits = [[shooter, 'goals', 1] as const, [shooter, 'shots', 1] as const];
    happen(event, 'goal', goalBy(side));
    recordPlay(event, side, `Goal by ${shooter.name}`, credits, 1);
    return 40;
  },

  forecast: (event) => forecastScore(event, MODEL),
  jointProbability: (event, claims) => jointScoreProbability(event, claims, MODEL),

  upNext(event) {
    // At half-time the share is 0.5, so average sides have 0.775 and 0.6 goals to come: No Goal
    // gets exp(-1.375) = 0.25, home 0.42 and away 0.33. After the end the share is 0 and nothing
    // is offered.
    const share = MODEL.shareToCome(event, 'home', 1, 2);
    return nextGoal(event, { home: event.expected.home * share, away: event.expected.away * share }, true);
  },

  offer: (event, forecast) => [
    winDrawWin(event, 'Match Result'),
    spread(event, forecast, 1),
    total(forecast, 1, 'Total Goals'),
    { ...moneyLine(event, undefined, 'Draw No Bet'), marketType: 'DRAW_NO_BET' },
    bothScore(),
    alternateSpreads(event, forecast, 1),
    alternateTotals(forecast, 1, 'Alternate Total Goals'),
    ...sideTotals(event, forecast, 1, 'Total Goals'),
    winDrawWin(event, '1st Half Result', HALF),
    total(forecast, 1, 'Total Goals', HALF),
    correctScore(event, 'Correct Score', SCORES),
    playersTo(event, 'PLAYER_TO_SCORE', 'Anytime Goalscorer', 'goals', [0, 1, 2, 3, 4, 5, 6, 7]),
    playersTo(event, 'PLAYER_TO_SCORE_2', 'To Score 2+ Goals', 'goals', [0, 1, 2, 3], 2),
    ...playerTotals(event, forecast, 'PLAYER_SHOTS', 'Total Shots', 'shots', [0, 1, 2, 3]),
  ],
};
