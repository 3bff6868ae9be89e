import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { SetNavTitle } from '../headers/SetNavTitle';
import { errorCopy } from './errorCopy';
import { ScreenEmptyState } from './ScreenEmptyState';

const { titleCopy, subtitleCopy, subtitleCopyNative, buttonCopy } = errorCopy.pageNotFound;

export interface PageNotFoundProps {
  /** Has the button to the home page. On a phone most pages leave that to their header and the tabs. */
  leadsHome?: boolean;
}

/** There is no such sport, competition or page: the words of its address don't name anything in the header, either. */
export const PageNotFound = ({ leadsHome = !isNative }: PageNotFoundProps) => (
  <>
    <SetNavTitle title="" />
    <ScreenEmptyState
      statusCode="404"
      titleCopy={titleCopy}
      subtitleCopy={leadsHome ? subtitleCopy : subtitleCopyNative}
      buttonCopy={buttonCopy}
      buttonRouteName={RouteNames.HOME}
      hideButtonOnNative={!leadsHome}
    />
  </>
);
