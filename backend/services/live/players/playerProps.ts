/*
 * Builds the player cards of a competition's next events, or of the events in which one player
 * takes part. The competition is looked up first; then an optional identifier is resolved to a
 * player, the events are chosen, and their markets are read into one list that serves cards, pills
 * and attachments. Season averages, past events and insights are added for the player asked for,
 * or for every player when no identifier is given. Markets are grouped by the statistic of their
 * first runner, both for the pills and for the averages.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type {
  PlayerCardMarket,
  PlayerCardPlayer,
  PlayerCardSelection,
  PlayerInsights,
  PlayerPropsDocument,
} from '#/services/documents/live/playerProps';
import { Refusal } from '../../../refusal.ts';
import type { Competition, Market, Runner, SportEvent, Statistic, World } from '../../../world/worldTypes.ts';
import { rulesOf } from '../../../world/sports/sports.ts';
import { listEvents } from '../../content/worldLists.ts';
import { averageOf, listPastEvents, listSimilarEvents, type PlayerOfEvent } from '../../statistics/playerHistory.ts';
import { sportName } from '../../wire/attachments.ts';
import { toWireOdds } from '../../wire/odds.ts';
import { layOutGamelines } from '../../gateway/marketItems.ts';
import { badgeOf, plainJerseyOf } from '../../wire/pictures.ts';
import { leagueCodeOf } from '../leagues.ts';
import { attachLive, findPlayerMarkets, statisticOf, titleOf } from './playerMarkets.ts';
import { statisticWords } from '../statisticWords.ts';
import { SIDES, toLiveTeam } from '../teams.ts';

const eventsWithPlayers = 4;

/** By its name, the id of its page or its league's code, in any letter case. */
export function findCompetition(world: World, text: string | undefined): Competition {
  const wanted = text?.toLowerCase();
  const found = [...world.competitions.values()].find((competition) =>
    [competition.name, formatStringToSafePathComponent(competition.name), leagueCodeOf(competition)].some(
      (name) => name?.toLowerCase() === wanted,
    ),
  );
  // Throwing here lets callers use the result without a check of their own.
  if (!found) throw new Refusal(404, 'There is no such competition.');
  return found;
}

function groupByStatistic(markets: readonly Market[]): Map<Statistic, Market[]> {
  const groups = new Map<Statistic, Market[]>();
  for (const market of markets) {
    // Markets without runners or without a player's statistic are left out. They get no pill and
    // add no average, though their selections still count in toPlayer and in the attachments.
    const statistic = market.runners[0] && statisticOf(market.runners[0]);
    // The map keeps the order in which the statistics first occur, and each group keeps the order
    // of its markets.
    if (statistic) groups.set(statistic, [...(groups.get(statistic) ?? []), market]);
  }
  return groups;
}

function describeSeason(subject: PlayerOfEvent) {
  // Averages are worked out only for statistics that have a market, as marketTypes has no others.
  const averages = [...subject.marketTypes.keys()].map((statistic) => ({
    title: statisticWords[statistic].label,
    value: averageOf(subject, statistic),
  }));
  // If no average is above zero the whole section goes, so that its title never stands over
  // nothing.
  const values = averages.filter(({ value }) => value > 0);
  return values.length > 0 ? [{ title: 'Season averages', values }] : [];
}

/** Analysts follow American football only. */
function describeInsights(world: World, subject: PlayerOfEvent): PlayerInsights | undefined {
  const { event, player, team } = subject;
  if (event.eventTypeId !== EventTypeId.AMERICAN_FOOTBALL) return undefined;
  const opponent = event.home.teamId === team.teamId ? event.away : event.home;
  // The comparison is made first and then held against the player's side. Expected 24 for home and
  // 20 for away makes a home player's team the favourite, true === true, and an away player's not.
  // Equal expectations count for the away side.
  const isFavourite = event.expected.home > event.expected.away === (team.teamId === event.home.teamId);
  const isPassing = ['QB', 'WR', 'TE'].includes(player.position);
  return {
    gameScript: isFavourite
      ? {
          header: `${team.shortName} should play with a lead`,
          text: `Teams that lead run more. Expect the ${team.shortName} to keep the clock going late, which helps ${isPassing ? 'short passes' : 'the run'}.`,
        }
      : {
          header: `${team.shortName} may have to catch up`,
          text: `Teams that trail pass more. Against the ${opponent.shortName}, ${player.name} could see ${isPassing ? 'more' : 'fewer'} chances late.`,
        },
    comparedDefenseType: isPassing ? 'coverage' : 'defense',
    comparedTeam: opponent.shortName,
    pastEvents: listSimilarEvents(world, subject),
  };
}

/** All that is known of a player only goes to who asks for them. */
function toPlayer(world: World, markets: readonly Market[], { hasHistory, ...place }: PlayerInEvent): PlayerCardPlayer {
  const { event, player, team } = place;
  const { playerId, name, number, position } = player;
  // The markets are those of all the chosen events, not of this player alone, so a statistic can
  // turn up here that the player has no market on. Each one maps to its market types without
  // repeats.
  const marketTypes = new Map(
    [...groupByStatistic(markets)].map(([statistic, group]) => [
      statistic,
      [...new Set(group.map(({ marketType }) => marketType))],
    ]),
  );
  const subject = { event, player, team, marketTypes };
  // Spreading false adds nothing, so without history the keys stats, pastEvents and pff are absent
  // rather than empty.
  return {
    id: String(playerId),
    name,
    number,
    position,
    positionLong: position,
    team: team.abbreviation,
    jerseySvg: plainJerseyOf(team),
    teamLogo: badgeOf(team),
    selectionIds: markets.flatMap(({ runners }) =>
      runners.filter((runner) => runner.playerId === playerId).map(({ selectionId }) => selectionId),
    ),
    ...(hasHistory && {
      stats: describeSeason(subject),
      pastEvents: listPastEvents(world, subject),
      pff: describeInsights(world, subject),
    }),
  };
}

const prefixes: Readonly<Partial<Record<NonNullable<Runner['side']>, string>>> = { over: 'O', under: 'U' };

function toCardSelection(marketId: string, { selectionId, name, handicap, side, decimalOdds }: Runner) {
  // An over at 22.5 gets the prefix "O" and the handicap 22.5 but no label. A runner with another
  // side, or with none, is labelled by its name instead.
  const handicapPrefix = side && prefixes[side];
  const { decimalDisplayOdds, americanDisplayOdds } = toWireOdds(decimalOdds);
  return {
    marketId,
    selectionId,
    ...(handicapPrefix ? { handicapPrefix } : { label: name }),
    handicap,
    decimalDisplayOdds,
    americanDisplayOdds,
  } satisfies PlayerCardSelection;
}

/** What follows "Will Rafe Corvane...". The client puts in the line, which moves. */
function toQuestion(statistic: Statistic, { lineStep, runners: [runner] }: Market): string {
  const { one, verb } = statisticWords[statistic];
  // A market with a line step keeps placeholders in its question; the others have their number
  // written in below.
  if (lineStep) return `${verb} [under|over] {HANDICAP} ${one}{HANDICAP_PLURALIZATION}?`;
  // A claim above 24.5 asks for "25+", while one above 0.5 rounds up to 1 and asks for a single
  // one. Without a claim the number is 0, which is worded the same way as 1.
  const atLeast = Math.ceil(runner?.claim?.above ?? 0);
  return atLeast > 1 ? `${verb} ${atLeast}+ ${one}s?` : `${verb} a ${one}?`;
}

/**
 * Taking the statistic first lets the result go straight into map over the markets of one group.
 */
const toCardMarket =
  (statistic: Statistic) =>
  (market: Market): PlayerCardMarket => ({
    marketId: market.marketId,
    marketType: market.marketType,
    name: titleOf(market),
    title: toQuestion(statistic, market),
    selections: market.runners.map((runner) => toCardSelection(market.marketId, runner)),
  });

function urlOf({ eventId, eventTypeId, name }: SportEvent, competition: Competition): string {
  const [sport, league, game] = [sportName(eventTypeId), competition.name, name].map(formatStringToSafePathComponent);
  return `/sports/${sport}/${league}/${game}-${eventId}`;
}

function nameTeams({ eventTypeId, home, away }: SportEvent) {
  // The sport's rules decide the order, and the sign goes with it: "@" when the away side stands
  // left, "v" when the home side does.
  return rulesOf(eventTypeId).isAwayFirst
    ? { leftTeam: away.shortName, delimiter: '@', rightTeam: home.shortName }
    : { leftTeam: home.shortName, delimiter: 'v', rightTeam: away.shortName };
}

/**
 * marketTypes is left out because toPlayer works it out from the markets.
 */
interface PlayerInEvent extends Omit<PlayerOfEvent, 'marketTypes'> {
  hasHistory: boolean;
}

/**
 * Event and team travel with each player, so later steps need not search for the side they play
 * on.
 */
const listPlayers = (event: SportEvent) =>
  SIDES.flatMap((side) => event[side].players.map((player) => ({ event, player, team: event[side] })));

/** A player's own id, or that of one of their selections. */
function findPlayerId(markets: readonly Market[], identifier: string | undefined): number | undefined {
  if (identifier === undefined) return undefined;
  const id = Number(identifier);
  // Selections are tried first, so a number that is both a selection's and a player's id means the
  // selection. Text that is not a number becomes NaN, which equals no id, and the document then
  // has no events.
  return markets.flatMap(({ runners }) => runners).find(({ selectionId }) => selectionId === id)?.playerId ?? id;
}

/** The players of a competition's next events and the markets on them; of one player those that they take part in. */
export function createPlayerProps(world: World, competition: Competition, identifier?: string): PlayerPropsDocument {
  const { competitionId, name: competitionName } = competition;
  // The search for the identifier covers all the listed events, as the selection may belong to one
  // beyond the first four.
  const upcoming = listEvents(world, (event) => event.competitionId === competitionId);
  const playerId = findPlayerId(
    upcoming.flatMap((event) => findPlayerMarkets(world, event)),
    identifier,
  );
  // The filter has to run before the cut: a player whose only game is the sixth on the list would
  // otherwise be lost.
  const events = upcoming
    .filter((event) => playerId === undefined || listPlayers(event).some(({ player }) => player.playerId === playerId))
    .slice(0, eventsWithPlayers);
  const markets = events.flatMap((event) => findPlayerMarkets(world, event));
  // Of a player who takes part in several events the first counts.
  const places = new Map(
    events
      .flatMap(listPlayers)
      .toReversed()
      .map((place) => [place.player.playerId, place]),
  );
  // The list was reversed so that the first event overwrites later ones in the map, and is turned
  // back here. A player in several events stands where they occur last: A, B, A gives B, A, with
  // A's details from the first event.
  const players = [...places.values()]
    .toReversed()
    .map((place) =>
      toPlayer(world, markets, { ...place, hasHistory: [undefined, place.player.playerId].includes(playerId) }),
    );

  // playersInEvent keeps the order of the list, which playersMap can't do, as objects put
  // whole-number keys in ascending order.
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
          teams: nameTeams(event),
          competitionName,
          url: urlOf(event, competition),
          gamelines: layOutGamelines(world, event),
        },
      ]),
    ),
    playersMap: Object.fromEntries(players.map((player) => [player.id, player])),
    teamsMap: Object.fromEntries(
      events.flatMap((event) =>
        SIDES.map((side) => [event[side].teamId, { ...toLiveTeam(event[side]), jerseyBg: 'light' }]),
      ),
    ),
    playersInEvent: players,
    statPillToMarketsMap: Object.fromEntries(
      [...groupByStatistic(markets)].map(([statistic, group]) => [
        statisticWords[statistic].label,
        group.map(toCardMarket(statistic)),
      ]),
    ),
    attachments: attachLive(
      world,
      markets.map(({ marketId }) => marketId),
    ),
  };
}
