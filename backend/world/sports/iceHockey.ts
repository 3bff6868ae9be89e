/*
 * Plays an ice hockey game second by second and provides its forecasts, next-goal chances and
 * markets. The shared game clock decides what a second is; in play a shot may come, which ends as
 * a save or a goal. Shots are equally frequent for both sides, so a side's strength shows only in
 * how many of them go in. A goal in overtime finishes the game at once, whereas regular time has
 * to run out with one side ahead.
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
  winDrawWin,
} from '../markets/marketDrafts.ts';
import { COUNTED_SINGLY, countTail, scoringPlays } from '../model/distributions.ts';
import { jointScoreProbability } from '../model/jointScore.ts';
import { forecastScore, type ScoreModel, shareOut } from '../model/scoreForecast.ts';
import { type GameClock, runClock, shareOfTimeToCome, startClock } from './gameClock.ts';
import { goalBy, NO_GOAL, nextGoal } from './nextGoal.ts';
import { type Credit, happen, otherSide, playerAt, recordPlay } from './plays.ts';
import type { SportRules } from './sportRules.ts';

/**
 * The third break is the one before overtime; any later one takes the 120 seconds that `runClock`
 * falls back to.
 */
const CLOCK: GameClock = {
  periods: 3,
  periodInSeconds: 1200,
  breaksInSeconds: [1020, 1020, 120],
  overtimeInSeconds: 300,
};
const PLAY_IN_SECONDS = CLOCK.periods * CLOCK.periodInSeconds;
const SHOTS_PER_SIDE = 30;
/** Each place's share in a side's shots and goals, in percent. */
const SHARES = [20, 17, 14, 12, 11, 10, 9, 7, 0];

/**
 * The last place in `positions`. Its share of 0 in `SHARES` keeps the goalie from being credited
 * with shots or goals, so the two must stay in step.
 */
const GOALIE = 8;

/**
 * The 3.05 goals shared out among the players are the mean of the home and away averages.
 */
const MODEL: ScoreModel = {
  average: { home: 3.2, away: 2.9 },
  canDraw: false,
  distribution: (expected) => scoringPlays(expected, COUNTED_SINGLY),
  shareToCome: (event, _side, first, last) => shareOfTimeToCome(event, CLOCK, first, last),
  statistics: {
    goals: { perEvent: shareOut(3.05, SHARES), followsScore: true, tail: countTail },
    shots: { perEvent: shareOut(SHOTS_PER_SIDE, SHARES), followsScore: false, tail: countTail },
  },
};

const PERIOD: Scope = { type: 'FIRST_PERIOD_', name: '1st Period ', periods: [1, 1] };

export const iceHockey: SportRules = {
  eventTypeId: 7524,
  isAwayFirst: true,
  positions: ['C', 'LW', 'RW', 'C', 'LW', 'RW', 'D', 'D', 'G'],
  average: MODEL.average,
  spread: 0.25,

  start(event) {
    startClock(event, CLOCK);
  },

  playSecond(event, random) {
    const { score } = event;
    switch (runClock(event, CLOCK)) {
      case 'pause':
        return undefined;
      case 'period-start':
        return 0;
      case 'period-end':
        return 5;
      case 'event-end':
        // Reached only when regular time ends with a leader, so the goal still awaited won't come.
        // An overtime winner doesn't pass here, having been reported as a goal already.
        happen(event, 'goal', NO_GOAL);
        event.phase = 'finished';
        return 0;
      case 'play': {
        // Both sides together make 60 shots in 3600 seconds, so a shot comes about once a minute
        // of play.
        if (!random.chance((2 * SHOTS_PER_SIDE) / PLAY_IN_SECONDS)) return undefined;
        const side = random.chance(0.5) ? 'home' : 'away';
        const shooter = playerAt(event, side, random.weighted(SHARES));
        score.possession = side;
        const goalie = playerAt(event, otherSide(side), GOALIE);
        // With 3.2 goals expected from 30 shots, about 10.7% go in; all others are saves.
        if (!random.chance(event.expected[side] / SHOTS_PER_SIDE)) {
          recordPlay(event, side, `${shooter.name}: shot saved`, [
            [shooter, 'shots', 1],
            [goalie, 'saves', 1],
          ]);
          // Half of the saves stop play for 25 seconds; after the rest the clock runs on.
          if (random.chance(0.5)) score.pauseInSeconds = 25;
          return 0;
        }
        const credits: Credit[] = [
          [shooter, 'goals', 1],
          [shooter, 'shots', 1],
          [goalie, 'goalsAllowed', 1],
        ];
        happen(event, 'goal', goalBy(side));
        recordPlay(event, side, `Goal by ${shooter.name}`, credits, 1);
        score.pauseInSeconds = 60;
        // Any period after the third is overtime, where the first goal decides.
        if (score.currentPeriod > CLOCK.periods) event.phase = 'finished';
        return 30;
      }
    }
  },

  forecast: (event) => forecastScore(event, MODEL),
  jointProbability: (event, claims) => jointScoreProbability(event, claims, MODEL),

  upNext(event) {
    const { expected, score } = event;
    // In overtime, which lasts until somebody scores, the regular time to come is over.
    const share = shareOfTimeToCome(event, CLOCK, 1, Infinity) || 1;
    // Scales the goals expected over the whole game: with half the regular time left, 3.2 become
    // 1.6.
    const toCome = { home: expected.home * share, away: expected.away * share };
    // The last argument tells whether the game can end without another goal. When level it can't,
    // because play goes on until somebody leads.
    return nextGoal(event, toCome, score.home !== score.away);
  },

  // The first period has a result with a draw, since a single period can end level although the
  // game can't. The goalie's place is left out of the player markets.
  offer: (event, forecast) => [
    moneyLine(event),
    spread(event, forecast, 1),
    total(forecast, 1, 'Total Goals'),
    alternateSpreads(event, forecast, 1),
    alternateTotals(forecast, 1, 'Alternate Total Goals'),
    ...sideTotals(event, forecast, 1, 'Total Goals'),
    winDrawWin(event, '1st Period Result', PERIOD),
    moneyLine(event, PERIOD),
    total(forecast, 1, 'Total Goals', PERIOD),
    playersTo(event, 'PLAYER_TO_SCORE', 'Anytime Goalscorer', 'goals', [0, 1, 2, 3, 4, 5, 6, 7]),
    playersTo(event, 'PLAYER_TO_SCORE_2', 'To Score 2+ Goals', 'goals', [0, 1, 2, 3], 2),
    ...playerTotals(event, forecast, 'PLAYER_SHOTS', 'Total Shots', 'shots', [0, 1, 2, 3, 4]),
  ],
};
