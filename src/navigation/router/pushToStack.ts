import { RouteNames } from '#/config/routes/routeNames';
import type { RouteParams } from './routerTypes';

interface RouteLike {
  name: string;
  params: RouteParams;
}

/** From one custom page to another a new screen opens; the navigator would re-use the one it holds. */
export function pushToStack(name: string, destination: RouteParams, from: RouteLike | undefined): boolean {
  return (
    name === RouteNames.CUSTOM_CMS_PAGE &&
    from?.name === RouteNames.CUSTOM_CMS_PAGE &&
    'customPageId' in from.params &&
    'customPageId' in destination &&
    from.params.customPageId !== destination.customPageId
  );
}
