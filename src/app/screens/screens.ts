import { lazy } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import type { Screens } from '#/navigation/options/addScreenRoutes';
import { accountRoutes, unifiedModulesRoutes } from '#/navigation/routes/routeTable';

const AccountWebView = lazy(() => import('#/account/webViews/screens/AccountWebView'));
/** The flows that the shell presents by itself have a page of the account site, too. */
const accountSitePages = Object.fromEntries(
  [...accountRoutes, ...unifiedModulesRoutes].map(({ name }) => [name, AccountWebView]),
);

/**
 * The screens of the features, by route. Each loads when it first opens: `lazy(() => import(...))`. A route without one
 * shows the app's own empty state.
 */
export const screens: Screens = {
  ...accountSitePages,
  [RouteNames.ACCOUNT_SUMMARY]: lazy(() => import('#/account/screen/AccountScreen')),
  [RouteNames.SELECT_REGION]: lazy(() => import('#/account/region/SelectRegionScreenContent')),
  [RouteNames.VIEW_ALL_PRODUCTS]: lazy(() => import('#/navigation/webFrame/products/AllProductsScreen')),
};
