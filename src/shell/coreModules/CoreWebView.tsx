import { type Ref, useId, useImperativeHandle } from 'react';
import type { ViewStyle } from 'react-native';
import { guardedModule } from '../bridge/guardedModule';
import { nativeView } from '../bridge/nativeView';
import { isBlocked } from '../webPages/isBlocked';
import type { MessageToPage, PageListener } from '../webPages/PageFrame';
import type { AppDomain } from './accountModule';
import { CoreWebViewPluginRegistry } from './CoreWebViewPluginRegistry';

/** What a page posted, and where that page stands. */
export interface PageMessage {
  type: string;
  method?: string;
  payload?: unknown;
  pageUrl?: string;
}

/** What crosses to the shell as it is. */
interface PageConfig {
  appDomain: AppDomain | undefined;
  /** "silent": the page gets the session that there is, and asks for none. */
  authMode: { id: 'silent' };
  partialUserAgent?: string;
  scrollEnabled?: boolean;
  showHeader: boolean;
  showFooter: boolean;
  showDepositFooter: boolean;
  showNavigationButtons?: boolean;
  /** Runs in the first page, when it has loaded. */
  injectedJavascript?: string;
  /** Names under which the page finds the app; what it posts there comes with the method "POST". */
  bridgeMessageHandlerNames?: readonly string[];
}

interface CoreWebViewConfig extends PageConfig {
  /** Addresses that this view reports in place of loading them, beside those of the plug-ins. */
  urlBlockList?: readonly string[];
  onUrlBlocked?(url: string): void;
  onUserInteracted?(): void;
}

interface CoreWebViewModule {
  /** Reaches the page only while it comes from the server that the view was opened with. */
  execute(id: string, message: MessageToPage): void;
}

interface CoreWebViewProps {
  ref?: Ref<PageListener>;
  style?: ViewStyle;
  /** An address, or a path of the app domain's account site. */
  source: string;
  config: CoreWebViewConfig;
  onMessage?(message: PageMessage): void;
  /** There is no page to show: no network, or a server that refuses it. */
  onLoadFailed?(): void;
}

/** Only data and events cross to the shell: functions stay here. */
export interface NativeCoreWebViewProps {
  /** Under which the shell's module finds the view. */
  id: string;
  style?: ViewStyle;
  source: string;
  config: PageConfig;
  cookies: readonly { name: string; value: string }[];
  /** Addresses that the view reports in place of loading them: regular expressions, as text. */
  urlBlockList: readonly string[];
  onUserInteracted(): void;
  onMessage(event: { nativeEvent: PageMessage }): void;
  onUrlBlocked(event: { nativeEvent: { url: string } }): void;
  onLoadFailed(): void;
}

const NativeCoreWebView = nativeView<NativeCoreWebViewProps>('CoreWebView');

/** The web view of the core modules, with whatever the registered plug-ins add to it. */
export function CoreWebView({ ref, style, source, config, onMessage, onLoadFailed }: CoreWebViewProps) {
  const { onUserInteracted, urlBlockList = [], onUrlBlocked, ...data } = config;
  const plugins = CoreWebViewPluginRegistry.getAll();
  const id = useId();
  useImperativeHandle(ref, () => ({
    tell: (message) => guardedModule<CoreWebViewModule>('CoreWebView')?.execute(id, message),
  }));

  function reportBlocked(url: string) {
    // What the view itself is waiting for is nobody else's.
    if (isBlocked(urlBlockList, url)) return onUrlBlocked?.(url);
    for (const plugin of plugins) {
      if (isBlocked(plugin.urlBlockList ?? [], url)) plugin.onUrlBlocked?.(undefined, url);
    }
  }
  return (
    <NativeCoreWebView
      id={id}
      style={style}
      source={source}
      config={data}
      cookies={plugins.flatMap(({ cookies = [] }) => cookies)}
      urlBlockList={[...urlBlockList, ...plugins.flatMap((plugin) => plugin.urlBlockList ?? [])]}
      onUserInteracted={() => onUserInteracted?.()}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent)}
      onLoadFailed={() => onLoadFailed?.()}
      onUrlBlocked={({ nativeEvent: { url } }) => reportBlocked(url)}
    />
  );
}
