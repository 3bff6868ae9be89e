import { RouteNames } from '#/config/routes/routeNames';
import { lazyScreen } from './frame/lazyScreen';
import { overTabs, type Pages } from './routes/pageRecord';
import { closeButton, screenConfig } from './routes/screenConfig';
import * as tabs from './tabs/tabButtons';

const allProductsRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('allProducts.viewAllProducts'),
  headerShadowVisible: false,
  headerRight: closeButton(navigation),
}));

/** The frame itself: what holds the pages, and the way to the other products. */
export const navigationPages = {
  [RouteNames.MAIN]: {},
  // Only the dialog queue opens it, with its dialog: it has no address.
  [RouteNames.NATIVE_MODAL]: {},

  [RouteNames.HOME_TAB]: { options: tabs.homeTabRouteConfig },
  [RouteNames.H2_0_TAB]: { options: tabs.h20TabRouteConfig },
  [RouteNames.LIVE_NOW_TAB]: { options: tabs.liveNowTabRouteConfig },
  [RouteNames.ALL_SPORTS_TAB]: { options: tabs.allSportsTabRouteConfig },
  [RouteNames.MY_BETS_TAB]: { options: tabs.myBetsTabRouteConfig },
  [RouteNames.CASINO_TAB]: { options: tabs.casinoTabRouteConfig },
  [RouteNames.RACING_TAB]: { options: tabs.racingTabRouteConfig },
  [RouteNames.PROMOS_TAB]: { options: tabs.promosTabRouteConfig },
  [RouteNames.REFER_TAB]: { options: tabs.referAFriendTabRouteConfig },
  [RouteNames.EXPLORE_TAB]: { options: tabs.exploreTabRouteConfig },
  [RouteNames.ACCOUNT_TAB]: { options: tabs.accountTabRouteConfig },

  [RouteNames.VIEW_ALL_PRODUCTS]: overTabs({
    path: '/view-all-products',
    options: allProductsRouteConfig,
    screen: lazyScreen(() => import('./products/AllProductsScreen')),
  }),
} satisfies Pages;
