/*
 * Decides from the page's address between three outcomes: the core web view, a not-found page, or
 * handing the address to the device and leaving the screen. `URIProcessor` judges the address, and
 * the two flags derived from it steer both the effect and what is rendered. The hooks come before
 * the early returns, so they run in the same order whichever outcome applies.
 */
import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { isOnOwnSite } from '#/navigation/urls/urlToInternalNavigation';
import { CoreWebView } from '#/shell/coreModules/CoreWebView';
import { openExternalUrl } from '#/shell/openExternalUrl';
import type { AppStore } from '#/store/storeTypes';
import type { NativeWebViewProps } from './NativeWebView';
import { URIProcessor } from './URIProcessor';

type SharedProps = Pick<
  NativeWebViewProps,
  | 'uri'
  | 'appDomain'
  | 'partialUserAgent'
  | 'showNavigationButtons'
  | 'scrollEnabled'
  | 'injectedJavascript'
  | 'onInteraction'
  | 'onMessage'
  | 'onLoadFailed'
>;

interface CoreWebViewWrapperProps extends SharedProps {
  store: Pick<AppStore, 'getState'>;
  region: string;
}

/** Shows a trusted page in the core modules' web view. Any other opens outside the app, and the screen closes. */
export function CoreWebViewWrapper({
  uri,
  store,
  region,
  appDomain,
  partialUserAgent,
  showNavigationButtons,
  scrollEnabled,
  injectedJavascript,
  onInteraction,
  onMessage,
  onLoadFailed,
}: CoreWebViewWrapperProps) {
  const { router, runtimeEnv } = useDependencies();
  const trustedDomains = useConfig().config.static?.coreWebviewTrustedDomains;
  // Without configured domains the argument is undefined, and the processor falls back on its
  // built-in list. The effect below depends on the flag drawn from this object, not on the object
  // itself.
  const page = new URIProcessor(uri, region, store, runtimeEnv.target, trustedDomains);
  // Handed out, it would come back.
  const isUnknown = page.shouldOpenExternally() && isOnOwnSite(uri) && !page.isAccountDomain();
  // An untrusted address on an account host still counts as outside; one elsewhere on the app's
  // own site is unknown and is never handed out.
  const isOutside = page.shouldOpenExternally() && !isUnknown;

  useEffect(() => {
    if (!isOutside) return undefined;
    // Cleared when the screen goes away or the address changes. Otherwise a slow opening would go
    // back from whatever screen the customer has reached by then.
    let isShown = true;
    // `finally` goes back whether the opening succeeded or failed, since this screen has nothing
    // to show.
    void openExternalUrl(uri).finally(() => isShown && router.goBackWithinSite());
    return () => {
      isShown = false;
    };
  }, [isOutside, uri, router]);

  if (isUnknown) return <PageNotFound />;
  if (isOutside) return null;
  // Only trusted pages get this far. The caller's `appDomain` wins over the one read from the
  // address, which is undefined for a trusted full address that is not on an account host.
  return (
    <CoreWebView
      style={{ flex: 1 }}
      source={uri}
      config={{
        appDomain: appDomain ?? page.getAccountDomain(),
        authMode: { id: 'silent' },
        partialUserAgent,
        showHeader: false,
        showFooter: false,
        showDepositFooter: false,
        showNavigationButtons,
        scrollEnabled,
        injectedJavascript,
        onUserInteracted: onInteraction,
      }}
      onMessage={onMessage}
      onLoadFailed={onLoadFailed}
    />
  );
}
