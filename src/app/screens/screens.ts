import { lazy } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import type { Screens } from '#/navigation/options/addScreenRoutes';

/**
 * The screens of the features, by route. Each loads when it first opens: `lazy(() => import(...))`. A route without one
 * shows the app's own empty state.
 */
export const screens: Screens = {
  [RouteNames.ACCOUNT]: lazy(() => import('#/account/screen/AccountScreen')),
  [RouteNames.VIEW_ALL_PRODUCTS]: lazy(() => import('#/navigation/webFrame/products/AllProductsScreen')),
};
