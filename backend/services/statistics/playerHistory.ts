import type { PlayerPastEvent } from '#/services/documents/live/playerProps';
import { createRandom } from '../../world/model/random.ts';
import { rulesOf } from '../../world/sports/sports.ts';
import type { Player, Side, SportEvent, Statistic, World } from '../../world/worldTypes.ts';
import { toLiveTeam } from '../live/teams.ts';

const DAY = 24 * 60 * 60_000;
const gamesShown = 5;
/** How far apart a team's earlier games lie. */
const daysBetweenGames = 3;
const highestValue = 600;

interface PastGame {
  eventId?: number;
  eventDate: string;
  isHome: boolean;
  opponent: Side;
  valueOf(statistic: Statistic): number;
}

const playsFor = (team: Side) => (event: SportEvent) => [event.home.teamId, event.away.teamId].includes(team.teamId);

/** A game between average sides that has not begun. */
const toFreshEvent = (event: SportEvent): SportEvent => ({
  ...event,
  phase: 'upcoming',
  score: { home: 0, away: 0, periods: [], currentPeriod: 0, isBreak: false, pauseInSeconds: 0 },
  plays: [],
  statistics: {},
  expected: rulesOf(event.eventTypeId).average,
});

/** What a player may do in a game, from the model that also prices the markets: the same luck gives the same value. */
function drawValue(event: SportEvent, { playerId }: Player, statistic: Statistic, luck: number): number {
  const tail = rulesOf(event.eventTypeId).forecast(toFreshEvent(event))({ of: 'player', playerId, statistic });
  let value = 0;
  while (value < highestValue && tail(value) > luck) value += 1;
  return value;
}

function listKnownGames(world: World, player: Player, team: Side): PastGame[] {
  return [...world.events.values()]
    .filter((event) => event.phase === 'finished' && !event.isCancelled && playsFor(team)(event))
    .map((event) => {
      const isHome = event.home.teamId === team.teamId;
      return {
        eventId: event.eventId,
        eventDate: event.openDate,
        isHome,
        opponent: isHome ? event.away : event.home,
        valueOf: (statistic) => event.statistics[player.playerId]?.[statistic] ?? 0,
      };
    });
}

/** From before the world's time. `series` tells one list of a player's games from another. */
function inventGames(world: World, event: SportEvent, player: Player, team: Side, series: number): PastGame[] {
  const others = [...world.events.values()]
    .filter(({ competitionId }) => competitionId === event.competitionId)
    .flatMap(({ home, away }) => [home, away]);
  const opponents = [...new Map(others.map((side) => [side.teamId, side])).values()]
    .filter(({ teamId }) => teamId !== team.teamId)
    .toSorted((a, b) => a.teamId - b.teamId);
  const start = Math.floor(world.clock.now() / DAY) * DAY;
  return Array.from({ length: gamesShown }, (_, index) => {
    // Teammates have played the same games.
    const game = createRandom(world.seed + team.teamId * 97 + series * 13 + index);
    const random = createRandom(world.seed + player.playerId * 97 + series * 13 + index);
    const opponent = opponents[game.whole(0, opponents.length - 1)] ?? event.home;
    const startsAt = start - (index + 1) * daysBetweenGames * DAY + game.whole(17, 23) * 60 * 60_000;
    const luck = new Map<Statistic, number>();
    return {
      eventDate: new Date(startsAt).toISOString(),
      isHome: game.chance(0.5),
      opponent,
      valueOf(statistic) {
        if (!luck.has(statistic)) luck.set(statistic, random.next());
        return drawValue(event, player, statistic, luck.get(statistic) ?? 0.5);
      },
    };
  });
}

export interface PlayerOfEvent {
  event: SportEvent;
  player: Player;
  team: Side;
  /** The types of the markets that count each statistic. */
  marketTypes: ReadonlyMap<Statistic, readonly string[]>;
}

const toPastEvent =
  ({ marketTypes }: PlayerOfEvent) =>
  ({ eventId, eventDate, isHome, opponent, valueOf }: PastGame): PlayerPastEvent => ({
    eventId: eventId ?? eventDate,
    eventDate,
    matchupDelimiter: isHome ? 'vs' : '@',
    opposingTeam: toLiveTeam(opponent),
    performances: [...marketTypes].map(([statistic, types]) => ({
      value: valueOf(statistic),
      marketTypes: [...types],
    })),
  });

/** The latest first: those that the world remembers, before them some from before its time. */
export function listPastEvents(world: World, subject: PlayerOfEvent): PlayerPastEvent[] {
  const { event, player, team } = subject;
  const games = [...listKnownGames(world, player, team), ...inventGames(world, event, player, team, 0)];
  return games
    .toSorted((a, b) => b.eventDate.localeCompare(a.eventDate))
    .slice(0, gamesShown)
    .map(toPastEvent(subject));
}

/** The last games against teams that play like the coming opponent. */
export const listSimilarEvents = (world: World, subject: PlayerOfEvent): PlayerPastEvent[] =>
  inventGames(world, subject.event, subject.player, subject.team, 1).map(toPastEvent(subject));

/** What the player makes in an average game of the season. */
export function averageOf({ event, player }: PlayerOfEvent, statistic: Statistic): number {
  const tail = rulesOf(event.eventTypeId).forecast(toFreshEvent(event))({
    of: 'player',
    playerId: player.playerId,
    statistic,
  });
  let average = 0;
  for (let value = 0; value < highestValue; value += 1) {
    const share = tail(value);
    if (share < 0.001) break;
    average += share;
  }
  return Math.round(average * 10) / 10;
}
