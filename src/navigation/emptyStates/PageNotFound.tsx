import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { ScreenEmptyState } from './ScreenEmptyState';

/** There is no such sport, competition or page. */
export const PageNotFound = () => (
  <ScreenEmptyState
    statusCode="404"
    buttonRouteName={RouteNames.HOME}
    hideButtonOnNative
    titleCopy="errorState.pageNotFound.messageTitle"
    subtitleCopy={isNative ? 'errorState.pageNotFound.messageNative' : 'errorState.pageNotFound.message'}
    buttonCopy="errorState.pageNotFound.homeButtonText"
  />
);
