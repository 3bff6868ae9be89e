import { type Ref, useImperativeHandle, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import { guardedModule } from '../bridge/guardedModule';
import { nativeView } from '../bridge/nativeView';
import { viewTagOf } from '../bridge/viewTag';
import type { MessageToPage, PageListener, PageMessage } from './PageFrame';

interface XSellWebViewModule {
  /** Reaches the page only while it comes from the server that the view was opened with. */
  dispatchToNative(viewTag: number, message: MessageToPage): void;
}

interface PageProps {
  source: string;
  theme: 'light' | 'dark';
}

export interface NativeXSellWebViewProps extends PageProps {
  ref: Ref<Parameters<typeof viewTagOf>[0]>;
  style: ViewStyle;
  onDispatchToApp(event: { nativeEvent: PageMessage }): void;
}

const NativeXSellWebView = nativeView<NativeXSellWebViewProps>('XSellWebView');

export interface XSellWebViewProps extends PageProps {
  ref: Ref<PageListener>;
  onMessage(message: PageMessage): void;
  /** Not every view tells. */
  onLoadFailed?(): void;
}

/** The shell's view for pages of the maker's other products, which speak with the app. */
export function XSellWebView({ ref, source, theme, onMessage }: XSellWebViewProps) {
  const view = useRef<Parameters<typeof viewTagOf>[0]>(null);
  useImperativeHandle(ref, () => ({
    tell(message) {
      const viewTag = viewTagOf(view.current);
      if (viewTag !== undefined) guardedModule<XSellWebViewModule>('XSellWebView')?.dispatchToNative(viewTag, message);
    },
  }));
  return (
    <NativeXSellWebView
      ref={view}
      style={{ flex: 1 }}
      source={source}
      theme={theme}
      onDispatchToApp={({ nativeEvent }) => onMessage(nativeEvent)}
    />
  );
}
