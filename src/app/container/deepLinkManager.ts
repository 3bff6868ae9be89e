import type { DeepLinkManager } from '#/account/model/managerTypes';
import { isOwnPath } from '#/config/urls/parseAddress';
import { isLogoutPage, isTrustedAddress } from '#/config/urls/trustedAddress';
import type { EnvironmentFlag } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import type { LaunchedDeeplink } from '#/navigation/launchLink/deeplinkSlice';
import { openExternalUrl } from '#/shell/openExternalUrl';

/**
 * Takes the links that must not open inside the app: a web view gets the customer's session, so a foreign page opens in
 * the device's browser, and an address of any other kind not at all. Nor does the page that would end the session.
 */
export const createDeepLinkManager = (target: EnvironmentFlag): DeepLinkManager => ({
  async handleLink(deeplink) {
    const { route, params } = deeplink as LaunchedDeeplink;
    const uri = String(params.uri ?? '');
    if (route !== RouteNames.WEB_VIEW_MODAL) return false;
    // The web site is opened by its own paths: one that names no page would show the site inside itself.
    if (isOwnPath(uri)) return true;
    if (isTrustedAddress(uri, target)) return isLogoutPage(uri);
    if (/^https?:\/\//i.test(uri)) await openExternalUrl(uri);
    return true;
  },
});
