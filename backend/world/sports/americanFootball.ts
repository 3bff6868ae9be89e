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
import { bellTail, countTail, scoringPlays } from '../model/distributions.ts';
import type { Random } from '../model/random.ts';
import { jointScoreProbability } from '../model/jointScore.ts';
import { forecastScore, type ScoreModel, shareOut } from '../model/scoreForecast.ts';
import type { SideName, SportEvent } from '../worldTypes.ts';
import {
  afterGain,
  driveUpNext,
  FIELD_GOAL_RANGE,
  INCOMPLETE_SHARE,
  PASS_SHARE,
  toOutcome,
  TURNOVER_SHARE,
  yardsGained,
} from './drives.ts';
import { callTimeout, type GameClock, runClock, shareOfTimeToCome, startClock } from './gameClock.ts';
import { type Credit, happen, otherSide, playerAt, recordPlay } from './plays.ts';
import type { SportRules } from './sportRules.ts';

const CLOCK: GameClock = {
  periods: 4,
  periodInSeconds: 900,
  breaksInSeconds: [120, 780, 120, 180],
  overtimeInSeconds: 600,
};
const SECONDS_PER_PLAY = 27;
const QUARTERBACK = 0;
const KICKER = 7;
/** How often a play goes to each place in the list of players, in percent. */
const RUNS = [6, 60, 0, 0, 0, 34, 0, 0];
const CATCHES = [0, 12, 30, 22, 18, 4, 14, 0];

const yards = (expected: number) => bellTail(expected, expected * 16);

const MODEL: ScoreModel = {
  average: { home: 23.5, away: 21.5 },
  canDraw: false,
  distribution: (expected) =>
    scoringPlays(expected, [
      [3, 0.4],
      [7, 0.6],
    ]),
  shareToCome: (event, _side, first, last) => shareOfTimeToCome(event, CLOCK, first, last),
  statistics: {
    touchdowns: {
      perEvent: [0.05, 0.68, 0.51, 0.36, 0.3, 0.32, 0.21, 0],
      followsScore: true,
      tail: countTail,
    },
    passingYards: { perEvent: [249, 0, 0, 0, 0, 0, 0, 0], followsScore: true, tail: yards },
    rushingYards: { perEvent: shareOut(133, RUNS), followsScore: true, tail: yards },
    receivingYards: { perEvent: shareOut(249, CATCHES), followsScore: true, tail: yards },
    receptions: { perEvent: shareOut(22, CATCHES), followsScore: false, tail: countTail },
  },
};

/** Yards gained for each yard of an average attack, so that a side makes about the points it is expected to. */
function attackStrength(event: SportEvent, side: SideName): number {
  return Math.max(1.15 + (event.expected[side] - 22.5) / 30, 0.5);
}

function playDown(event: SportEvent, random: Random): number | undefined {
  const { score } = event;
  const side = score.possession ?? 'home';
  const drive = score.drive ?? { down: 1, yardsToGo: 10, yardsToGoal: 75 };
  if (drive.down === 4) return kick(event, side, drive.yardsToGoal, random);

  const isPass = random.chance(PASS_SHARE);
  happen(event, 'play', isPass ? 0 : 1);
  if (isPass && random.chance(INCOMPLETE_SHARE)) {
    const passer = playerAt(event, side, QUARTERBACK);
    recordPlay(event, side, `${passer.name}: incomplete pass`, [[passer, 'passAttempts', 1]]);
    return nextDown(event, side, 0);
  }
  const strength = attackStrength(event, side);
  const carrier = playerAt(event, side, random.weighted(isPass ? CATCHES : RUNS));
  const gain = Math.min(yardsGained(isPass ? 'pass' : 'run', strength, random.next()), drive.yardsToGoal);
  const isTouchdown = gain === drive.yardsToGoal;
  const passer = playerAt(event, side, QUARTERBACK);
  const credits: Credit[] = isPass
    ? [
        [passer, 'passingYards', gain],
        [passer, 'passAttempts', 1],
        [passer, 'completions', 1],
        [carrier, 'receivingYards', gain],
        [carrier, 'receptions', 1],
      ]
    : [
        [carrier, 'rushingYards', gain],
        [carrier, 'carries', 1],
      ];
  if (isTouchdown) {
    credits.push([carrier, 'touchdowns', 1], [carrier, isPass ? 'receivingTouchdowns' : 'rushingTouchdowns', 1]);
    if (isPass) credits.push([passer, 'passingTouchdowns', 1]);
  }
  const isTurnover = !isTouchdown && random.chance(TURNOVER_SHARE);
  const result = isTouchdown ? ', touchdown' : isTurnover ? ', fumble lost' : '';
  const what = `${carrier.name}: ${gain}-yard ${isPass ? 'catch' : 'run'}${result}`;
  recordPlay(event, side, what, credits, isTouchdown ? 7 : 0);

  if (isTouchdown) {
    happen(event, 'drive', toOutcome('Touchdown'));
    return afterScore(event, side);
  }
  if (isTurnover) {
    happen(event, 'drive', toOutcome('Any Other'));
    return changePossession(event, side, 100 - drive.yardsToGoal + gain);
  }
  return nextDown(event, side, gain);
}

function nextDown({ score }: SportEvent, side: SideName, gain: number): number {
  score.possession = side;
  score.drive = afterGain(score.drive ?? { down: 1, yardsToGo: 10, yardsToGoal: 75 }, gain);
  return 0;
}

function kick(event: SportEvent, side: SideName, yardsToGoal: number, random: Random): number {
  if (yardsToGoal > FIELD_GOAL_RANGE) {
    happen(event, 'drive', toOutcome('Punt'));
    recordPlay(event, side, 'Punt');
    return changePossession(event, side, Math.min(100 - yardsToGoal + random.whole(36, 48), 80));
  }
  happen(event, 'drive', toOutcome('Field Goal Attempt'));
  const kicker = playerAt(event, side, KICKER);
  const attempt: Credit = [kicker, 'kicks', 1];
  if (random.chance(0.86)) {
    recordPlay(
      event,
      side,
      `${kicker.name}: ${yardsToGoal + 17}-yard field goal`,
      [attempt, [kicker, 'kicksMade', 1]],
      3,
    );
    return afterScore(event, side);
  }
  recordPlay(event, side, `${kicker.name}: field goal missed`, [attempt]);
  return changePossession(event, side, 100 - yardsToGoal);
}

/** `spot` is how far the ball lies from the goal of the side that loses it. */
function changePossession({ score }: SportEvent, from: SideName, spot: number): number {
  const yardsToGoal = Math.min(Math.max(spot, 1), 99);
  score.possession = otherSide(from);
  score.drive = { down: 1, yardsToGo: Math.min(10, yardsToGoal), yardsToGoal };
  return 0;
}

function afterScore(event: SportEvent, side: SideName): number {
  changePossession(event, side, 75);
  event.score.pauseInSeconds = 90;
  return 25;
}

const HALF: Scope = { type: 'FIRST_HALF_', name: '1st Half ', periods: [1, 2] };
const QUARTER: Scope = { type: 'FIRST_QUARTER_', name: '1st Quarter ', periods: [1, 1] };

export const americanFootball: SportRules = {
  eventTypeId: 6423,
  isAwayFirst: true,
  positions: ['QB', 'RB', 'WR', 'WR', 'TE', 'RB', 'WR', 'K'],
  average: MODEL.average,
  spread: 0.25,

  start(event, random) {
    startClock(event, CLOCK);
    event.score.timeoutsLeft = { home: 3, away: 3 };
    changePossession(event, random.chance(0.5) ? 'home' : 'away', 75);
  },

  playSecond(event, random) {
    const { score } = event;
    switch (runClock(event, CLOCK)) {
      case 'pause':
        return undefined;
      case 'period-start':
        if (score.currentPeriod === 3) score.timeoutsLeft = { home: 3, away: 3 };
        if (score.currentPeriod % 2 === 1) changePossession(event, random.chance(0.5) ? 'home' : 'away', 75);
        return 0;
      case 'period-end':
        // An attack goes on over the end of a quarter, but not over that of a half.
        if (score.currentPeriod % 2 === 0) {
          happen(event, 'drive', toOutcome('Any Other'));
          delete score.drive;
          delete score.possession;
        }
        return 5;
      case 'event-end':
        happen(event, 'drive', toOutcome('Any Other'));
        event.phase = 'finished';
        return 0;
      case 'play': {
        if (!random.chance(1 / SECONDS_PER_PLAY)) return undefined;
        const suspension = playDown(event, random);
        const play = event.plays.at(-1);
        if (play && score.possession && score.drive) play.next = { side: score.possession, drive: score.drive };
        if (score.currentPeriod > CLOCK.periods && score.home !== score.away) event.phase = 'finished';
        else if (random.chance(0.04)) callTimeout(event, random.chance(0.5) ? 'home' : 'away', 60);
        return suspension;
      }
    }
  },

  forecast: (event) => forecastScore(event, MODEL),
  jointProbability: (event, claims) => jointScoreProbability(event, claims, MODEL),

  upNext: (event) => driveUpNext(event, attackStrength(event, event.score.possession ?? 'home')),

  offer: (event, forecast) => [
    moneyLine(event),
    spread(event, forecast, 0.5),
    total(forecast, 0.5, 'Total Points'),
    alternateSpreads(event, forecast, 3),
    alternateTotals(forecast, 3, 'Alternate Total Points'),
    ...sideTotals(event, forecast, 1, 'Total Points'),
    ...[HALF, QUARTER].flatMap((scope) => [
      moneyLine(event, scope),
      spread(event, forecast, 0.5, scope),
      total(forecast, 0.5, 'Total Points', scope),
    ]),
    playersTo(event, 'PLAYER_TO_SCORE_TOUCHDOWN', 'Anytime Touchdown Scorer', 'touchdowns', [1, 2, 3, 4, 5, 6, 0]),
    playersTo(event, 'PLAYER_TO_SCORE_2_TOUCHDOWNS', 'To Score 2+ Touchdowns', 'touchdowns', [1, 2, 3, 4, 5], 2),
    ...playerTotals(event, forecast, 'PLAYER_PASSING_YARDS', 'Total Passing Yards', 'passingYards', [0]),
    ...playerTotals(event, forecast, 'PLAYER_RUSHING_YARDS', 'Total Rushing Yards', 'rushingYards', [1, 5]),
    ...playerTotals(event, forecast, 'PLAYER_RECEIVING_YARDS', 'Total Receiving Yards', 'receivingYards', [2, 3, 4]),
    ...playerTotals(event, forecast, 'PLAYER_RECEPTIONS', 'Total Receptions', 'receptions', [2, 3]),
  ],
};
