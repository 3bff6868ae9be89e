import { accountRoutes } from '../routes/routeTable';

const accountRouteNames = new Set<string>(accountRoutes.map(({ name }) => name));

/** Whether the route shows a page of the account web site. */
export const isExternalRoute = ({ name }: { name: string }) => accountRouteNames.has(name);
