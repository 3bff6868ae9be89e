import { MockService } from '#/config/environment/mockService';
import { RouteNames } from '#/config/routes/routeNames';
import type { World } from '../../world/worldTypes.ts';
import { liveTables } from '../content/otherProducts.ts';
import { crossSell } from '../regions/products.ts';
import { regionOf, type ServiceCall } from '../service.ts';
import { listCompetitions, listEvents, listLiveEvents, listSports } from '../content/worldLists.ts';
import { sportName } from '../wire/attachments.ts';
import { isIn } from './competitionTabs.ts';
import { type Content, joinContent, layOutEvents } from './marketItems.ts';
import { componentIcon, iconOf, link, section } from './pageParts.ts';
import { nextRaces } from './races.ts';
import type { PageTab } from './tabAnswers.ts';

const NEXT_GAMES_SHOWN = 3;

/** Of the request: which world, and where its customer is. */
type Place = Pick<ServiceCall, 'world' | 'headers'>;

const casinoTables = (host: string | undefined): Content => ({
  items: liveTables.map(({ name, game }) => ({
    ...link(`Live ${name}`, {
      name: RouteNames.CASINO_QL_GAME,
      routeParams: { quicklaunch: `http://${host}/${MockService.CASINO}/launcher/${game}` },
    }),
    showHorizontalSeparator: true,
  })),
  marketIds: [],
});

/** What the live page has beside sports. */
function productTabs({ world, headers }: Place): PageTab[] {
  const region = regionOf({ headers });
  const showTables = () => casinoTables(headers.host);
  const casino = { id: 'live-casino', label: 'Live Casino', icon: componentIcon('casino'), create: showTables };
  const showRaces = () => nextRaces(world, region);
  const racing = { id: 'live-racing', label: 'Racing', icon: componentIcon('horseRacing'), create: showRaces };
  const { casino: hasCasino, racing: hasRacing } = crossSell[region] ?? {};
  return [...(hasCasino ? [casino] : []), ...(hasRacing ? [racing] : [])];
}

const liveGames = (world: World, eventTypeId: number): Content =>
  joinContent(
    listCompetitions(world, eventTypeId).map((competition) => {
      const events = listLiveEvents(world, eventTypeId).filter(isIn(competition));
      const { competitionId, name } = competition;
      return section(`live-${competitionId}`, name, [iconOf(eventTypeId)], layOutEvents(world, events));
    }),
  );

/** For whoever comes between two games. */
function nextGames(world: World, eventTypeId: number): Content {
  const events = listEvents(world, (event) => event.eventTypeId === eventTypeId && event.phase !== 'live');
  const content = layOutEvents(world, events.slice(0, NEXT_GAMES_SHOWN * world.size));
  return section(`next-${eventTypeId}`, 'Coming Up', [iconOf(eventTypeId)], content);
}

/** All that is on, then a tab for each sport. */
export function liveTabs(place: Place): PageTab[] {
  const { world } = place;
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
    create: () => joinContent([liveGames(world, eventTypeId), nextGames(world, eventTypeId)]),
  }));
  return [...(sports.length > 1 ? [all] : []), ...tabs, ...productTabs(place)];
}
