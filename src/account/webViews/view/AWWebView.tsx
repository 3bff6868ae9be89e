import type { ViewStyle } from 'react-native';
import { nativeView } from '#/shell/bridge/nativeView';

interface BridgePage {
  style?: ViewStyle;
  config?: object;
  page?: string;
  source?: { uri: string };
  file?: string;
}

interface AWWebViewBridgeProps extends BridgePage {
  handleUrlBlocklist: readonly string[];
  onDispatchToReact(event: { nativeEvent: BridgeMessage }): void;
}

/** What the page posted, or what the view itself has to tell: then `pageUrl` is absent. */
export interface BridgeMessage {
  type: string;
  method?: string;
  payload?: unknown;
  pageUrl?: string;
}

const AWWebViewBridge = nativeView<AWWebViewBridgeProps>('AWWebViewBridge');

interface AWWebViewProps extends BridgePage {
  /** Addresses that the view reports in place of loading them: regular expressions, as text. */
  handleUrlBlocklist?: readonly string[];
  /** The older name of the same. */
  handleUrlBlacklist?: readonly string[];
  callback?(message: BridgeMessage): void;
}

/** The shell's view of account and wallet pages. */
export function AWWebView({
  handleUrlBlocklist = [],
  handleUrlBlacklist = [],
  callback,
  style,
  config,
  page,
  source,
  file,
}: AWWebViewProps) {
  return (
    <AWWebViewBridge
      style={style}
      config={config}
      page={page}
      source={source}
      file={file}
      handleUrlBlocklist={[...handleUrlBlocklist, ...handleUrlBlacklist]}
      onDispatchToReact={({ nativeEvent }) => callback?.(nativeEvent)}
    />
  );
}
