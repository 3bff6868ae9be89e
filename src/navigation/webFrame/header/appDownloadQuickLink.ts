import { isIOSDevice } from '#/config/platform/platformChecks';
import { getQuickLinkDetails } from '../../quickLinks/getQuickLinkDetails';
import { LinkType } from '#/store/static/linkTypes';

/** The app runs on neither, but its web site does: there only the browser can tell. */
const isOnIOS = isIOSDevice || /iPhone|iPad|iPod|Macintosh/.test(globalThis.navigator?.userAgent ?? '');

/** The sportsbook's app in the store of the customer's device. */
export const getAppDownloadQuickLink = () =>
  getQuickLinkDetails({ linkType: isOnIOS ? LinkType.SportsbookiOS : LinkType.SportsbookAndroid });
