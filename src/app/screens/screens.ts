import { RouteNames } from '#/config/routes/routeNames';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import type { Screens } from '#/navigation/options/addScreenRoutes';
import { accountRoutes, unifiedModulesRoutes } from '#/navigation/routes/routeTable';

const AccountWebView = lazyScreen(() => import('#/account/webViews/screens/AccountWebView'));
/** The flows that the shell presents by itself have a page of the account site, too. */
const accountSitePages = Object.fromEntries(
  [...accountRoutes, ...unifiedModulesRoutes].map(({ name }) => [name, AccountWebView]),
);

/**
 * The screens of the features, by route. Each loads when it first opens, those of the tabs soon after the start. A
 * route without one shows the app's own empty state.
 */
export const screens: Screens = {
  ...accountSitePages,
  [RouteNames.HOME]: lazyScreen(() => import('#/pages/home/Home')),
  [RouteNames.H2_0]: lazyScreen(() => import('#/pages/home/H20')),
  [RouteNames.ALL_SPORTS]: lazyScreen(() => import('#/pages/allSports/AllSportsScreen')),
  [RouteNames.SPORT]: lazyScreen(() => import('#/pages/sport/SportScreen')),
  [RouteNames.COMPETITION]: lazyScreen(() => import('#/pages/competition/CompetitionScreen')),
  [RouteNames.CUSTOM_CMS_PAGE]: lazyScreen(() => import('#/pages/customPage/CustomCMSPageScreen')),
  [RouteNames.DDUI_MODAL]: lazyScreen(() => import('#/pages/modals/DDUIModal')),
  [RouteNames.UPCOMING_RACES]: lazyScreen(() => import('#/pages/races/UpcomingRacesScreen')),
  [RouteNames.LIVE]: lazyScreen(() => import('#/pages/live/LiveScreen')),
  [RouteNames.ACCOUNT_SUMMARY]: lazyScreen(() => import('#/account/screen/AccountScreen')),
  [RouteNames.SELECT_REGION]: lazyScreen(() => import('#/account/region/SelectRegionScreenContent')),
  [RouteNames.VIEW_ALL_PRODUCTS]: lazyScreen(() => import('#/navigation/webFrame/products/AllProductsScreen')),
};
