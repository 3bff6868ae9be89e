import { isIOSDevice } from '#/config/platform/platformChecks';
import { LinkType } from '#/store/static/linkTypes';
import { getQuickLinkDetails } from '../../quickLinks/getQuickLinkDetails';

/** The app runs on neither, but its web site does: there only the browser can tell. */
const isOnIOS = isIOSDevice || /iPhone|iPad|iPod|Macintosh/.test(globalThis.navigator?.userAgent ?? '');

/** The sportsbook's app in the store of the customer's device. */
export const getAppDownloadQuickLink = () =>
  getQuickLinkDetails({ linkType: isOnIOS ? LinkType.SportsbookiOS : LinkType.SportsbookAndroid });
