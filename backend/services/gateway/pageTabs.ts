/*
 * Builds the tabs of the home, live, competition and sport pages and answers with them. Each page
 * function returns PageTab records whose create function lays out the content later; answerTabs
 * picks one tab, and fillTab runs its create and attaches the data of the markets it names.
 * Content is put together from the bottom up, with empty sections and pills dropped on the way and
 * market ids joined at each level. An id lost on that way would leave prices on the page without
 * their market data, as attach works from those ids alone.
 */
import { RouteNames } from '#/config/routes/routeNames';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { DataDrivenUiItem, TabRecord } from '#/pages/dataDriven/screenState/screenStateTypes';
import { casinoZones } from '../casino/games.ts';
import type { Competition, Market, SportEvent, World } from '../../world/worldTypes.ts';
import { liveTables } from '../content/otherProducts.ts';
import { pageIdOf } from '../content/pageIds.ts';
import { crossSell } from '../content/products.ts';
import { listStarPlayers } from '../content/starPlayers.ts';
import { listCompetitions, listEvents, listFutures, listLiveEvents, listSports } from '../content/worldLists.ts';
import { attach, sportName } from '../wire/attachments.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { toUpcomingRacesRecords } from '#/services/documents/records/raceRecords';
import { type Content, joinContent, layOutEvents, layOutRunners } from './marketItems.ts';
import { listNextRaces } from './races.ts';

/** A tab as the pages name it; its content is laid out when it is asked for. */
export interface PageTab extends Pick<
  TabRecord,
  'id' | 'label' | 'icon' | 'competitionIds' | 'count' | 'eventIds' | 'metadata'
> {
  /**
   * Run by fillTab, so a tab that is merely listed costs no layout.
   */
  create(): Content;
}

export const POLLING_IN_SECONDS = 60;
/** Every page ends with the regulator's words. */
export const footer = { component: 'AppFooter' };

/**
 * How many games a competition shows on its sport's tab before the link to the rest.
 */
const GAMES_SHOWN = 5;
/**
 * Counts events as well as markets, because playerProps takes one market from each event.
 */
const PROPS_SHOWN = 3;
const NEXT_GAMES_SHOWN = 3;

const sportIcons: Readonly<Partial<Record<number, string>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: 'americanFootball',
  [EventTypeId.BASEBALL]: 'baseball',
  [EventTypeId.BASKETBALL]: 'basketball',
  [EventTypeId.FOOTBALL]: 'soccer',
  [EventTypeId.ICE_HOCKEY]: 'iceHockey',
  [EventTypeId.TENNIS]: 'tennis',
};
const componentIcon = (src: string) => ({ src, srcType: 'component' });
export const iconOf = (eventTypeId: number) => componentIcon(sportIcons[eventTypeId] ?? 'genericSport');

export const routeToSport = (eventTypeId: number) => ({
  name: RouteNames.SPORT,
  routeParams: { eventTypeName: formatStringToSafePathComponent(sportName(eventTypeId)) },
});
const routeToCompetition = (competition: Competition) => ({
  name: RouteNames.CUSTOM_CMS_PAGE,
  routeParams: { customPageId: pageIdOf(competition) },
});

const link = (label: string, route: object): DataDrivenUiItem => ({ component: 'LinkRow', label, route });
const noContent: Content = { items: [], marketIds: [] };

/** A section that can be closed; nothing where it would be empty. */
export function section(
  id: string,
  title: string,
  icons: readonly object[],
  content: Content,
  isClosed = false,
): Content {
  if (content.items.length === 0) return noContent;
  const item = { component: 'Collapsible', id, title, icons, isCollapsedByDefault: isClosed, content: content.items };
  return { items: [item], marketIds: content.marketIds };
}

/**
 * Takes the competition first and returns a test for events, so it can be handed straight to
 * listEvents or filter.
 */
const isIn =
  ({ competitionId }: Competition) =>
  (event: SportEvent) =>
    event.competitionId === competitionId;

function competitionGames(world: World, competition: Competition): Content {
  const events = listEvents(world, isIn(competition));
  // Events without main markets drop out after the cut to five, so fewer may be shown.
  const { items, marketIds } = layOutEvents(world, events.slice(0, GAMES_SHOWN));
  // The link is added only below games. By itself it would count as an item and keep section from
  // dropping an empty competition.
  const content = {
    items: items.length > 0 ? [...items, link(`See all ${competition.name}`, routeToCompetition(competition))] : [],
    marketIds,
  };
  const { competitionId, eventTypeId, name } = competition;
  return section(`games-${competitionId}`, name, [iconOf(eventTypeId)], content);
}

/**
 * Judged by the first runner, which stands for the rest; a market without runners fails the test.
 */
const isOnPlayers = ({ winners, runners: [runner] }: Market) => winners === 'any' && runner?.playerId !== undefined;

/** Whom the next games' players are bet on most. */
function playerProps(world: World, events: readonly SportEvent[]): Content {
  // Takes the first fitting market of each event, and no entry for an event that has none.
  const markets = events.flatMap((event) => {
    const market = findOpenMarkets(world, event.marketIds).find(isOnPlayers);
    return market ? [{ event, market }] : [];
  });
  // The cut comes after events without such a market are gone: if the second, fifth, sixth and
  // ninth events have one, the second, fifth and sixth are shown.
  return joinContent(
    markets
      .slice(0, PROPS_SHOWN)
      .map(({ event, market }) => section(`props-${event.eventId}`, event.name, [], layOutRunners(world, market))),
  );
}

const futuresOf = (world: World, { competitionId }: Competition): Content =>
  joinContent(listFutures(world, competitionId).map((market) => layOutRunners(world, market)));

interface Pill {
  label: string;
  content: Content;
}

/** Filters over what follows them, as many as there is content for. */
function withPills(id: string, pills: readonly Pill[]): Content {
  // Works on content that is already laid out, since whether a pill is needed shows only in its
  // items.
  const filled = pills.filter(({ content }) => content.items.length > 0);
  const [first] = filled;
  // With nothing filled there is no content, and with one filled pill its content stands without a
  // bar, as there would be nothing to choose between. From two on the bar is made.
  if (!first || filled.length === 1) return first?.content ?? noContent;
  // Each pill keeps its own market ids, so the page can tell which belong to the chosen one.
  const items = filled.map(({ label, content }) => ({
    id: `${id}-${formatStringToSafePathComponent(label)}`,
    label,
    content: content.items,
    marketIds: content.marketIds,
  }));
  // The bar as a whole names the markets of all its pills, without duplicates, so data is attached
  // for the ones not yet chosen too.
  const { marketIds } = joinContent(filled.map(({ content }) => content));
  return { items: [{ component: 'PillBar', id, items }], marketIds };
}

/** Whom people come to see; each leads to all bets on them. */
function featuredPlayers(world: World, competitions: readonly Competition[]): Content {
  // Takes the first competition that has star players; those of later ones are not shown. The
  // competition is passed as the id of its page.
  const [first] = competitions.flatMap((competition) => {
    const players = listStarPlayers(world, competition);
    return players.length > 0 ? [{ players, competition: pageIdOf(competition) }] : [];
  });
  return first ? { items: [{ component: 'FeaturedPlayerCarousel', ...first }], marketIds: [] } : noContent;
}

function sportContent(world: World, eventTypeId: number): Content {
  const competitions = listCompetitions(world, eventTypeId);
  // The order here is the order of the pills, and the first filled one leads. All three contents
  // are laid out before withPills drops the empty ones.
  const markets = withPills(`pills-${eventTypeId}`, [
    { label: 'Games', content: joinContent(competitions.map((competition) => competitionGames(world, competition))) },
    {
      label: 'Player Props',
      content: playerProps(
        world,
        listEvents(world, (event) => event.eventTypeId === eventTypeId),
      ),
    },
    { label: 'Futures', content: joinContent(competitions.map((competition) => futuresOf(world, competition))) },
  ]);
  return joinContent([featuredPlayers(world, competitions), markets]);
}

const popularParlays: Content = { items: [{ component: 'ParlayCarouselUnderTabs' }], marketIds: [] };

const liveNews: Content = {
  items: [
    {
      component: 'Announcement',
      displayTitle: 'Watch your bets play out',
      body: 'Scores, clocks and prices of every game that is on right now, in one place.',
      button: true,
      buttonText: 'Live now',
      route: { name: RouteNames.LIVE },
    },
  ],
  marketIds: [],
};

/** Where races can be bet on. */
function nextRaces(world: World, region: string): Content {
  // A region without an entry in crossSell is treated like one without racing.
  if (!crossSell[region]?.racing) return noContent;
  const raceCardData = Object.values(toUpcomingRacesRecords(listNextRaces(world)));
  return { items: [{ component: 'UpcomingRaces', raceCardData }], marketIds: [] };
}

const casinoTables = (): Content => ({
  items: liveTables.map(({ name }) => ({
    ...link(`Live ${name}`, { name: RouteNames.CASINO }),
    showHorizontalSeparator: true,
  })),
  marketIds: [],
});

const casinoGames = (): Content => ({
  items: casinoZones.map((zoneData) => ({ component: 'CasinoZoneGames', zoneData })),
  marketIds: [],
});

/** What the live page has beside sports. */
function productTabs(world: World, region: string): PageTab[] {
  const casino = { id: 'live-casino', label: 'Live Casino', icon: componentIcon('casino'), create: casinoTables };
  // Checks the region again when it runs, which changes nothing here, as the racing tab is listed
  // under the same condition.
  const create = () => nextRaces(world, region);
  const racing = { id: 'live-racing', label: 'Racing', icon: componentIcon('horseRacing'), create };
  // The empty object stands in for an unknown region, so both flags are undefined and no tab is
  // added.
  const { casino: hasCasino, racing: hasRacing } = crossSell[region] ?? {};
  return [...(hasCasino ? [casino] : []), ...(hasRacing ? [racing] : [])];
}

/** What is on, then what comes next, of every sport. */
function popularContent(world: World, region: string): Content {
  // One part for each sport, in the order of listSports. A sport whose games have no main markets
  // still gives a part, but an empty one, so it keeps its place in the order below.
  const parts = listSports(world).map((eventTypeId) => {
    const events = listEvents(world, (event) => event.eventTypeId === eventTypeId).slice(0, 2);
    const { items, marketIds } = layOutEvents(world, events);
    const all = link(`See all ${sportName(eventTypeId)}`, routeToSport(eventTypeId));
    const content = { items: items.length > 0 ? [...items, all] : [], marketIds };
    return section(`popular-${eventTypeId}`, sportName(eventTypeId), [iconOf(eventTypeId)], content);
  });
  // The defaults cover a world with fewer than two sports. With four sports the page reads: first,
  // parlays, second, news, third, fourth, races. With one, the parlays and the news follow each
  // other.
  const [first = noContent, second = noContent, ...others] = parts;
  return joinContent([first, popularParlays, second, liveNews, ...others, nextRaces(world, region)]);
}

export function homeTabs(world: World, region: string): PageTab[] {
  // These records are made for each request, but what a sport's tab shows is worked out in create.
  const sports = listSports(world).map((eventTypeId) => ({
    id: `home-${eventTypeId}`,
    label: sportName(eventTypeId),
    icon: iconOf(eventTypeId),
    competitionIds: listCompetitions(world, eventTypeId).map(({ competitionId }) => competitionId),
    create: () => sportContent(world, eventTypeId),
  }));
  const icon = componentIcon('trending');
  const popular = { id: 'home-popular', label: 'Popular', icon, create: () => popularContent(world, region) };
  const casino = { id: 'home-casino', label: 'Casino', icon: componentIcon('casino'), create: casinoGames };
  // Popular has to stay in front: answerTabs falls back to the first tab that is there for
  // everybody, and that is what opens when no tab is asked for.
  return [popular, ...sports, ...(crossSell[region]?.casino ? [casino] : [])];
}

const liveGames = (world: World, eventTypeId: number): Content =>
  joinContent(
    listCompetitions(world, eventTypeId).map((competition) => {
      // Narrowed to one competition at a time. One with nothing live yields an empty layout, which
      // section drops.
      const events = listLiveEvents(world, eventTypeId).filter(isIn(competition));
      const { competitionId, name } = competition;
      return section(`live-${competitionId}`, name, [iconOf(eventTypeId)], layOutEvents(world, events));
    }),
  );

/** For whoever comes between two games. */
function nextGames(world: World, eventTypeId: number): Content {
  // Live games are left out because liveTabs puts these right below them, and a game would
  // otherwise stand there twice.
  const events = listEvents(world, (event) => event.eventTypeId === eventTypeId && event.phase !== 'live');
  const content = layOutEvents(world, events.slice(0, NEXT_GAMES_SHOWN));
  return section(`next-${eventTypeId}`, 'Coming Up', [iconOf(eventTypeId)], content);
}

/** All that is on, then a tab for each sport. */
export function liveTabs(world: World, region: string): PageTab[] {
  // A sport with nothing live gets no tab, even if it has games to come.
  const sports = listSports(world).filter((eventTypeId) => listLiveEvents(world, eventTypeId).length > 0);
  const all = {
    id: 'live-all',
    label: 'All',
    icon: componentIcon('liveNow'),
    count: listLiveEvents(world).length,
    create: () => joinContent(sports.map((eventTypeId) => liveGames(world, eventTypeId))),
  };
  const tabs = sports.map((eventTypeId) => ({
    id: `live-${eventTypeId}`,
    label: sportName(eventTypeId),
    icon: iconOf(eventTypeId),
    count: listLiveEvents(world, eventTypeId).length,
    // Unlike the "All" tab, a sport's own tab goes on with its next games.
    create: () => joinContent([liveGames(world, eventTypeId), nextGames(world, eventTypeId)]),
  }));
  // "All" is worth a tab from two sports on; with one it would repeat that sport's live games.
  // With no live sport only the product tabs are left.
  return [...(sports.length > 1 ? [all] : []), ...tabs, ...productTabs(world, region)];
}

export function competitionTabs(world: World, competition: Competition): PageTab[] {
  // Listed once when the tabs are made and shared by games and props, so both show the same
  // events. Futures are looked up when their tab is filled.
  const events = listEvents(world, isIn(competition));
  const id = pageIdOf(competition);
  // All three are returned even when one has nothing to show, so the tabs of a competition's page
  // do not come and go. Their ids start with the page's id, which keeps them apart between
  // competitions.
  return [
    { id: `${id}.games`, label: 'Games', create: () => layOutEvents(world, events) },
    { id: `${id}.props`, label: 'Player Props', create: () => playerProps(world, events) },
    { id: `${id}.futures`, label: 'Futures', create: () => futuresOf(world, competition) },
  ];
}

/** Of a sport's page: the tabs within its "Games" and "Futures" are its competitions. */
export function sportTabs(world: World, eventTypeId: number, group: 'games' | 'futures'): PageTab[] {
  return listCompetitions(world, eventTypeId).flatMap((competition) => {
    const events = listEvents(world, isIn(competition));
    const create = () => (group === 'games' ? layOutEvents(world, events) : futuresOf(world, competition));
    const { competitionId, name } = competition;
    // Asks about the same group that create lays out. The two must change together, or a tab could
    // be listed for content it does not have.
    const hasContent = group === 'games' ? events.length > 0 : listFutures(world, competitionId).length > 0;
    // The group is part of the id because a competition can have a tab under both "Games" and
    // "Futures".
    const tab = { id: `sport-${group}-${competitionId}`, label: name, competitionIds: [competitionId], create };
    return hasContent ? [tab] : [];
  });
}

/** Links name a tab by its label. */
export const deepLinkIdOf = ({ label }: Pick<TabRecord, 'label'>) => formatStringToSafePathComponent(label);
/**
 * Takes create out of the record, as a function has no place in an answer that is sent as data.
 * The rest is copied, so the tab itself is left as it was.
 */
function withoutContent(tab: PageTab): TabRecord {
  const { create: _create, ...record } = tab;
  return { ...record, deepLinkId: deepLinkIdOf(tab) };
}

/** A tab with all that it shows, and what its markets belong to. */
export function fillTab(world: World, tab: PageTab, position: number): TabRecord {
  // Has to come first: the market ids that attach needs are known only once the content is laid
  // out.
  const { items, marketIds } = tab.create();
  const { markets, events, competitions, eventTypes } = attach(world, marketIds);
  // The fields after the spread win over those of the tab. Event ids the tab names itself are
  // kept; otherwise they come from the keys of the attached events, which are strings, so '31'
  // becomes 31.
  return {
    ...withoutContent(tab),
    metadata: { ...tab.metadata, position },
    content: items,
    marketIds,
    eventIds: tab.eventIds ?? Object.keys(events).map(Number),
    eventTypeIds: Object.keys(eventTypes).map(Number),
    marketAttachmentsData: {
      events,
      competitions: competitions as NonNullable<TabRecord['marketAttachmentsData']>['competitions'],
      sportsBookMarkets: markets as NonNullable<TabRecord['marketAttachmentsData']>['sportsBookMarkets'],
    },
  };
}

/** The list of tabs; the chosen one comes whole where that is wanted. */
export function answerTabs(world: World, tabs: readonly PageTab[], tabId: string | undefined, hasContent: boolean) {
  // Accepts the id or the form of the label used in links. Without a tabId neither matches, and
  // the choice falls to isForAll.
  const isAsked = (tab: PageTab) => tab.id === tabId || deepLinkIdOf(tab) === tabId;
  // Nobody sees at first a tab that may not be there for them.
  const isForAll = ({ metadata }: PageTab) => !metadata?.conditionalTabComponentToRender;
  // A tab that was asked for is taken even if it is conditional; the condition counts only for the
  // fallback. Where two tabs match, the first wins.
  const chosen = tabs.find(isAsked) ?? tabs.find(isForAll);
  // At most one tab is filled, found by identity. The others get the same position field, so the
  // order can be read from each record whether filled or not.
  return tabs.map((tab, index) =>
    hasContent && tab === chosen
      ? fillTab(world, tab, index)
      : { ...withoutContent(tab), metadata: { ...tab.metadata, position: index } },
  );
}
