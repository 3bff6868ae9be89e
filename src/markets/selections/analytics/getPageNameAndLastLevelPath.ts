import { RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { ZIB_MODULE } from '#/search/model/assistantConstants';

const pageNames: Readonly<Record<string, string | undefined>> = {
  [RouteNames.HOME]: 'home',
  [RouteNames.EVENT]: 'event',
  [RouteNames.COMPETITION]: 'competition',
  [RouteNames.CUSTOM_CMS_PAGE]: 'navigation',
  [RouteNames.SPORT]: 'sport',
};

/** "/football/nfl?tab=futures" ends in "nfl". */
export const getLastLevelPathOfFullPath = (path: string | undefined) =>
  path
    ?.replace(/[?#].*/s, '')
    .split('/')
    .findLast(Boolean) ?? '';

/** Where the customer is, as selections and bets report it. */
export function getPageNameAndLastLevelPath(): { pageName: string; pageLastLevelPath: string } {
  const route = getGlobalRouterState()?.route;
  if (route?.name === RouteNames.ZIB_AI) return { pageName: ZIB_MODULE, pageLastLevelPath: ZIB_MODULE };
  const pageLastLevelPath = getLastLevelPathOfFullPath(route?.path);
  return { pageName: pageNames[route?.name ?? ''] ?? pageLastLevelPath, pageLastLevelPath };
}
