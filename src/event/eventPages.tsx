import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { codeForm, numberForm } from '#/navigation/routes/linkParams';
import { screenConfig, textOf, withoutHeader } from '#/navigation/routes/screenConfig';
import { browsingTabs } from '#/navigation/tabs/tabRoutes';
import { getCompetitionTitle } from '#/navigation/urls/competitionTitle';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';
import { describeEventPageView } from './analytics/describeEventPageView';
import { EventHeader } from './header/EventHeader';
import { EventHeaderButtons } from './header/EventHeaderButtons';
import { PillsOptions } from './model/eventPageOptions';
import { getEventInPlayByEventId } from './model/eventPlaySelectors';

const eventScreenRouteConfig = screenConfig(({ params }) => {
  const competitionTitle = getCompetitionTitle(params);
  const eventId = eventIdFromEventNameURLPart(textOf(params.eventName));
  return {
    // Without one the container would show the route's name.
    title: '',
    ...(eventId &&
      competitionTitle && {
        headerTitle: () => <EventHeader eventId={String(eventId)} competitionName={competitionTitle} />,
      }),
    headerRight: () => <EventHeaderButtons eventId={eventId} />,
  };
});

export const eventPages = {
  [RouteNames.EVENT]: {
    path: '/sports/:eventTypeName/:competitionName/:eventName',
    screen: lazyScreen(() => import('./screen/EventRouteScreen')),
    tabs: [...browsingTabs, RouteNames.MY_BETS_TAB],
    options: eventScreenRouteConfig,
    pageViewedEvent: EventNames.EVENT_PAGE_VIEWED,
    describeView(state, { eventName }) {
      const eventId = eventIdFromEventNameURLPart(textOf(eventName)) ?? 0;
      const isInPlay = getEventInPlayByEventId(state, eventId);
      return describeEventPageView({ eventId, state, isInPlay, selectedPill: PillsOptions.ODDS });
    },
  },
  [RouteNames.QUICK_BETS]: overTabs({
    path: '/quick-bets',
    otherPaths: { '/sports/:eventTypeName/:competitionName/:eventName/quick-bets': {} },
    linkParams: { eventId: numberForm, eventName: codeForm },
    options: withoutHeader,
    screen: lazyScreen(() => import('./quickBets/QuickBetsModalScreen')),
  }),
  [RouteNames.EVENT_MODAL]: overTabs({
    options: withoutHeader,
    screen: lazyScreen(() => import('./modals/EventMarketModal')),
  }),
  [RouteNames.EVENT_TO_EVENT_MODAL]: overTabs({
    options: withoutHeader,
    screen: lazyScreen(() => import('./header/EventToEventModal')),
  }),
  [RouteNames.MARKET_BLURB_MODAL]: overTabs({
    options: withoutHeader,
    screen: lazyScreen(() => import('./modals/MarketBlurbModal')),
  }),
} satisfies Pages;
