/*
 * Answers searches in tabs, searches within a page, autocompletion and trending terms. For a
 * search, answerWith corrects slips in the term against the names on offer, and findResults
 * collects competitions, futures and events with the markets to display. createAnswer then cuts
 * out the requested page and attaches what its markets need. Both kinds of search share this path
 * and differ in how they narrow the results.
 */
import { HostType } from '#/config/environment/hostTypes';
import type { SearchAnswer, SearchBannerRecord } from '#/services/search/searchDocuments';
import { SupportedLinkTypes } from '#/store/static/linkTypes';
import { Refusal } from '../../refusal.ts';
import type { Competition, Runner, SportEvent, World } from '../../world/worldTypes.ts';
import {
  type Display,
  displayAlone,
  displayEvents,
  displayPlayers,
  findMainMarkets,
  marketIdsOf,
} from '../content/displays.ts';
import { listEvents, listFutures, listSports } from '../content/worldLists.ts';
import { findPlayerMarkets } from '../live/players/playerMarkets.ts';
import { requireRegion, service, type ServiceCall } from '../service.ts';
import { attach, sportName } from '../wire/attachments.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { posterOf } from '../wire/pictures.ts';
import { correctSlips, emphasise, hasWords } from './words.ts';

type Result = NonNullable<NonNullable<SearchAnswer['response']>['results']>[number];
type Query = ServiceCall['query'];

/** The content management's mark of a competition among events. */
const competitionCategory = 64;
const eventsOfCompetition = 5;
const marketsOfEvent = 3;
const all = { id: 0, title: 'All' };

const sportOf = ({ eventTypeId }: { eventTypeId: number }) => ({ id: eventTypeId, name: sportName(eventTypeId) });

function toCompetitionResult(world: World, competition: Competition): Result {
  const { competitionId, name } = competition;
  // All the competition's events are listed first and then cut to five for display.
  const events = listEvents(world, (event) => event.competitionId === competitionId);
  return {
    resultId: competitionId,
    type: 'COMPETITION',
    subtype: 'COMPETITION',
    title: name,
    eventCategory: competitionCategory,
    competition: { id: competitionId, name },
    sport: sportOf(competition),
    display: displayEvents(world, events.slice(0, eventsOfCompetition)),
  };
}

/**
 * Finds a game's markets through its players' names. An empty list means that no player matched or
 * that no market concerns those who did, and displayOf then tries its other ways.
 */
function displayMarketsOfPlayers(world: World, event: SportEvent, term: string): Display[] {
  const players = [event.home, event.away]
    .flatMap(({ players: own }) => own)
    .filter(({ name }) => hasWords(name, term));
  if (players.length === 0) return [];
  // The type admits undefined because a runner may have no playerId; the set itself holds just ids
  // of matching players, so such runners don't match.
  const ids = new Set<number | undefined>(players.map(({ playerId }) => playerId));
  const isMeant = ({ playerId }: Runner) => ids.has(playerId);
  return findPlayerMarkets(world, event)
    .filter(({ runners }) => runners.some(isMeant))
    .map((market) => displayPlayers(market, isMeant));
}

/** By what a game is found, beside its players and markets. */
const describeEvent = (world: World, { name, competitionId, eventTypeId }: SportEvent) =>
  [name, world.competitions.get(competitionId)?.name, sportName(eventTypeId)].join(', ');

/** "Total points", "Lumens moneyline". */
function findNamedMarkets(world: World, event: SportEvent, term: string) {
  // The market's name is matched together with the game's description, so a term may take one word
  // from the team and another from the market.
  const description = describeEvent(world, event);
  return findOpenMarkets(world, event.marketIds)
    .filter(({ marketName }) => hasWords(`${description}, ${marketName}`, term))
    .slice(0, marketsOfEvent);
}

/** What is meant of the game: a player's markets, its main ones, or those of that name; nothing where it isn't meant. */
export function displayOf(world: World, event: SportEvent, term: string): Display[] {
  // Players go first because their markets are the narrowest reading of a term. The named markets
  // are tried last, when the game's description alone doesn't match.
  const ofPlayers = displayMarketsOfPlayers(world, event, term);
  if (ofPlayers.length > 0) return ofPlayers;
  if (!term || hasWords(describeEvent(world, event), term)) return displayEvents(world, [event]);
  return findNamedMarkets(world, event, term).map(displayAlone);
}

function toEventResult(world: World, event: SportEvent, display: Display[]): Result {
  const { eventId, competitionId, name, openDate } = event;
  return {
    resultId: eventId,
    type: 'EVENT',
    subtype: event.phase === 'live' ? 'IN_PLAY' : 'UPCOMING',
    title: name,
    startDate: openDate,
    competition: { id: competitionId, name: world.competitions.get(competitionId)?.name },
    sport: sportOf(event),
    display,
  };
}

const describeCompetition = ({ name, eventTypeId }: Competition) => `${name}, ${sportName(eventTypeId)}`;

/** "Tennis futures", "Larkspur Open winner". Who names a competition alone is shown its games. */
function findFutures(world: World, competition: Competition, term: string): Result[] {
  // A term that the competition's own description satisfies gives no futures, as
  // toCompetitionResult covers it. With "winner" added, the description alone no longer matches
  // and the futures are searched.
  const { competitionId, name } = competition;
  const description = describeCompetition(competition);
  if (hasWords(description, term)) return [];
  return listFutures(world, competitionId)
    .filter(({ marketName }) => hasWords(`${description}, ${marketName}, futures`, term))
    .map((market) => ({
      resultId: market.eventId,
      type: 'EVENT',
      subtype: 'UPCOMING',
      title: name,
      competition: { id: competitionId, name },
      sport: sportOf(competition),
      display: [displayAlone(market)],
    }));
}

/** Competitions, futures, then events in the order in which they start; those that only have such a market come last. */
function findResults(world: World, term: string, isWanted: (item: Competition | SportEvent) => boolean): Result[] {
  // The same test narrows competitions and events, so it may rely just on fields that it can look
  // up on both.
  const competitions = [...world.competitions.values()].filter(isWanted);
  const events = listEvents(world, isWanted).flatMap((event) => {
    const display = displayOf(world, event, term);
    // With a term, an event without anything to display is no result. Without a term it stays,
    // even with an empty display.
    return display.length > 0 || !term ? [{ event, display }] : [];
  });
  // Splits the events in two for the order below: those whose description matches the term go
  // ahead of those found through a player or a market name. Both halves keep the order of
  // listEvents.
  const isNamed = ({ event }: (typeof events)[number]) => !term || hasWords(describeEvent(world, event), term);
  return [
    ...competitions
      .filter((competition) => hasWords(describeCompetition(competition), term))
      .map((competition) => toCompetitionResult(world, competition)),
    ...competitions.flatMap((competition) => findFutures(world, competition, term)),
    ...[...events.filter(isNamed), ...events.filter((found) => !isNamed(found))].map(({ event, display }) =>
      toEventResult(world, event, display),
    ),
  ];
}

interface Selected {
  selectedTab: string;
  selectedPill: string;
}

function createAnswer(
  world: World,
  found: readonly Result[],
  query: Query & { term: string },
  { selectedTab, selectedPill }: Selected,
) {
  // The query holds text, so the numbers are converted here. A startIndex of 20 with the default
  // page size takes results 20 to 39, counted from 0. In the header, found counts this page and
  // totalResults the whole list.
  const startIndex = Number(query.startIndex ?? 0);
  const pageSize = Number(query.pageSize ?? 20);
  const results = found.slice(startIndex, startIndex + pageSize);
  // Attachments are gathered from the page's results alone, not from everything found.
  const { markets, competitions, events } = attach(
    world,
    results.flatMap(({ display }) => marketIdsOf((display ?? []) as Display[])),
  );
  return {
    header: {
      found: results.length,
      pageSize,
      startIndex,
      query: query.term,
      selectedTab,
      selectedPill,
      totalResults: found.length,
    },
    results,
    attachments: { markets, competitions, events, marketBlurbs: { competitions: {}, markets: {} } },
    banners: [],
  };
}

/** Who looks for a sport is led to its page, too. */
function bannersFor(world: World, term: string): SearchBannerRecord[] {
  // The term must equal the sport's whole name, apart from case and surrounding spaces; a term
  // that merely contains the name brings no banner.
  const sport = listSports(world).find((id) => sportName(id).toLowerCase() === term.trim().toLowerCase());
  if (!sport) return [];
  const accessibilityLabel = `Everything in ${sportName(sport).toLowerCase()}: games, leagues and futures`;
  const link = { id: sport, linkType: SupportedLinkTypes.IN_APP, linkIdentifier: { eventTypeId: sport } };
  return [{ image: posterOf(`Everything in ${sportName(sport).toLowerCase()}`, '#155e4b'), accessibilityLabel, link }];
}

/** All results, or those of one sport and one competition. */
function searchByTabs(world: World, term: string, query: Query): SearchAnswer {
  // An empty term answers with no tabs and no results, unlike the search on a page, where it
  // brings everything in scope.
  if (!term) return { response: { tabs: [], ...createAnswer(world, [], { ...query, term }, noneSelected) } };
  const found = findResults(world, term, () => true);
  // Sports without a result get no tab. This must use the unfiltered list, or choosing a tab would
  // make the others vanish.
  const sports = listSports(world).filter((id) => found.some(({ sport }) => sport?.id === id));
  const tabs = [all.title, ...sports.map(sportName)].map((title, index) => ({ id: String(index), title }));
  // The query names a tab by its title. A title that isn't among the tabs, perhaps because the new
  // term has no results there, falls back to All.
  const selectedTab = tabs.find(({ title }) => title === query.selectedTab)?.title ?? all.title;
  const ofTab = found.filter(({ sport }) => selectedTab === all.title || sport?.name === selectedTab);

  // Keyed by id, so a competition with many events yields one pill. It is built from the tab's
  // results before the pill narrows them, which keeps the other pills available.
  const competitions = new Map(
    ofTab.flatMap(({ competition }) => (competition ? [[competition.id, competition]] : [])),
  );
  const pills = [all, ...[...competitions.values()].map(({ id = 0, name: title = '' }) => ({ id, title }))];
  const selectedPill = pills.find(({ title }) => title === query.competitionPill)?.title ?? all.title;
  const ofPill = ofTab.filter(({ competition }) => selectedPill === all.title || competition?.name === selectedPill);
  // The order of the spreads matters: banners must follow createAnswer, whose own list is empty.
  // Pills are sent if the query asks for them and there are at least two competitions to choose
  // from.
  return {
    response: {
      tabs,
      ...createAnswer(world, ofPill, { ...query, term }, { selectedTab, selectedPill }),
      banners: bannersFor(world, term),
      ...(query.includeCompetitionPills === 'true' && competitions.size > 1 && { pills }),
    },
  };
}

/**
 * Declared after searchByTabs, which uses it; that works because the function runs once the module
 * has loaded.
 */
const noneSelected: Selected = { selectedTab: '', selectedPill: '' };
/**
 * Maps the query's parameter to the field it is compared with. The order counts: if several are
 * sent, searchOnPage uses the first one listed here.
 */
const scopes = { competitionIds: 'competitionId', eventTypeIds: 'eventTypeId', eventIds: 'eventId' } as const;

/** What belongs to the page that the customer came from; without a term, all of it. */
function searchOnPage(world: World, term: string, query: Query): SearchAnswer {
  const name = (Object.keys(scopes) as (keyof typeof scopes)[]).find((key) => query[key] !== undefined);
  if (!query.pageType || !name) throw new Refusal(400, 'A search on a page needs its kind and what it is about.');
  // Ids are compared as text, so "12,15" matches the numbers 12 and 15. An item without the field
  // compares as "undefined" and so falls out of scope for numeric ids.
  const ids = (query[name] ?? '').split(',');
  const isInScope = (item: Partial<Record<(typeof scopes)[typeof name], number>>) =>
    ids.includes(String(item[scopes[name]]));
  const results = findResults(world, term, isInScope);
  return { response: { ...createAnswer(world, results, { ...query, term }, noneSelected), tabs: null } };
}

const unique = <Item>(items: readonly Item[]) => [...new Set(items)];

/** Of players those that can be bet on: nothing would be found of the others. */
function listNames(world: World): string[] {
  // Collects the words that a search can lead to. They serve both to correct slips and to complete
  // what is typed.
  const teams = listEvents(world).flatMap(({ home, away }) => [home, away]);
  const runners = listEvents(world).flatMap((event) =>
    findPlayerMarkets(world, event).flatMap((market) => market.runners),
  );
  const onOffer = new Set(runners.map(({ playerId }) => playerId));
  const players = teams.flatMap((team) => team.players).filter(({ playerId }) => onOffer.has(playerId));
  const futures = [...world.competitions.keys()].flatMap((competitionId) => listFutures(world, competitionId));
  const markets = [...listEvents(world).flatMap((event) => findMainMarkets(world, event)), ...futures];
  // The order carries over to autocompletion, which takes the first matches: sports, competitions,
  // teams, players, then market names. A name that occurs twice keeps its first place.
  return unique([
    ...listSports(world).map(sportName),
    ...[...world.competitions.values(), ...teams, ...players].map(({ name }) => name),
    ...markets.map(({ marketName }) => marketName),
  ]);
}

const trendingTerms = 5;

/**
 * Wraps either search in the steps they share: check the region, correct the term, search, then
 * put the typed term back into the header.
 */
const answerWith =
  (search: typeof searchByTabs) =>
  (call: ServiceCall): SearchAnswer => {
    requireRegion(call);
    // The routes without :term have no such parameter, so the term defaults to an empty text.
    const { term = '' } = call.params as { term?: string };
    const { response, ...answer } = search(call.world, correctSlips(term, listNames(call.world)), call.query);
    // The screen knows its question by the words that were typed.
    return { ...answer, response: response && { ...response, header: { ...response.header, query: term } } };
  };

export const searchService = service(HostType.SEARCH_SERVICE, {
  'GET /search/autocomplete': (call) => {
    requireRegion(call);
    const { q = '', pageSize = '7' } = call.query;
    const names = listNames(call.world);
    // The corrected text is used both to filter and to emphasise, so the marked words are those
    // that led to the match.
    const meant = correctSlips(q, names);
    const found = names.filter((name) => hasWords(name, meant));
    return { autocompleteResults: found.slice(0, Number(pageSize)).map((name) => emphasise(name, meant)) };
  },
  'GET /search/trending': (call) => {
    requireRegion(call);
    // Home teams in the order of the events. Repeats are removed before the cut, so a team with
    // several home games doesn't use up more than one of the five places.
    const names = listEvents(call.world).map(({ home }) => home.name);
    return { trendingTerms: unique(names).slice(0, trendingTerms) };
  },
  'GET /search/tabs': answerWith(searchByTabs),
  'GET /search/tabs/:term': answerWith(searchByTabs),
  'GET /search/contextual': answerWith(searchOnPage),
  'GET /search/contextual/:term': answerWith(searchOnPage),
});
