import { HostType } from '#/config/environment/hostTypes';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Refusal } from '../../refusal.ts';
import type { World } from '../../world/worldTypes.ts';
import { fetchMyBets } from '../betting/myBets.ts';
import { createApplicationContext } from './applicationContext.ts';
import { createCompetitionLayout } from './competitionPage.ts';
import { createEventLayout, isBuilderOffered } from './eventPage.ts';
import { createInPlayLayout } from './inPlayPage.ts';
import { createHomePage } from './homePage.ts';
import { createCustomPage, createSportPage, layOutManagedPage } from './managedPage.ts';
import { createProductLayout, listOtherProducts } from './otherProducts.ts';
import { crossSell } from '../regions/products.ts';
import { listRemarks } from './remarks.ts';
import { listLiveEvents } from './worldLists.ts';
import { listNextRaces } from '../gateway/races.ts';
import { liveData, regionOf, service, type ServiceCall } from '../service.ts';
import { attach, attachEvent } from '../wire/attachments.ts';

/** A layout with remarks, and with the markets, events and competitions that it points to. */
function createDocument(
  world: World,
  { layout, marketIds }: { layout: object; marketIds: readonly string[] },
  attachments: object = attach(world, marketIds),
) {
  return liveData({ layout: { ...layout, marketBlurbs: listRemarks(world) }, attachments });
}

function found<Item>(item: Item | undefined, name: string): Item {
  if (item === undefined) throw new Refusal(404, `There is no such ${name}.`);
  return item;
}

function findManagedPage({ world, query: { customPageId, eventTypeId }, headers }: ServiceCall) {
  if (customPageId) return createCustomPage(world, customPageId);
  if (eventTypeId) return createSportPage(world, Number(eventTypeId));
  return createHomePage(world, Boolean(crossSell[regionOf({ headers }) ?? '']?.racing));
}

export const sbApiService = service(HostType.SB_API, {
  'GET /application-context': ({ world, query, headers }) =>
    createApplicationContext(world, (query.dataEntries ?? '').split(','), regionOf({ headers })),

  /** With `customPageId` or `eventTypeId` the page of that name or sport, else the home page. */
  'GET /content-managed-page': (call) => {
    const { world } = call;
    const page = layOutManagedPage(found(findManagedPage(call), 'page'));
    return createDocument(world, page, { ...attach(world, page.marketIds), upcomingRaces: listNextRaces(world) });
  },

  'GET /competition-page': ({ world, query }) => {
    const competition = found(world.competitions.get(Number(query.competitionId)), 'competition');
    return createDocument(world, createCompetitionLayout(world, competition));
  },

  'GET /event-page': ({ world, query }) => {
    const event = found(world.events.get(Number(query.eventId)), 'event');
    const hasBetBuilder = isBuilderOffered(event, (name) => query[name] === 'true');
    const page = createEventLayout(world, event, { tabName: query.tab, hasBetBuilder });
    return createDocument(world, page, attachEvent(world, event, page.marketIds));
  },

  'GET /in-play': ({ world, query, headers }) => {
    const eventTypeId = query.eventTypeId ? Number(query.eventTypeId) : undefined;
    const productLayout = createProductLayout(world, eventTypeId);
    if (productLayout) return liveData({ layout: productLayout });
    const isAskedFor = ({ id }: { id: number }) =>
      query[id === EventTypeId.RACING ? 'includeRacing' : 'includeLiveCasino'] === 'true';
    const otherTabs = listOtherProducts(regionOf({ headers })).filter(isAskedFor);
    return createDocument(
      world,
      createInPlayLayout(world, eventTypeId, query.includeTabs === 'true' ? otherTabs : undefined),
    );
  },

  'GET /fetch-my-bets': fetchMyBets,

  'GET /in-play/counter': ({ world }) => ({ counter: listLiveEvents(world).length }),
});
