import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { MessageToPage, NativeXSellWebViewProps } from '#/shell/webPages/XSellWebView';
import { redirect } from './WebPage.tsx';

const pages = new Map<number, (message: MessageToPage) => void>();
let lastTag = 0;

export const xSellWebViewModule = {
  dispatchToNative: (viewTag: number, message: MessageToPage) => pages.get(viewTag)?.(message),
};

/** The shell's view for pages that speak with the app. */
export function XSellPage({ ref, style, source, onDispatchToApp }: NativeXSellWebViewProps) {
  const [viewTag] = useState(() => ++lastTag);
  useImperativeHandle(ref, () => ({ viewTag }) as never, [viewTag]);
  const frame = useRef<HTMLIFrameElement>(null);
  const address = redirect(source);

  // A page of another server than the first one's hears nothing.
  const tell = useEffectEvent((message: MessageToPage) =>
    frame.current?.contentWindow?.postMessage(message, new URL(address).origin),
  );
  const pass = useEffectEvent(({ source: sender, data, origin }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow || typeof data?.type !== 'string') return;
    onDispatchToApp({ nativeEvent: { type: data.type, payload: data.payload, pageUrl: origin } });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => pass(event);
    window.addEventListener('message', listener);
    pages.set(viewTag, (message) => tell(message));
    return () => {
      window.removeEventListener('message', listener);
      pages.delete(viewTag);
    };
  }, [viewTag]);

  return (
    <View style={style}>
      <iframe ref={frame} src={address} title="Web page" style={{ border: 0, flex: 1, width: '100%' }} />
    </View>
  );
}
