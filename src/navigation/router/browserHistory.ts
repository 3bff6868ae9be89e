import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';
import { RouteNames } from '#/config/routes/routeNames';
import { getLinkHrefDetails } from '../links/linkHrefDetails';
import type { RouteParams } from './routerTypes';

/** On the web site the browser's address and its back button follow the pages. */
export const browserHistory: LinkingOptions<Record<string, RouteParams>> = {
  prefixes: [],
  // The address that a visit begins with is a launch link like any other, with the checks that those go through. What
  // else comes here is a step back to before the page was loaded anew; it leads home.
  getStateFromPath: () => ({ routes: [{ name: RouteNames.MAIN }] }),
  // Without the params that no path names: they are the app's own, some not for other eyes.
  getPathFromState(state) {
    const route = findFocusedRoute(state);
    return new URL(getLinkHrefDetails(route?.name, route?.params as RouteParams).href).pathname;
  },
};
