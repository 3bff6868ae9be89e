import { RouteNames } from '#/config/routes/routeNames';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { Competition, World } from '../../world/worldTypes.ts';
import { casinoZones } from '../casino/games.ts';
import { pageIdOf } from '../content/pageIds.ts';
import { crossSell } from '../regions/products.ts';
import { listStarPlayers } from '../content/starPlayers.ts';
import { listCompetitions, listEvents, listSports } from '../content/worldLists.ts';
import { sportName } from '../wire/attachments.ts';
import { futuresOf, isIn, playerProps } from './competitionTabs.ts';
import { type Content, joinContent, layOutEvents } from './marketItems.ts';
import { componentIcon, iconOf, link, noContent, routeToCompetition, routeToSport, section } from './pageParts.ts';
import { nextRaces } from './races.ts';
import type { PageTab } from './tabAnswers.ts';

const GAMES_SHOWN = 5;
const POPULAR_GAMES_SHOWN = 2;

function competitionGames(world: World, competition: Competition): Content {
  const events = listEvents(world, isIn(competition));
  const { items, marketIds } = layOutEvents(world, events.slice(0, GAMES_SHOWN * world.size));
  const content = {
    items: items.length > 0 ? [...items, link(`See all ${competition.name}`, routeToCompetition(competition))] : [],
    marketIds,
  };
  const { competitionId, eventTypeId, name } = competition;
  return section(`games-${competitionId}`, name, [iconOf(eventTypeId)], content);
}

interface Pill {
  label: string;
  content: Content;
}

/** Filters over what follows them, as many as there is content for. */
function withPills(id: string, pills: readonly Pill[]): Content {
  const filled = pills.filter(({ content }) => content.items.length > 0);
  const [first] = filled;
  if (!first || filled.length === 1) return first?.content ?? noContent;
  const items = filled.map(({ label, content }) => ({
    id: `${id}-${formatStringToSafePathComponent(label)}`,
    label,
    content: content.items,
    marketIds: content.marketIds,
  }));
  const { marketIds } = joinContent(filled.map(({ content }) => content));
  return { items: [{ component: 'PillBar', id, items }], marketIds };
}

/** Whom people come to see; each leads to all bets on them. */
function featuredPlayers(world: World, competitions: readonly Competition[]): Content {
  const [first] = competitions.flatMap((competition) => {
    const players = listStarPlayers(world, competition);
    return players.length > 0 ? [{ players, competition: pageIdOf(competition) }] : [];
  });
  return first
    ? { items: [{ component: 'FeaturedPlayerCarousel', title: 'Featured Players', ...first }], marketIds: [] }
    : noContent;
}

function sportContent(world: World, eventTypeId: number): Content {
  const competitions = listCompetitions(world, eventTypeId);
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
  const { items, marketIds } = joinContent([featuredPlayers(world, competitions), markets]);
  // With the rewards that are for the sport.
  return { items: [{ component: 'FilteredContent', content: [{ component: 'RewardHeader' }, ...items] }], marketIds };
}

/** In both their places: switches of the app decide which one is taken. */
const popularParlays: Content = {
  items: [{ component: 'ParlayCarousel' }, { component: 'ParlayCarouselUnderTabs' }],
  marketIds: [],
};

const liveNews: Content = {
  items: [
    {
      component: 'Announcement',
      displayTitle: 'Watch your bets play out',
      body: 'Scores, clocks and prices of every game that is on right now, in one place. Many of them can be watched.',
      button: true,
      buttonText: 'Live now',
      route: { name: RouteNames.LIVE },
    },
  ],
  marketIds: [],
};

const casinoGames = (): Content => ({
  items: casinoZones.map((zoneData) => ({
    component: zoneData.layout === '2_row' ? 'CasinoCollectionGrid' : 'CasinoCollectionDefault',
    zoneData,
  })),
  marketIds: [],
});

/** What is on, then what comes next, of every sport. */
function popularContent(world: World, region: string): Content {
  const parts = listSports(world).map((eventTypeId) => {
    const events = listEvents(world, (event) => event.eventTypeId === eventTypeId).slice(
      0,
      POPULAR_GAMES_SHOWN * world.size,
    );
    const { items, marketIds } = layOutEvents(world, events);
    const { name, routeParams } = routeToSport(eventTypeId);
    // Without its tab the page would open where the customer has left it, maybe among the futures.
    const all = link(`See all ${sportName(eventTypeId)}`, { name, routeParams: { ...routeParams, tab: 'games' } });
    const content = { items: items.length > 0 ? [...items, all] : [], marketIds };
    return section(`popular-${eventTypeId}`, sportName(eventTypeId), [iconOf(eventTypeId)], content);
  });
  const [first = noContent, second = noContent, ...others] = parts;
  return joinContent([first, popularParlays, second, liveNews, ...others, nextRaces(world, region)]);
}

/** What is popular, then a tab for each sport and for the casino. */
export function homeTabs(world: World, region: string): PageTab[] {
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
  return [popular, ...sports, ...(crossSell[region]?.casino ? [casino] : [])];
}
