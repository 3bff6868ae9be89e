import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { SetNavTitle } from '../headers/SetNavTitle';
import { errorCopy } from './errorCopy';
import { ScreenEmptyState } from './ScreenEmptyState';

const { titleCopy, subtitleCopy, subtitleCopyNative, buttonCopy } = errorCopy.pageNotFound;

/** There is no such sport, competition or page: the words of its address don't name anything in the header, either. */
export const PageNotFound = () => (
  <>
    <SetNavTitle title="" />
    <ScreenEmptyState
      statusCode="404"
      titleCopy={titleCopy}
      subtitleCopy={isNative ? subtitleCopyNative : subtitleCopy}
      buttonCopy={buttonCopy}
      buttonRouteName={RouteNames.HOME}
      hideButtonOnNative
    />
  </>
);
