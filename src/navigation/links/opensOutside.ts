import { isWeb } from '#/config/platform/platformChecks';
import { isOwnPath } from '#/config/urls/parseAddress';
import { checkForExternalUrl } from './checkForExternalUrl';

/** A web view shows web pages; mail and telephone addresses are the system's business. */
const isForWebView = (href: string) => /^(https?:|[^:]*$|[^:]*[/?#])/i.test(href);

/** A browser has no web view: there a page of another site gets a window of its own. */
const isForBrowser = (href: string) => isWeb && !isOwnPath(href);

/** Whether an address is left to the system, not shown in the app's own web view. */
export const opensOutside = (href: string) => isForBrowser(href) || checkForExternalUrl(href) || !isForWebView(href);
