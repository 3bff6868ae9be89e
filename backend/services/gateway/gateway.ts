import { EnvironmentCountry, HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import type { TabRecord } from '#/pages/dataDriven/screenState/screenStateTypes';
import { Refusal } from '../../refusal.ts';
import type { World } from '../../world/worldTypes.ts';
import { findFilmedGame } from '../content/managedPage.ts';
import { findCompetitionByPage } from '../content/pageIds.ts';
import { crossSell } from '../regions/products.ts';
import { listCompetitions, listLiveEvents, listSports } from '../content/worldLists.ts';
import { findEvent } from '../live/findEvent.ts';
import { createPlayerProps, findCompetition } from '../live/players/playerProps.ts';
import { listPromotions } from '../offers/promotions.ts';
import { sportName } from '../wire/attachments.ts';
import { countryOf, liveData, regionOf, service, type ServiceCall } from '../service.ts';
import { competitionTabs, sportTabs } from './competitionTabs.ts';
import { createEventOdds, eventTabs } from './eventOdds.ts';
import { groupBuildTabs } from './groupBuildTabs.ts';
import { homeTabs } from './homeTabs.ts';
import { liveTabs } from './liveTabs.ts';
import { componentIcon, footer, iconOf, POLLING_IN_SECONDS, routeToSport } from './pageParts.ts';
import { answerTabs, deepLinkIdOf, fillTab, type PageTab } from './tabAnswers.ts';

const tabBar = (id: string) => ({ component: 'TabBar', id, pollingInterval: POLLING_IN_SECONDS });

const groupBuilds = {
  label: 'Pass the Leg',
  icon: componentIcon('referAFriend'),
  route: { name: RouteNames.PASS_THE_LEG_LANDING },
};

function popularNavigation(world: World, country: EnvironmentCountry | undefined) {
  const liveNow = { component: 'LiveNowItem', label: 'Live', route: { name: RouteNames.LIVE } };
  const sports = listSports(world).map((eventTypeId) => ({
    label: sportName(eventTypeId),
    icon: iconOf(eventTypeId),
    route: routeToSport(eventTypeId),
  }));
  // Bets with friends are for customers in the United States.
  const products = country === EnvironmentCountry.USA ? [groupBuilds] : [];
  const items = [liveNow, ...sports, ...products].map((item, position) => ({
    ...item,
    metadata: { position: position + 1 },
  }));
  return { component: 'PopNav', layout: 'horizontal', items };
}

function found<Item>(item: Item | undefined, name: string): Item {
  if (item === undefined) throw new Refusal(404, `There is no such ${name}.`);
  return item;
}

const tabsOf = (world: World, tabs: readonly PageTab[], { tabId, includeSelectedTabContent }: ServiceCall['query']) =>
  liveData({ tabs: answerTabs(world, tabs, tabId, includeSelectedTabContent !== 'false') });

function oneTab(world: World, tabs: readonly PageTab[], tabId: string | undefined) {
  const position = tabs.findIndex(({ id }) => id === tabId);
  return liveData(fillTab(world, found(tabs[position], 'tab'), position));
}

/** The groups of a sport's page; each holds a bar with its competitions. */
function sportGroups(world: World, eventTypeId: number): TabRecord[] {
  const groups = [
    { id: 'games', label: 'Games' },
    { id: 'futures', label: 'Futures' },
  ] as const;
  return groups.flatMap(({ id, label }) => {
    const tabs = answerTabs(world, sportTabs(world, eventTypeId, id), undefined, true);
    if (tabs.length === 0) return [];
    const content = [{ ...tabBar(`sport-${id}`), tabs }];
    return [{ id: `sport-${eventTypeId}-${id}`, label, deepLinkId: deepLinkIdOf({ label }), content }];
  });
}

/** A tab of any competition, by the id that holds the competition's page. */
function findCompetitionTabs(world: World, pageId: string | undefined) {
  return competitionTabs(world, found(findCompetitionByPage(world, pageId ?? ''), 'page'));
}

/** Pages that the service lays out piece by piece: their documents name components, the client draws them. */
export const gatewayService = service(HostType.GATEWAY_BASE_URL, {
  'GET /homepage': ({ world, headers }) =>
    liveData({
      content: [
        { component: 'GenerosityShowcase' },
        popularNavigation(world, countryOf({ headers })),
        { component: 'PromoCarousel' },
        tabBar('home'),
        // The odds come first.
        { component: 'AcquisitionTracker' },
        footer,
      ],
      positionedContent: crossSell[regionOf({ headers })]?.casino
        ? [{ component: 'VantroHubFloatingButtonContainer', position: 'BottomRight' }]
        : [],
    }),
  'GET /homepage/tabs': ({ world, query, headers }) => tabsOf(world, homeTabs(world, regionOf({ headers })), query),
  'GET /homepage/tabDetails': ({ world, query, headers }) =>
    oneTab(world, homeTabs(world, regionOf({ headers })), query.tabId),
  'GET /homepage/live-count': ({ world }) => ({ count: listLiveEvents(world).length }),

  'GET /livenow': ({ world, headers }) =>
    liveData({ content: liveTabs({ world, headers }).length > 0 ? [tabBar('live'), footer] : [] }),
  'GET /livenow/tabs': ({ world, query, headers }) => tabsOf(world, liveTabs({ world, headers }), query),
  'GET /livenow/tabDetails': ({ world, query, headers }) => oneTab(world, liveTabs({ world, headers }), query.tabId),

  'GET /page/sport': ({ world, query }) => {
    const eventTypeId = Number(query.eventTypeId);
    if (listCompetitions(world, eventTypeId).length === 0) throw new Refusal(404, 'There is no such page.');
    const bar = { component: 'SimpleTabBar', id: String(eventTypeId), pollingInterval: POLLING_IN_SECONDS };
    const hasOffers = listPromotions(world, undefined, eventTypeId).length > 0;
    return liveData({
      content: [...(hasOffers ? [{ component: 'PromoCarousel', context: { eventTypeId } }] : []), bar, footer],
    });
  },
  'GET /page/sport/tabBar': ({ world, query }) => liveData({ tabs: sportGroups(world, Number(query.tabBarId)) }),
  'GET /page/sport/tabDetails': ({ world, query }) => {
    const tabs = listSports(world).flatMap((eventTypeId) =>
      (['games', 'futures'] as const).flatMap((group) => sportTabs(world, eventTypeId, group)),
    );
    return oneTab(world, tabs, query.tabId);
  },

  'GET /eventpage': ({ world, query }) => liveData(createEventOdds(findEvent(world, Number(query.eventId)))),
  'GET /eventpage/:eventId/tabs': ({ world, params, query }) =>
    tabsOf(world, eventTabs(world, findEvent(world, params.eventId ?? '')), query),

  'GET /page/competition': ({ world, query }) => {
    const { customPageId = '' } = query;
    const competition = found(findCompetitionByPage(world, customPageId), 'page');
    const game = findFilmedGame(world, competition);
    const tracker = game && {
      component: 'MediaTracker',
      context: { eventId: game.eventId, eventTypeId: game.eventTypeId, competitionId: game.competitionId },
    };
    return liveData({
      displayTitle: competition.name,
      content: [...(tracker ? [tracker] : []), tabBar(customPageId), footer],
    });
  },
  'GET /page/competition/tabBar': ({ world, query }) =>
    tabsOf(world, findCompetitionTabs(world, query.tabBarId ?? query.tabId?.split('.')[0]), query),
  'GET /page/competition/tabDetails': ({ world, query }) =>
    oneTab(world, findCompetitionTabs(world, query.tabId?.split('.')[0]), query.tabId),

  'GET /page/passTheLeg': () => liveData({ content: [tabBar('pass-the-leg'), footer] }),
  'GET /page/passTheLeg/tabBar': ({ world, query }) => tabsOf(world, groupBuildTabs(world), query),
  'GET /page/passTheLeg/tabDetails': ({ world, query }) => oneTab(world, groupBuildTabs(world), query.tabId),

  'GET /page/player-page': ({ world, query }) =>
    liveData(createPlayerProps(world, findCompetition(world, query.comp), query.playerIdentifier)),

  'GET /personalization/v1/context/key': () => ({ contextKeys: { competitionsHash: '', popNavHash: '' } }),
});
