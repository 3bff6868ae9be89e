import type {
  PlayerCardEvent,
  PlayerCardMarket,
  PlayerCardPlayer,
  PlayerPropsDocument,
} from '#/services/documents/live/playerProps';

type Id = number | string;
type PlayersMap = NonNullable<PlayerPropsDocument['playersMap']>;
type TeamsMap = NonNullable<PlayerPropsDocument['teamsMap']>;
export type PlayerCardTeam = TeamsMap[string];

/** Against whom the player's team plays. */
export interface EventDetails {
  /** "@" or "vs" */
  matchupDelimiter: string;
  opposingTeam: PlayerCardTeam | undefined;
  eventDate: string | undefined;
}

// Ids arrive as numbers and as texts: in addresses, as keys and in lists.
export const findPlayerBySelectionId = (selectionId: Id, playersMap: PlayersMap): PlayerCardPlayer | undefined =>
  Object.values(playersMap).find(({ selectionIds = [] }) => selectionIds.map(String).includes(String(selectionId)));

/** By the player's own id, else by that of one of their selections. */
export function getPlayer(id: Id | null | undefined, playersMap: PlayersMap | undefined): PlayerCardPlayer | undefined {
  if (!id || !playersMap) return undefined;
  return playersMap[id] ?? findPlayerBySelectionId(id, playersMap);
}

export const getTeamObjectByAbbrName = (teamsMap: TeamsMap | undefined, abbrName: string | undefined) =>
  abbrName ? Object.values(teamsMap ?? {}).find((team) => team.abbrName === abbrName) : undefined;

/** "/soccer/albarine-premier-division/lornby-v-norvale-34000012": sport, competition and event as addresses name them. */
export function deconstructUrl(url = '') {
  const [eventTypeName, competitionName, eventName] = url.split('/').slice(-3);
  return { eventTypeName, competitionName, eventName };
}

const teamIdsOf = ({ homeTeamId, awayTeamId }: PlayerCardEvent) => [homeTeamId, awayTeamId];

/** The event that the card was opened from; a card that was opened without one shows the player's next. */
export function findPlayerEvent(
  { eventsMap = {}, teamsMap = {} }: PlayerPropsDocument,
  eventId: Id | undefined,
  { team }: PlayerCardPlayer,
): PlayerCardEvent | undefined {
  const plays = (event: PlayerCardEvent) => teamIdsOf(event).some((id) => id && teamsMap[id]?.abbrName === team);
  return eventsMap[eventId ?? ''] ?? Object.values(eventsMap).find(plays);
}

/** The document may hold players of several events. */
export function listPlayersInEvent(
  { playersInEvent = [], teamsMap = {} }: PlayerPropsDocument,
  event: PlayerCardEvent | undefined,
): PlayerCardPlayer[] {
  const teams = event ? teamIdsOf(event).map((id) => id && teamsMap[id]?.abbrName) : [];
  return playersInEvent.filter(({ team }) => teams.includes(team));
}

/** The player's markets on one statistic. */
export interface PlayerMarketGroup {
  /** "Points" */
  pill: string;
  markets: PlayerCardMarket[];
}

/** The event as the player's team sees it. */
export function describeEvent(
  event: PlayerCardEvent | undefined,
  { teamsMap = {} }: PlayerPropsDocument,
  { team }: PlayerCardPlayer,
): EventDetails | undefined {
  if (!event) return undefined;
  const { homeTeamId = 0, awayTeamId = 0, eventDate } = event;
  const isHome = teamsMap[homeTeamId]?.abbrName === team;
  return { matchupDelimiter: isHome ? 'vs' : '@', opposingTeam: teamsMap[isHome ? awayTeamId : homeTeamId], eventDate };
}

/** What can be bet on the player in the event, by statistic: of markets that list many players their own selections. */
export function listPlayerMarkets(
  { statPillToMarketsMap = {}, attachments }: PlayerPropsDocument,
  player: PlayerCardPlayer,
  eventId: Id | undefined,
): PlayerMarketGroup[] {
  const own = new Set(player.selectionIds);
  const isOfEvent = ({ marketId }: PlayerCardMarket) => {
    const market = attachments?.sportsBookMarkets?.[marketId];
    return !market || !eventId || String(market.eventId) === String(eventId);
  };
  return Object.entries(statPillToMarketsMap).flatMap(([pill, all]) => {
    const markets = all
      .filter(isOfEvent)
      .map((market) => ({ ...market, selections: market.selections?.filter((item) => own.has(item.selectionId)) }))
      .filter(({ selections = [] }) => selections.length > 0);
    return markets.length > 0 ? [{ pill, markets }] : [];
  });
}
