import type { Quantity, SideName, SportEvent, Statistic } from '../worldTypes.ts';
import { countOf, type Forecast, measure, type Tail } from './claims.ts';
import { above, type Distribution, exactly, joinTails } from './distributions.ts';

/** How a team sport's remaining score follows from what the sides are expected to make. */
export interface ScoreModel {
  /** Expected points of an average home and away side. */
  average: Record<SideName, number>;
  canDraw: boolean;
  distribution(expected: number): Distribution;
  /** The share of a side's whole-event expectation that is still to come in these periods. */
  shareToCome(event: SportEvent, side: SideName, first: number, last: number): number;
  statistics: Partial<Record<Statistic, StatisticModel>>;
}

interface StatisticModel {
  /** Per event, for each place in the list of players, in a side of average strength. */
  perEvent: readonly number[];
  /** A stronger side's players have more of it. */
  followsScore: boolean;
  tail(expected: number): Tail;
}

/** Splits what a side does in an event among its players, by their shares in percent. */
export function shareOut(total: number, shares: readonly number[]): number[] {
  return shares.map((share) => (total * share) / 100);
}

export const WHOLE_EVENT: readonly [number, number] = [1, Infinity];

export function forecastScore(event: SportEvent, model: ScoreModel): Forecast {
  const known = new Map<string, Distribution>();
  const toCome = (sides: readonly SideName[], [first, last]: readonly [number, number]) => {
    const key = `${sides.length}${sides[0]}${first}-${last}`;
    let distribution = known.get(key);
    if (!distribution) {
      const expected = sides.map((side) => event.expected[side] * model.shareToCome(event, side, first, last));
      distribution = model.distribution(expected.reduce((sum, points) => sum + points, 0));
      known.set(key, distribution);
    }
    return distribution;
  };

  return (quantity) => {
    if (quantity.of === 'player') return forecastPlayer(event, model, quantity.playerId, quantity);
    if (quantity.of === 'players') return forecastPlayers(event, model, quantity);

    const home = toCome(['home'], periodsOf(quantity));
    const away = toCome(['away'], periodsOf(quantity));
    const soFar = (of: 'home' | 'away') =>
      measure(event.score, 'periods' in quantity ? { of, periods: quantity.periods } : { of });
    const homeSoFar = soFar('home');
    const awaySoFar = soFar('away');

    const canDraw = model.canDraw || ('periods' in quantity && quantity.periods !== undefined);
    /** Both sides end the regular time with as many points: one of them makes another. */
    const endsLevelAt = (points: number) =>
      canDraw || !Number.isInteger(points) ? 0 : exactly(home, points - homeSoFar) * exactly(away, points - awaySoFar);
    const homeWins = winsOvertime(event);

    switch (quantity.of) {
      case 'home':
        return (value) => above(home, value - homeSoFar) + endsLevelAt(Math.floor(value)) * homeWins;
      case 'away':
        return (value) => above(away, value - awaySoFar) + endsLevelAt(Math.floor(value)) * (1 - homeWins);
      case 'lower':
        return (value) => above(home, value - homeSoFar) * above(away, value - awaySoFar);
      case 'score': {
        const probability = exactly(home, quantity.home - homeSoFar) * exactly(away, quantity.away - awaySoFar);
        return (value) => (value < 0 ? 1 : value < 1 ? probability : 0);
      }
      case 'total': {
        const both = toCome(['home', 'away'], periodsOf(quantity));
        return (value) => Math.min(above(both, value - homeSoFar - awaySoFar) + endsLevelAt(Math.floor(value) / 2), 1);
      }
      case 'lead': {
        const tail = leadTail(home, away, homeSoFar - awaySoFar);
        return canDraw ? tail : withoutDraw(tail, homeWins);
      }
    }
  };
}

function periodsOf(quantity: Quantity): readonly [number, number] {
  return ('periods' in quantity && quantity.periods) || WHOLE_EVENT;
}

function leadTail(home: Distribution, away: Distribution, leadSoFar: number): Tail {
  const awayMass = [...away, 0].map((_, points) => exactly(away, points));
  const known = new Map<number, number>();
  return (value) => {
    const needed = Math.floor(value) - leadSoFar;
    let probability = known.get(needed);
    if (probability === undefined) {
      probability = 0;
      for (let points = 0; points < awayMass.length; points += 1) {
        probability += (awayMass[points] ?? 0) * (needed + points < 0 ? 1 : (home[needed + points] ?? 0));
      }
      known.set(needed, probability);
    }
    return probability;
  };
}

/** Overtime decides a level event, by a single point as far as prices go. */
function withoutDraw(tail: Tail, homeWinsOvertime: number): Tail {
  return (value) => {
    if (value < -1 || value >= 1) return tail(value);
    return tail(0) + (tail(-1) - tail(0)) * homeWinsOvertime;
  };
}

/** How often the home side does. */
export function winsOvertime({ expected }: SportEvent): number {
  return expected.home / (expected.home + expected.away);
}

type Counted = Pick<Extract<Quantity, { of: 'player' }>, 'statistic' | 'periods'>;

/** Each player's count is their own business, but for what their side's strength makes of it. */
function forecastPlayers(event: SportEvent, model: ScoreModel, quantity: Extract<Quantity, { of: 'players' }>): Tail {
  const forecast = (playerId: number) => forecastPlayer(event, model, playerId, quantity);
  return joinTails(quantity.playerIds.map(forecast), quantity.against.map(forecast));
}

function forecastPlayer(event: SportEvent, model: ScoreModel, playerId: number, counted: Counted): Tail {
  const { statistic, periods = WHOLE_EVENT } = counted;
  const side = event.home.players.some((player) => player.playerId === playerId) ? 'home' : 'away';
  const place = event[side].players.findIndex((player) => player.playerId === playerId);
  const soFar = countOf(event, playerId, counted);
  const rule = model.statistics[statistic];
  const strength = rule?.followsScore ? event.expected[side] / model.average[side] : 1;
  const expected = (rule?.perEvent[place] ?? 0) * strength * model.shareToCome(event, side, ...periods);
  const tail = rule?.tail(expected);
  return (value) => tail?.(value - soFar) ?? 0;
}
