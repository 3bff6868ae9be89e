import { RouteNames } from '#/config/routes/routeNames';
import { errorCopy } from '#/navigation/emptyStates/errorCopy';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

/** Where the shell has no view for a page of the casino, as on the web site. Such a page may lack a header to leave by. */
export const NoSuchCasinoPage = () => (
  <ScreenEmptyState {...errorCopy.pageNotFound} statusCode="404" buttonRouteName={RouteNames.HOME} />
);
