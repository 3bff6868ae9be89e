import { useState } from 'react';
import { isOwnPath, toPathBehindHost } from '#/config/urls/parseAddress';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getUserId } from '#/config/session/sessionSelectors';
import { Column } from '#/design-system/sportsbook';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import type { AppDomain } from '#/shell/coreModules/accountModule';
import { useStateSelector } from '#/store/useStateSelector';
import type { PostedMessage } from '../messages/webViewMessages';
import { BridgeWebView } from './BridgeWebView';
import { CoreWebViewWrapper } from './CoreWebViewWrapper';
import { usePageCookies } from './usePageCookies';
import { usePageTrust } from '#/config/urls/usePageTrust';

export interface NativeWebViewProps {
  /** The page's address, or a path of the account site. */
  uri: string;
  /** The page gets the customer's session, if it is a trusted one. */
  injectAuthTokens?: boolean;
  showNavigationButtons?: boolean;
  /** Added to the user agent. */
  partialUserAgent?: string;
  scrollEnabled?: boolean;
  /** Whose session the page gets, where its address doesn't say that. */
  appDomain?: AppDomain;
  /** Runs in the page once it has loaded; the shell's core view alone can do it. */
  injectedJavascript?: string;
  touchInterceptionEnabled?: boolean;
  /** Milliseconds. */
  fadeDuration?: number;
  fill?: boolean;
  // For screens on which the page has a place of its own beside other things.
  absolute?: boolean;
  height?: number;
  width?: number;
  /** The customer touched the page. */
  onInteraction?(): void;
  onMessage?(message: PostedMessage): void;
  onLoadFailed?(): void;
}

function CorePage({ uri, address, ...page }: NativeWebViewProps & { address: string }) {
  const { store, region } = useDependencies();
  const isTrusted = usePageTrust();
  const isReady = usePageCookies(address, isTrusted(address));
  return isReady && <CoreWebViewWrapper {...page} uri={uri} store={store} region={region} />;
}

/** A web page inside the app. */
export function NativeWebView({ fill, absolute, height, width, ...page }: NativeWebViewProps) {
  const { runtimeEnv } = useDependencies();
  const [failedPage, setFailedPage] = useState<string>();
  const isCoreWebViewOn = useFeatureFlag(Flag.FERNOS_ENABLE_COREWEBVIEW);
  const customer = useStateSelector(getUserId);
  // A page shows what it loaded with: one that knows the customer is loaded anew for the next one, or for nobody.
  const viewer = page.injectAuthTokens ? customer : undefined;
  const isOnAccountSite = isOwnPath(page.uri);
  const uri = isOnAccountSite ? toPathBehindHost(page.uri) : page.uri;
  const address = isOnAccountSite ? runtimeEnv.getHost(HostType.ACCOUNT_WEB) + uri : uri;
  const key = `${viewer} ${uri}`;
  const onLoadFailed = () => setFailedPage(key);
  const view = isCoreWebViewOn ? (
    <CorePage key={key} {...page} uri={uri} address={address} onLoadFailed={onLoadFailed} />
  ) : (
    <BridgeWebView key={key} {...page} uri={address} onLoadFailed={onLoadFailed} />
  );
  return (
    <Column fill={fill} absolute={absolute} height={height} width={width}>
      {failedPage === key ? <PageFailed onRetry={() => setFailedPage(undefined)} /> : view}
    </Column>
  );
}
