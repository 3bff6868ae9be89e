import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isIOSDevice } from '#/config/platform/platformChecks';
import { getSessionAuthToken } from '#/config/session/sessionSelectors';
import { parseAddress } from '#/config/urls/parseAddress';
import { isSentByTrustedPage } from '#/config/urls/isSentByTrustedPage';
import { usePageTrust } from '#/config/urls/usePageTrust';
import { nativeView } from '#/shell/bridge/nativeView';
import type { VizPageProps } from '#/shell/webPages/VizPage';
import { VizNotice } from '#/shell/webPages/vizNotice';
import { carryOut } from '#/store/effects/carryOut';
import { useComponentEffects } from '#/store/effects/useComponentEffects';
import { useStateSelector } from '#/store/useStateSelector';
import { ConnectedNativeWebView } from '../messages/ConnectedNativeWebView';
import { getAuthProduct } from '../view/getAuthProduct';
import { usePageCookies } from '../view/usePageCookies';
import { userAgentFormatter } from '../view/userAgentFormatter';
import dataVizActivityStream from './dataVizActivityStream';

const NativeVizWebview = nativeView<VizPageProps>('VizWebview');

interface VizWebviewProps {
  uri: string;
  /** What a page has posted, and where that page stands, if the shell tells. */
  onMessage(message: unknown, pageUrl?: string): void;
  onLoadFailed(): void;
}

/** Pages post records as text, and short texts that are none. */
function readPosted(data: string): unknown {
  try {
    return JSON.parse(data);
  } catch {
    return data;
  }
}

function VizPage({ uri, onMessage, onLoadFailed, onInteraction }: VizWebviewProps & { onInteraction(): void }) {
  const { config, region } = useDependencies();
  const token = useStateSelector(getSessionAuthToken);
  const trusts = usePageTrust();
  const isTrusted = trusts(uri);
  const isReady = usePageCookies(uri, isTrusted);
  const { protocol, host } = parseAddress(uri) ?? {};

  function receive({ data, pageUrl }: { data: string; pageUrl?: string }) {
    const message = readPosted(data);
    const notice = (message as { type?: unknown } | null)?.type;
    if (notice === VizNotice.USER_INTERACTED) {
      // A page of somebody else's can post the same, and would keep the session alive with nobody there.
      if (isSentByTrustedPage({ pageUrl }, uri, trusts)) onInteraction();
    } else if (notice === VizNotice.LOAD_ERROR) onLoadFailed();
    else onMessage(message, pageUrl);
  }
  if (!isReady) return null;
  return (
    <NativeVizWebview
      style={{ flex: 1 }}
      source={{ uri }}
      config={{
        userAgent: userAgentFormatter(region, config.version.appVersion),
        // The shell gives it to pages of this origin alone, wherever the customer goes from there.
        session: token && isTrusted ? { origin: `${protocol}//${host}`, product: getAuthProduct(token) } : undefined,
        scrollEnabled: false,
        touchInterceptionEnabled: true,
        fadeDuration: 1000,
      }}
      onMessage={({ nativeEvent }) => receive(nativeEvent)}
    />
  );
}

/** A page of video or live statistics. Whoever touches it is there, so the session goes on. */
export function VizWebview(props: VizWebviewProps) {
  const report = useComponentEffects(dataVizActivityStream, carryOut);
  const onInteraction = () => report({ name: 'dataVizClicked' });
  const hasOwnView = useFeatureFlag(Flag.ENABLE_NEW_VIZ_WEBVIEW) && !isIOSDevice;
  if (hasOwnView) return <VizPage {...props} onInteraction={onInteraction} />;
  return (
    <ConnectedNativeWebView
      uri={props.uri}
      injectAuthTokens
      partialUserAgent={isIOSDevice ? 'Mobile' : undefined}
      scrollEnabled={false}
      touchInterceptionEnabled
      fadeDuration={1000}
      fill
      onInteraction={onInteraction}
      onLoadFailed={props.onLoadFailed}
      onMessage={({ pageUrl, ...message }) => props.onMessage(message, pageUrl)}
    />
  );
}
