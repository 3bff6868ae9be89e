/*
 * Plays a basketball game second by second and works out its next-basket chances, forecasts and
 * markets. The shared game clock tells `playSecond` whether to wait, begin or end a period, or
 * play on; in play the shot clock runs until `finishAttack` settles the attack and hands over the
 * ball. Possession and shot clock live in `event.score`, where `nextBasket` reads who attacks. Its
 * outcomes must keep the order by which `finishAttack` reports results, since these are passed on
 * as bare indexes.
 */
import {
  alternateSpreads,
  alternateTotals,
  moneyLine,
  playerTotals,
  type Scope,
  sideTotals,
  spread,
  total,
} from '../markets/marketDrafts.ts';
import { bellCurve, bellTail, countTail } from '../model/distributions.ts';
import type { Random } from '../model/random.ts';
import { jointScoreProbability } from '../model/jointScore.ts';
import { forecastScore, type ScoreModel, shareOut } from '../model/scoreForecast.ts';
import type { UpNext } from '../markets/nextMarkets.ts';
import type { Player, SideName, SportEvent } from '../worldTypes.ts';
import { callTimeout, type GameClock, runClock, shareOfTimeToCome, startClock } from './gameClock.ts';
import { type Credit, happen, otherSide, playerAt, recordPlay } from './plays.ts';
import type { SportRules } from './sportRules.ts';

/**
 * The last break comes before the first overtime. Later overtimes have no entry, so `runClock`
 * falls back to 120 seconds.
 */
const CLOCK: GameClock = {
  periods: 4,
  periodInSeconds: 720,
  breaksInSeconds: [130, 900, 130, 130],
  overtimeInSeconds: 300,
};
const SHOT_CLOCK_IN_SECONDS = 24;
const QUICKEST_ATTACK_IN_SECONDS = 6;
const ATTACKS_PER_SIDE = 100;
const THREE_POINTERS = 0.35;
/** Each place's share in a side's scoring, rebounds and assists, in percent. */
const SCORING = [23, 18, 15, 12, 11, 9, 7, 5];
/**
 * Like the scoring and assist shares, these add up to 100 and have one entry for each of the eight
 * `positions`.
 */
const REBOUNDS = [12, 8, 10, 17, 26, 8, 6, 13];
const ASSISTS = [22, 32, 12, 9, 7, 9, 6, 3];

/**
 * The 112.5 points shared out among the players lie midway between the two side averages.
 */
const MODEL: ScoreModel = {
  average: { home: 114, away: 111 },
  canDraw: false,
  distribution: (expected) => bellCurve(expected, expected * 1.5),
  // Both sides play on the same clock, so the side makes no difference.
  shareToCome: (event, _side, first, last) => shareOfTimeToCome(event, CLOCK, first, last),
  statistics: {
    points: {
      perEvent: shareOut(112.5, SCORING),
      followsScore: true,
      tail: (expected) => bellTail(expected, expected * 2.45),
    },
    rebounds: { perEvent: shareOut(44, REBOUNDS), followsScore: false, tail: countTail },
    assists: { perEvent: [5.5, 8.4, 3.3, 2.5, 2, 2.6, 1.8, 0.9], followsScore: true, tail: countTail },
  },
};

/**
 * A three-pointer counts as an ordinary shot as well. A miss still adds the attempts, with 0 shots
 * made.
 */
function countShot(shooter: Player, points: number, isMade: boolean): Credit[] {
  const made = isMade ? 1 : 0;
  const asThree: Credit[] = [
    [shooter, 'threePointAttempts', 1],
    [shooter, 'threePointersMade', made],
  ];
  return [[shooter, 'shotAttempts', 1], [shooter, 'shotsMade', made], ...(points === 3 ? asThree : [])];
}

const SIDES = ['home', 'away'] as const;
/**
 * Turns expected points into a chance per attack. A basket is worth 2.35 points on average, so 114
 * points over 100 attacks give 1.14 / 2.35, about 0.49.
 */
const attackScores = ({ expected }: SportEvent, side: SideName) =>
  expected[side] / ATTACKS_PER_SIDE / (2 + THREE_POINTERS);

/** The sides attack in turns until one of them scores. */
function nextBasket(event: SportEvent): UpNext[] {
  const { possession } = event.score;
  const [home, away] = [attackScores(event, 'home'), attackScores(event, 'away')];
  // The chance that at least one of two successive attacks, one by each side, scores. Dividing by
  // it covers all further rounds without a basket. If both sides score half the time it is 0.75:
  // the side with the ball is first with 0.5 / 0.75, or two thirds, and the other with one third.
  const either = 1 - (1 - home) * (1 - away);
  const homeWith = { home: home / either, away: 1 - away / either };
  // Who begins the next quarter isn't known before.
  const homeNext = !possession ? (homeWith.home + homeWith.away) / 2 : homeWith[possession];
  const chanceOf = (side: SideName) => (side === 'home' ? homeNext : 1 - homeNext);
  return [
    {
      kind: 'basket',
      marketType: 'NEXT_BASKET',
      marketName: 'Next Basket',
      outcomes: SIDES.map((side) => {
        const { name, teamId } = event[side];
        return { name, teamId, side, chance: chanceOf(side) };
      }),
    },
    {
      kind: 'basketPoints',
      marketType: 'NEXT_BASKET_POINTS',
      marketName: 'Next Basket Points',
      outcomes: [
        { name: '2-Pointer', chance: 1 - THREE_POINTERS },
        { name: '3-Pointer', chance: THREE_POINTERS },
      ],
    },
    {
      kind: 'basketScorer',
      marketType: 'NEXT_BASKET_SCORER',
      marketName: 'Next Basket Scorer',
      outcomes: SIDES.flatMap((side) =>
        SCORING.map((share, place) => {
          // Home players come first and then the visitors, each in place order.
          const { name, playerId } = playerAt(event, side, place);
          return { name, playerId, chance: (chanceOf(side) * share) / 100 };
        }),
      ),
    },
  ];
}

function finishAttack(event: SportEvent, random: Random) {
  const { score } = event;
  const side = score.possession ?? 'home';
  // Points and shooter are drawn before it is known whether the shot goes in, because a miss is
  // credited to them too.
  const points = random.chance(THREE_POINTERS) ? 3 : 2;
  const shooter = playerAt(event, side, random.weighted(SCORING));
  if (random.chance(attackScores(event, side))) {
    // These indexes point into the outcomes of `nextBasket`: the side, then 0 or 1 for two or
    // three points, then the scorer. A visitor at place 3 is 1 * 8 + 3, so 11.
    happen(event, 'basket', SIDES.indexOf(side));
    happen(event, 'basketPoints', points - 2);
    happen(event, 'basketScorer', SIDES.indexOf(side) * SCORING.length + event[side].players.indexOf(shooter));
    const credits: Credit[] = [[shooter, 'points', points], ...countShot(shooter, points, true)];
    const helper = playerAt(event, side, random.weighted(ASSISTS));
    // The draw may pick the shooter himself, in which case nobody gets an assist.
    if (helper !== shooter && random.chance(0.67)) credits.push([helper, 'assists', 1]);
    recordPlay(event, side, `${shooter.name} makes a ${points}-point shot`, credits, points);
  } else {
    const rebounder = playerAt(event, otherSide(side), random.weighted(REBOUNDS));
    // Of the attacks that fail, 84% are missed shots with a rebound by the defending side. The
    // others are turnovers and count no shot.
    const isRebound = random.chance(0.84);
    recordPlay(
      event,
      side,
      isRebound ? `${shooter.name} misses, rebound by ${rebounder.name}` : `${shooter.name} loses the ball`,
      isRebound ? [...countShot(shooter, points, false), [rebounder, 'rebounds', 1]] : [[shooter, 'turnovers', 1]],
    );
  }
  // The ball changes sides after every attack, scored or not, which is what the turn-by-turn
  // chances in `nextBasket` assume.
  giveBallTo(event, otherSide(side));
}

/**
 * Possession and shot clock are set together so that no side starts with the seconds its opponent
 * left.
 */
function giveBallTo({ score }: SportEvent, side: SideName) {
  score.possession = side;
  score.shotClockInSeconds = SHOT_CLOCK_IN_SECONDS;
}

function stopPlay(event: SportEvent, random: Random) {
  const { score } = event;
  const side = random.chance(0.5) ? 'home' : 'away';
  // Leads to a timeout in 12% of calls, a foul in 0.88 * 0.8, about 70%, and nothing in the rest.
  // A side without timeouts left just plays on.
  if (random.chance(0.12)) {
    callTimeout(event, side, 75);
  } else if (random.chance(0.8)) {
    if (score.fouls) score.fouls[side] += 1;
    score.pauseInSeconds = 25;
  }
}

const HALF: Scope = { type: 'FIRST_HALF_', name: '1st Half ', periods: [1, 2] };
const QUARTER: Scope = { type: 'FIRST_QUARTER_', name: '1st Quarter ', periods: [1, 1] };

export const basketball: SportRules = {
  eventTypeId: 7522,
  isAwayFirst: true,
  positions: ['SF', 'PG', 'SG', 'PF', 'C', 'SG', 'SF', 'PF'],
  average: MODEL.average,
  spread: 0.06,

  start(event, random) {
    startClock(event, CLOCK);
    event.score.timeoutsLeft = { home: 7, away: 7 };
    event.score.fouls = { home: 0, away: 0 };
    giveBallTo(event, random.chance(0.5) ? 'home' : 'away');
  },

  playSecond(event, random) {
    const { score } = event;
    switch (runClock(event, CLOCK)) {
      case 'pause':
        return undefined;
      case 'period-start':
        // Fouls start again in each period, overtime included, while timeouts last for the whole
        // game.
        score.fouls = { home: 0, away: 0 };
        giveBallTo(event, random.chance(0.5) ? 'home' : 'away');
        return 0;
      case 'period-end':
        // Without possession `nextBasket` takes the mean of both cases, as the side to begin is
        // drawn only when the next period starts.
        delete score.possession;
        return 5;
      case 'event-end':
        event.phase = 'finished';
        return 0;
      case 'play': {
        const shotClock = (score.shotClockInSeconds ?? SHOT_CLOCK_IN_SECONDS) - 1;
        score.shotClockInSeconds = shotClock;
        // Shots are possible from 18 seconds left, that is 6 seconds into the attack. From there
        // each second has a 9% chance, and at 0 the attack ends in any case.
        const canShoot = shotClock <= SHOT_CLOCK_IN_SECONDS - QUICKEST_ATTACK_IN_SECONDS;
        if (shotClock > 0 && !(canShoot && random.chance(0.09))) return undefined;
        finishAttack(event, random);
        if (random.chance(0.2)) stopPlay(event, random);
        // The last play is still the attack just finished, because `stopPlay` records none.
        return event.plays.at(-1)?.points === 3 ? 3 : 0;
      }
    }
  },

  forecast: (event) => forecastScore(event, MODEL),
  jointProbability: (event, claims) => jointScoreProbability(event, claims, MODEL),

  upNext: nextBasket,

  // Rebound and assist markets take the two places with the largest shares in their lists.
  offer: (event, forecast) => [
    moneyLine(event),
    spread(event, forecast, 0.5),
    total(forecast, 0.5, 'Total Points'),
    alternateSpreads(event, forecast, 3),
    alternateTotals(forecast, 4, 'Alternate Total Points'),
    ...sideTotals(event, forecast, 1, 'Total Points'),
    ...[HALF, QUARTER].flatMap((scope) => [
      moneyLine(event, scope),
      spread(event, forecast, 0.5, scope),
      total(forecast, 0.5, 'Total Points', scope),
    ]),
    ...playerTotals(event, forecast, 'PLAYER_POINTS', 'Total Points', 'points', [0, 1, 2, 3]),
    ...playerTotals(event, forecast, 'PLAYER_REBOUNDS', 'Total Rebounds', 'rebounds', [3, 4]),
    ...playerTotals(event, forecast, 'PLAYER_ASSISTS', 'Total Assists', 'assists', [0, 1]),
  ],
};
