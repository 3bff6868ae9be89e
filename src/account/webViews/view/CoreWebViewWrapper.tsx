import { useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import type { AppDomain } from '#/shell/coreModules/accountModule';
import { nativeView } from '#/shell/nativeView';
import { openExternalUrl } from '#/shell/openExternalUrl';
import type { AppStore } from '#/store/storeTypes';
import type { PostedMessage } from '../messages/webViewMessages';
import { URIProcessor } from './URIProcessor';

interface CoreWebViewProps {
  style?: ViewStyle;
  /** An address, or a path of the app domain's account site. */
  source: string;
  config: {
    appDomain: AppDomain | undefined;
    /** "silent": the page gets the session that there is, and asks for none. */
    authMode: { id: 'silent' };
    partialUserAgent?: string;
    showHeader: boolean;
    showFooter: boolean;
    showDepositFooter: boolean;
    showNavigationButtons?: boolean;
    onUserInteracted(): void;
  };
  onMessage?(event: { nativeEvent: PostedMessage }): void;
}

const CoreWebView = nativeView<CoreWebViewProps>('CoreWebView');

interface CoreWebViewWrapperProps {
  uri: string;
  store: Pick<AppStore, 'getState'>;
  region: string;
  partialUserAgent?: string;
  showNavigationButtons?: boolean;
  onInteraction?(): void;
  onMessage?(message: PostedMessage): void;
}

/** Shows a trusted page in the core modules' web view. Any other opens outside the app, and the screen closes. */
export function CoreWebViewWrapper({
  uri,
  store,
  region,
  partialUserAgent,
  showNavigationButtons,
  onInteraction,
  onMessage,
}: CoreWebViewWrapperProps) {
  const { router, runtimeEnv } = useDependencies();
  const trustedDomains = useConfig().config.static?.coreWebviewTrustedDomains;
  const page = new URIProcessor(uri, region, store, runtimeEnv.target, trustedDomains);
  const isOutside = page.shouldOpenExternally();

  useEffect(() => {
    if (!isOutside) return undefined;
    let isShown = true;
    void openExternalUrl(uri).finally(() => isShown && router.goBackWithinSite());
    return () => {
      isShown = false;
    };
  }, [isOutside, uri, router]);

  if (isOutside) return null;
  return (
    <CoreWebView
      style={{ flex: 1 }}
      source={uri}
      config={{
        appDomain: page.getAccountDomain(),
        authMode: { id: 'silent' },
        partialUserAgent,
        showHeader: false,
        showFooter: false,
        showDepositFooter: false,
        showNavigationButtons,
        onUserInteracted: () => onInteraction?.(),
      }}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent)}
    />
  );
}
