/*
 * Turns a refused address into one of three outcomes: the close address closes the web view and
 * ends there, a block-listed one goes to an app route or else to the external opener, and any
 * other opens nothing. The last two end by dismissing the core modals.
 */
import { parseAddress } from '#/config/urls/parseAddress';
import { closeModalUrl } from '#/config/urls/externalUrlBlockList';
import type { RouterFacade } from '#/navigation/router/routerTypes';
import { closeWebView } from '#/navigation/urls/closeWebView';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { isBlocked } from '#/shell/webPages/isBlocked';
import { ModalPresenter } from './modalPresenter/modalPresenter';

type Router = Pick<RouterFacade, 'goBackWithinSite' | 'internalNavigationForUrl'> & {
  router: Pick<RouterFacade['router'], 'navigate' | 'getState'>;
};

/** What becomes of an address that the core web view refused to load: it opens in the app, or else outside. */
export function routeHandler(facade: Router, urlBlockList: readonly string[]) {
  return (_view: unknown, url: string) => {
    if (url === closeModalUrl) {
      closeWebView(facade);
      return;
    }
    // An address that doesn't parse skips the opening but still reaches the dismissal below.
    if (parseAddress(url) && isBlocked(urlBlockList, url)) {
      const route = facade.internalNavigationForUrl(url);
      if (route) facade.router.navigate(route.name, route.params);
      else void openExternalUrl(url);
    }
    ModalPresenter.dismissAllModals();
  };
}
