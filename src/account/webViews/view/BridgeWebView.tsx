import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { isSentByTrustedPage } from '#/config/urls/isSentByTrustedPage';
import { parseAddress } from '#/config/urls/parseAddress';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isWeb } from '#/config/platform/platformChecks';
import { getCurrentProduct, getSessionAuthToken } from '#/config/session/sessionSelectors';
import { externalUrlBlockList } from '#/config/urls/externalUrlBlockList';
import { externalFragments } from '#/navigation/links/checkForExternalUrl';
import { routeHandler } from '#/navigation/urls/routeHandler';
import { BridgeNotice } from '#/shell/webPages/bridgeNotice';
import { closeWebView } from '#/navigation/urls/closeWebView';
import { ownHosts } from '#/navigation/urls/urlToInternalNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { WVMessageType } from '../messages/webViewMessages';
import { getAccountDomain } from './accountDomain';
import { AWWebView, type BridgeMessage } from './AWWebView';
import { getAuthProduct } from './getAuthProduct';
import type { NativeWebViewProps } from './NativeWebView';
import { usePageCookies } from './usePageCookies';
import { usePageTrust } from '#/config/urls/usePageTrust';
import { userAgentFormatter } from './userAgentFormatter';

const containing = (text: string) => text.replaceAll('.', '\\.');

/** The account site's own: the first list tells them by their end, which they don't have when the app opens them. */
const legalPages = ['/terms', '/privacy'];

/** Whatever may belong outside the view; what does is decided address by address. */
const reportedAddresses = [
  ...externalUrlBlockList,
  ...externalFragments.filter((fragment) => !legalPages.includes(fragment)).map(containing),
  // The web site has a host for each region, too: "nj.".
  ...ownHosts.map((host) => `^https://([a-z]{2}\\.)?${containing(host)}/`),
];

/** A web page in the shell's account-and-wallet view, which shows any page, but gives the session to trusted ones only. */
export function BridgeWebView({
  uri,
  injectAuthTokens = false,
  onInteraction,
  onMessage,
  onLoadFailed,
  partialUserAgent = '',
  showNavigationButtons,
  scrollEnabled,
  touchInterceptionEnabled,
  fadeDuration,
}: NativeWebViewProps) {
  const { config, region, router } = useDependencies();
  /** What the screen was opened with decides which pages stay inside. */
  const openedWith = useContext(NavigationRouteContext)?.params;
  const product = useStateSelector(getCurrentProduct);
  const token = useStateSelector(getSessionAuthToken);
  const isTrusted = usePageTrust();
  const [source, setSource] = useState({ uri, openings: 0 });
  /** Where the view is by now: the customer follows links. */
  const [address, setAddress] = useState(uri);
  const isReady = usePageCookies(address, isTrusted(address));
  const { protocol, host } = parseAddress(address) ?? {};

  function open(url: string) {
    setAddress(url);
    // The view may have left the address that it was last sent to: only a new view goes there a second time.
    setSource((last) => ({ uri: url, openings: last.uri === url ? last.openings + 1 : last.openings }));
  }

  function receive(message: BridgeMessage) {
    const { type, payload, pageUrl } = message;
    const notice = pageUrl === undefined ? type : undefined;
    const { url = '' } = (payload ?? {}) as { url?: string };
    if (notice === BridgeNotice.USER_INTERACTION) onInteraction?.();
    else if (notice === BridgeNotice.NAVIGATION) setAddress(url);
    else if (notice === BridgeNotice.LOAD_FAILED) onLoadFailed?.();
    else if (notice === BridgeNotice.URL_BLOCKED) {
      if (routeHandler(router)(url, openedWith).shouldContinueInWebview) open(url);
    } else if (
      isWeb &&
      type === WVMessageType.LOGIN_FLOW_COMPLETED_ACTION &&
      isSentByTrustedPage(message, address, isTrusted)
    ) {
      // A page in a frame can't go to the address that closes it.
      closeWebView(router);
    } else onMessage?.(message);
  }

  if (!isReady) return null;
  return (
    <AWWebView
      key={source.openings}
      style={{ flex: 1 }}
      source={{ uri: source.uri }}
      handleUrlBlocklist={reportedAddresses}
      callback={receive}
      config={{
        appDomain: getAccountDomain(product, region),
        userAgent: `${userAgentFormatter(region, config.version.appVersion)} ${partialUserAgent}`.trim(),
        // The shell, which holds the session, gives it to pages of this origin alone, and takes it back when it ends.
        session:
          token && injectAuthTokens && isTrusted(address)
            ? { origin: `${protocol}//${host}`, product: getAuthProduct(token) }
            : undefined,
        showNavigationButtons,
        scrollEnabled,
        touchInterceptionEnabled,
        fadeDuration,
      }}
    />
  );
}
