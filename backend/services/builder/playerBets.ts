import type { LineOption } from '#/services/betBuilder/experienceDocuments';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { MarketDraft } from '../../world/markets/marketDrafts.ts';
import type { Forecast, Tail } from '../../world/model/claims.ts';
import { rulesOf } from '../../world/sports/sports.ts';
import type { Claim, Player, Quantity, SportEvent, Statistic, World } from '../../world/worldTypes.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { describePeriod, listPeriods, typeIn, WHOLE_EVENT } from './periods.ts';

/** Something that players do and that can be bet on. */
export interface PlayerStatistic {
  statistic: Statistic;
  /** "Points" */
  name: string;
  /** Lines are multiples of it. */
  step: number;
}

const goals: readonly PlayerStatistic[] = [
  { statistic: 'goals', name: 'Goals', step: 1 },
  { statistic: 'shots', name: 'Shots', step: 1 },
];

/** The most popular first. */
const statistics: Readonly<Partial<Record<number, readonly PlayerStatistic[]>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: [
    { statistic: 'touchdowns', name: 'Touchdowns', step: 1 },
    { statistic: 'receivingYards', name: 'Receiving Yards', step: 5 },
    { statistic: 'rushingYards', name: 'Rushing Yards', step: 5 },
    { statistic: 'passingYards', name: 'Passing Yards', step: 25 },
    { statistic: 'receptions', name: 'Receptions', step: 1 },
  ],
  [EventTypeId.BASKETBALL]: [
    { statistic: 'points', name: 'Points', step: 1 },
    { statistic: 'rebounds', name: 'Rebounds', step: 1 },
    { statistic: 'assists', name: 'Assists', step: 1 },
  ],
  [EventTypeId.BASEBALL]: [
    { statistic: 'hits', name: 'Hits', step: 1 },
    { statistic: 'homeRuns', name: 'Home Runs', step: 1 },
    { statistic: 'strikeouts', name: 'Strikeouts', step: 1 },
  ],
  [EventTypeId.ICE_HOCKEY]: goals,
  [EventTypeId.FOOTBALL]: goals,
};

export const statisticsOf = ({ eventTypeId }: SportEvent) => statistics[eventTypeId] ?? [];

/** Nobody bets on what is all but certain, or on what all but never happens. */
const UNLIKELY = 0.02;

/** "20 or more", for each whole number that is worth a bet. */
function listLines(tail: Tail, step: number): number[] {
  const lines: number[] = [];
  for (let line = step; tail(line - 1) > UNLIKELY; line += step) {
    if (tail(line - 1) < 1 - UNLIKELY) lines.push(line);
  }
  return lines;
}

/** The lines to choose from and the chosen one: that which was asked for, or what is as likely as not. */
export function chooseLine(tail: Tail, step: number, asked?: number): LineOption | undefined {
  const lines = listLines(tail, step);
  const [min] = lines;
  const max = lines.at(-1);
  if (min === undefined || max === undefined) return undefined;
  const distance = (line: number) => Math.abs(asked === undefined ? tail(line - 1) - 0.5 : line - asked);
  const value = lines.reduce((best, line) => (distance(line) < distance(best) ? line : best));
  return { value, min, max, increment: step };
}

/** A part of the event, or all of it. */
export interface Part {
  period: string;
  /** First and last period. */
  periods?: readonly [number, number];
}

/** The parts of the event that players' bets can be about: those whose totals are still open. */
export function listParts(world: World, event: SportEvent): Part[] {
  const markets = findOpenMarkets(world, event.marketIds);
  return listPeriods(markets, ['TOTAL']).map((period) => {
    const quantity = markets.find(({ marketType }) => marketType === typeIn(period, 'TOTAL'))?.runners[0]?.claim
      ?.quantity;
    const isPart = period !== WHOLE_EVENT && quantity && 'periods' in quantity;
    return isPart ? { period, periods: quantity.periods } : { period };
  });
}

export const forecastOf = (event: SportEvent): Forecast => rulesOf(event.eventTypeId).forecast(event);

export const countBy = ({ playerId }: Player, { statistic }: PlayerStatistic, { periods }: Part): Quantity => ({
  of: 'player',
  playerId,
  statistic,
  periods,
});

/** In turns from both sides, the most important ones first. */
export function listPlayers({ home, away }: SportEvent): Player[] {
  const places = Math.max(home.players.length, away.players.length);
  return Array.from({ length: places }, (_, place) => [home.players[place], away.players[place]])
    .flat()
    .filter((player) => player !== undefined);
}

/** What a card on this statistic has to offer: in which parts of the event, and for whom. */
export interface Stage {
  part: Part;
  /** The ids of all parts. */
  periods: string[];
  /** Who may or may not reach a line, with their chances, the best first. */
  players: { player: Player; tail: Tail }[];
}

/** For the part that was asked for, or the first that has as many players to bet on as it takes. */
export function setStage(
  world: World,
  event: SportEvent,
  kind: PlayerStatistic,
  period: string | undefined,
  fewestPlayers = 1,
): Stage | undefined {
  const forecast = forecastOf(event);
  const stages = listParts(world, event).flatMap((part) => {
    const players = listPlayers(event).flatMap((player) => {
      const tail = forecast(countBy(player, kind, part));
      const line = chooseLine(tail, kind.step)?.value;
      return line ? [{ player, tail, strength: line + tail(line - 1) }] : [];
    });
    players.sort((a, b) => b.strength - a.strength);
    return players.length >= fewestPlayers ? [{ part, players }] : [];
  });
  const stage = stages.find(({ part }) => part.period === period) ?? stages[0];
  return stage && { ...stage, periods: stages.map(({ part }) => part.period) };
}

const nameIn = ({ period }: Part) => (period === WHOLE_EVENT ? '' : ` In ${describePeriod(period)}`);

const toClaim = (quantity: Quantity, bounds: Omit<Claim, 'quantity'>): Claim => ({ quantity, ...bounds });

/** "Rafe Corvane 20+ Points" */
export function draftLine(player: Player, kind: PlayerStatistic, part: Part, line: number): MarketDraft {
  const quantity = countBy(player, kind, part);
  const { playerId } = player;
  return {
    marketType: 'PLAYER_LINE',
    marketName: `${player.name} ${line}+ ${kind.name}${nameIn(part)}`,
    inPlay: true,
    winners: 'any',
    runners: [
      { name: 'Yes', playerId, handicap: 0, claim: toClaim(quantity, { above: line - 0.5 }) },
      { name: 'No', playerId, handicap: 0, claim: toClaim(quantity, { below: line - 0.5 }) },
    ],
  };
}

const byId = (players: readonly Player[]) => players.toSorted((a, b) => a.playerId - b.playerId);

/** Who of two makes more; as many each make bets void. In whichever order they are named, it is one market. */
export function draftMatchup(players: readonly [Player, Player], kind: PlayerStatistic, part: Part): MarketDraft {
  const [first = players[0], second = players[1]] = byId(players);
  const { statistic } = kind;
  const { periods } = part;
  const quantity: Quantity = {
    of: 'players',
    playerIds: [first.playerId],
    against: [second.playerId],
    statistic,
    periods,
  };
  return {
    marketType: 'PLAYER_MATCHUP',
    marketName: `${first.name} v ${second.name} Most ${kind.name}${nameIn(part)}`,
    inPlay: true,
    winners: 'one',
    runners: [
      { name: first.name, playerId: first.playerId, handicap: 0, claim: toClaim(quantity, { above: 0 }) },
      { name: second.name, playerId: second.playerId, handicap: 0, claim: toClaim(quantity, { below: 0 }) },
    ],
  };
}

export const countTogether = (
  players: readonly Player[],
  { statistic }: PlayerStatistic,
  { periods }: Part,
): Quantity => ({
  of: 'players',
  playerIds: byId(players).map(({ playerId }) => playerId),
  against: [],
  statistic,
  periods,
});

/** "Rafe Corvane And Ian Fell 45+ Points" */
export function draftCombo(players: readonly Player[], kind: PlayerStatistic, part: Part, line: number): MarketDraft {
  const quantity = countTogether(players, kind, part);
  const names = byId(players).map(({ name }) => name);
  return {
    marketType: 'PLAYER_COMBO',
    marketName: `${names.join(' And ')} ${line}+ ${kind.name}${nameIn(part)}`,
    inPlay: true,
    winners: 'any',
    runners: [
      { name: 'Yes', handicap: 0, claim: toClaim(quantity, { above: line - 0.5 }) },
      { name: 'No', handicap: 0, claim: toClaim(quantity, { below: line - 0.5 }) },
    ],
  };
}
