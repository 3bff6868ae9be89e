import { lazy } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import addScreenRoutes, { type Screens } from '#/navigation/options/addScreenRoutes';
import type { AppRouting } from '#/navigation/stacks/appRouting';

/** The screens of the app, by route. Each loads when it first opens: `lazy(() => import(...))`. */
const screens: Screens = {
  [RouteNames.VIEW_ALL_PRODUCTS]: lazy(() => import('#/navigation/webFrame/products/AllProductsScreen')),
};

export const addScreens = (routing: AppRouting) => addScreenRoutes(routing, screens);
