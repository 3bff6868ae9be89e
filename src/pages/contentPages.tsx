/*
 * Declares content pages of the app as one record: for each route its header options and the
 * screen to load, and where they apply its address and the tabs it opens in. Screens are given as
 * import functions, so their code isn't loaded along with this record, whereas the header parts
 * are. Options that depend on the address are worked out from the route's params, so a header can
 * be drawn before its screen has loaded.
 */
import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { isWeb } from '#/config/platform/platformChecks';
import { capitalise } from '#/config/text/displayWords';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { closeButton, screenConfig, textOf, titledByPage, withoutHeader } from '#/navigation/routes/screenConfig';
import { browsingTabs, homeTabs } from '#/navigation/tabs/tabRoutes';
import { getCompetitionTitle } from '#/navigation/urls/competitionTitle';
import { NextScreenTitleKey } from '#/navigation/urls/routeLink';
import { CompetitionHeaderRight } from './competition/CompetitionHeaderRight';
import { CustomPageHeaderRight } from './customPage/header/CustomPageHeaderRight';
import { SportsHeaderRight } from './sport/SportsHeaderRight';

/** Under these the footer, and with it every search engine, knows the main sports. */
const sportsByShortPath = {
  '/soccer': { eventTypeName: 'soccer' },
  '/golf': { eventTypeName: 'golf' },
  '/mma': { eventTypeName: 'mixed-martial-arts' },
  '/motorsport': { eventTypeName: 'motor-sport' },
  '/tennis': { eventTypeName: 'tennis' },
  '/boxing': { eventTypeName: 'boxing' },
};

/**
 * Title and header come from the address alone: 'motor-sport' becomes 'motor sport' before it is
 * capitalised. SportsHeaderRight gets sportName unchanged, still in address form.
 */
const sportScreenRouteConfig = screenConfig(({ params }) => {
  const sportName = textOf(params.eventTypeName);
  return {
    title: capitalise(sportName.replace('-', ' ')),
    headerRight: () => <SportsHeaderRight sportName={sportName} />,
  };
});

/**
 * The title is worked out once and used twice, in this header and as the title that the search
 * icon passes on.
 */
const competitionScreenRouteConfig = screenConfig(({ params }) => {
  const title = getCompetitionTitle(params);
  return {
    title,
    headerRight: () => (
      <CompetitionHeaderRight
        competitionName={textOf(params.competitionName)}
        eventTypeName={params.eventTypeName as string | undefined}
        nextScreenTitle={title}
      />
    ),
  };
});

/**
 * The address holds only the page's id, so the title has to come as a param of its own.
 * CustomCMSPageContent sets the stored title once it has one.
 */
const customCMSPageScreenRouteConfig = screenConfig(({ params }) => ({
  title: textOf(params[NextScreenTitleKey]),
  headerRight: () => <CustomPageHeaderRight customPageId={textOf(params.customPageId)} />,
}));

/**
 * Takes navigation rather than params, because the title is fixed and the close button needs
 * something to act on.
 */
const upcomingRacesRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('upcomingRaces.screen.title'),
  // On the web site the page shows its title itself.
  headerTitle: isWeb ? '' : undefined,
  headerShadowVisible: false,
  headerRight: closeButton(navigation),
}));

const preferencesRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('preferences.screenName'),
  headerShadowVisible: false,
  headerRight: closeButton(navigation),
}));

/**
 * satisfies checks each entry against Pages and still keeps the exact keys and types for users of
 * the record. otherPaths gives the sport page further addresses with the param filled in: '/mma'
 * opens it with eventTypeName 'mixed-martial-arts'. The competition's path is one segment longer
 * than the sport's, so '/sports/soccer/some-cup' names a competition and '/sports/soccer' a sport.
 * Entries wrapped in overTabs list no tabs themselves, and the modal among them has no path
 * either.
 */
export const contentPages = {
  [RouteNames.HOME]: {
    path: '/',
    tabs: homeTabs,
    options: withoutHeader,
    pageViewedEvent: EventNames.HOME_PAGE_VIEWED,
    screen: lazyScreen(() => import('./home/Home')),
  },
  [RouteNames.H2_0]: {
    path: '/home-2',
    tabs: homeTabs,
    options: { title: QVLocalisedString('app.tabs.h20'), headerShadowVisible: false },
    pageViewedEvent: EventNames.HOME_PAGE_VIEWED,
    screen: lazyScreen(() => import('./home/H20')),
  },
  [RouteNames.LIVE]: {
    path: '/live',
    tabs: browsingTabs,
    options: titledByPage('Live Now'),
    screen: lazyScreen(() => import('./live/LiveScreen')),
  },
  [RouteNames.ALL_SPORTS]: {
    path: '/all-sports',
    tabs: browsingTabs,
    options: { title: 'All Sports', headerShadowVisible: false },
    screen: lazyScreen(() => import('./allSports/AllSportsScreen')),
  },
  [RouteNames.SPORT]: {
    path: '/sports/:eventTypeName',
    otherPaths: sportsByShortPath,
    tabs: browsingTabs,
    options: sportScreenRouteConfig,
    pageViewedEvent: EventNames.SPORT_PAGE_VIEWED,
    screen: lazyScreen(() => import('./sport/SportScreen')),
  },
  [RouteNames.COMPETITION]: {
    path: '/sports/:eventTypeName/:competitionName',
    tabs: [...browsingTabs, RouteNames.MY_BETS_TAB],
    options: competitionScreenRouteConfig,
    pageViewedEvent: EventNames.COMPETITION_PAGE_VIEWED,
    screen: lazyScreen(() => import('./competition/CompetitionScreen')),
  },
  [RouteNames.CUSTOM_CMS_PAGE]: {
    path: '/navigation/:customPageId',
    tabs: browsingTabs,
    options: customCMSPageScreenRouteConfig,
    screen: lazyScreen(() => import('./customPage/CustomCMSPageScreen')),
  },
  [RouteNames.DDUI_MODAL]: overTabs({
    options: withoutHeader,
    screen: lazyScreen(() => import('./dataDriven/modals/DDUIModal')),
  }),
  [RouteNames.UPCOMING_RACES]: overTabs({
    path: '/upcoming-races',
    options: upcomingRacesRouteConfig,
    screen: lazyScreen(() => import('./races/UpcomingRacesScreen')),
  }),
  [RouteNames.PREFERENCES]: overTabs({
    path: '/preferences',
    options: preferencesRouteConfig,
    screen: lazyScreen(() => import('./preferences/Preferences')),
  }),
} satisfies Pages;
