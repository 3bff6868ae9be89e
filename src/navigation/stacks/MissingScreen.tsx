import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { errorCopy } from '../emptyStates/errorCopy';
import { ScreenEmptyState } from '../emptyStates/ScreenEmptyState';

/** Shown for a route that no feature has given a screen. */
export function MissingScreen() {
  const { titleCopy, subtitleCopy, subtitleCopyNative, buttonCopy } = errorCopy.pageNotFound;
  return (
    <ScreenEmptyState
      titleCopy={titleCopy}
      subtitleCopy={isNative ? subtitleCopyNative : subtitleCopy}
      buttonCopy={buttonCopy}
      buttonRouteName={RouteNames.HOME}
      hideButtonOnNative
      statusCode="404"
    />
  );
}
