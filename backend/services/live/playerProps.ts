/*
 * Builds the document of player cards for a competition. A text is matched to a competition, its
 * first few listed events are taken, and the player markets of each are read once; cards, pills
 * and attachments all derive from that one reading. The maps are keyed by id, so a player or team
 * that occurs in two of the events keeps the entry of the later one.
 */
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { PlayerCardMarket, PlayerCardPlayer, PlayerPropsDocument } from '#/services/documents/live/playerProps';
import type { Competition, Market, SportEvent, World } from '../../world/worldTypes.ts';
import { listEvents } from '../content/worldLists.ts';
import { nameSport } from '../wire/attachments.ts';
import { badgeOf, jerseyOf } from '../wire/pictures.ts';
import { leagueCodeOf } from './leagues.ts';
import { attachLive, findPlayerMarkets, titleOf } from './playerMarkets.ts';
import { SIDES, toLiveTeam } from './teams.ts';

const eventsWithPlayers = 4;

/** By its name or by its league's code, in any letter case. */
export function findCompetition(world: World, text: string | undefined): Competition | undefined {
  const wanted = text?.toLowerCase();
  return [...world.competitions.values()].find((competition) =>
    [competition.name, leagueCodeOf(competition)].some((name) => name?.toLowerCase() === wanted),
  );
}

/**
 * The markets have to be those of the same event, because a runner is tied to a player by playerId
 * alone. An over/under market adds both of its selections to its player, and a player without
 * markets gets an empty selectionIds.
 */
function toPlayers(event: SportEvent, markets: readonly Market[]): PlayerCardPlayer[] {
  return SIDES.flatMap((side) => {
    const team = event[side];
    return team.players.map(({ playerId, name, number, position }) => ({
      id: String(playerId),
      name,
      number,
      position,
      positionLong: position,
      team: team.abbreviation,
      image: jerseyOf(team, number),
      jerseySvg: jerseyOf(team, number),
      teamLogo: badgeOf(team),
      selectionIds: markets.flatMap(({ runners }) =>
        runners.filter((runner) => runner.playerId === playerId).map(({ selectionId }) => selectionId),
      ),
    }));
  });
}

function toCardMarket(market: Market): PlayerCardMarket {
  const { marketId, marketType, runners } = market;
  const selections = runners.map(({ selectionId, name, handicap }) => ({
    marketId,
    selectionId,
    label: name,
    handicap,
  }));
  return { marketId, marketType, title: market.marketName, selections };
}

function urlOf({ eventId, eventTypeId, name }: SportEvent, competition: Competition): string {
  // Each name is made fit for a path on its own, so the slashes between them stay the only
  // separators. The event id at the end keeps two games of the same name apart.
  const [sport, league, game] = [nameSport(eventTypeId), competition.name, name].map(formatStringToSafePathComponent);
  return `/${sport}/${league}/${game}-${eventId}`;
}

/** The players of a competition's next events and the markets on them. */
export function createPlayerProps(world: World, competition: Competition): PlayerPropsDocument {
  const { competitionId, name: competitionName } = competition;
  // The cut comes after the filter, so it counts events of this competition only; a competition
  // with fewer gives what it has.
  const events = listEvents(world, (event) => event.competitionId === competitionId).slice(0, eventsWithPlayers);
  // Each event stays paired with its own markets, since toPlayers must not see those of another
  // game.
  const marketsByEvent = events.map((event) => ({ event, markets: findPlayerMarkets(world, event) }));
  const markets = marketsByEvent.flatMap((entry) => entry.markets);
  const players = marketsByEvent.map((entry) => toPlayers(entry.event, entry.markets));

  const statPillToMarketsMap: Record<string, PlayerCardMarket[]> = {};
  // Markets of different players share a pill when their titles are equal: "Rafe Corvane - Total
  // Points" goes under "Total Points", beside every other market titled so.
  for (const market of markets) (statPillToMarketsMap[titleOf(market)] ??= []).push(toCardMarket(market));
  // playersInEvent holds the players of the first event alone, or nothing when there are no
  // events, while the maps cover all the events taken.
  return {
    eventsMap: Object.fromEntries(
      events.map((event) => [
        event.eventId,
        {
          eventId: event.eventId,
          eventName: event.name,
          eventDate: event.openDate,
          homeTeamId: event.home.teamId,
          awayTeamId: event.away.teamId,
          teams: SIDES.map((side) => event[side].teamId),
          competitionName,
          url: urlOf(event, competition),
        },
      ]),
    ),
    playersMap: Object.fromEntries(players.flat().map((player) => [player.id, player])),
    teamsMap: Object.fromEntries(
      events.flatMap((event) =>
        SIDES.map((side) => [event[side].teamId, { ...toLiveTeam(event[side]), jerseyBg: 'dark' }]),
      ),
    ),
    playersInEvent: players[0] ?? [],
    statPillToMarketsMap,
    attachments: attachLive(
      world,
      markets.map(({ marketId }) => marketId),
    ),
  };
}
