import { RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '../model/globalRouterState';
import { getPageAddress } from './pageAddress';
import { findPage } from './pageTable';

/** The address by which the next app, perhaps in another region, opens the customer's page again. */
export function getOpenPage(): string | undefined {
  const { route, previousRoute } = getGlobalRouterState() ?? {};
  // A dialog stands over the page that it was opened on.
  const page = route?.name === RouteNames.NATIVE_MODAL ? previousRoute : route;
  const { path, owner } = (page && findPage(page.name)) ?? {};
  // Their session may be over by then: what is a customer's own mustn't open for the next one.
  return page && path && !owner ? getPageAddress(page.name, page.params) : undefined;
}
