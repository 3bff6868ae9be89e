import { getAppPart } from '#/config/dependencies/appPart';
import type { RouteName } from '#/config/routes/routeNames';
import type { PageRecord, Pages } from './pageRecord';

export interface RouteRecord extends PageRecord {
  name: RouteName;
}

/** The pages with their names, in the order of their list. */
export const toRoutes = (pages: Pages): RouteRecord[] =>
  (Object.keys(pages) as RouteName[]).map((name) => ({ ...pages[name], name }));

/** Every page of the app. The features write them, the start hands them in. */
export const getRoutes = (): readonly RouteRecord[] => toRoutes(getAppPart('pages') ?? {});

export const findPage = (name: string): PageRecord | undefined => getAppPart('pages')?.[name as RouteName];

/** Whether the account web site shows the page. */
export const isExternalRoute = ({ name }: { name: string }) => findPage(name)?.params?.isAccountRoute === true;
