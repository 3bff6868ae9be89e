import { closeModalUrl } from '#/config/urls/externalUrlBlockList';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { checkForExternalUrl } from '../links/checkForExternalUrl';
import type { RouterFacade } from '../router/routerTypes';
import { closeWebView } from './closeWebView';
import { supportChatOpenedEmitter } from './supportChat';

/** A page in a web view moves to one of these addresses to ask something of the app. Neither is ever loaded. */
export const WEBVIEW_CLOSE_URL = closeModalUrl;
export const WEBVIEW_ACTION_OPEN_SUPPORT_CHAT = `https://${PRIMARY_WEB_HOST}/webview/open-support-chat`;

type Router = Pick<RouterFacade, 'goBackWithinSite' | 'internalNavigationForUrl'> & {
  router: Pick<RouterFacade['router'], 'navigate' | 'getState'>;
};

interface WebViewDecision {
  /** False: the app has taken over, and the page is not loaded. */
  shouldContinueInWebview: boolean;
}

const goOn: WebViewDecision = { shouldContinueInWebview: true };
const stop: WebViewDecision = { shouldContinueInWebview: false };

/**
 * Decides, for one web view, about each address that its page moves to. The context is what the web view was opened
 * with.
 */
export function routeHandler(facade: Router) {
  return (url: string, context?: { title?: string; shouldNotRedirect?: boolean }): WebViewDecision => {
    if (checkForExternalUrl(url, context)) {
      void openExternalUrl(url);
      return stop;
    }
    if (url === WEBVIEW_CLOSE_URL) {
      closeWebView(facade);
      return stop;
    }
    if (url === WEBVIEW_ACTION_OPEN_SUPPORT_CHAT) {
      supportChatOpenedEmitter();
      return stop;
    }
    if (context?.shouldNotRedirect === true) return goOn;

    const destination = url ? facade.internalNavigationForUrl(url) : null;
    if (!destination) return goOn;
    facade.goBackWithinSite();
    facade.router.navigate(destination.name, destination.params);
    return stop;
  };
}
