import { type ComponentType, useEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { loopbackAddress } from '../../modules/loopbackAddress.ts';
import { LoadingIndicator } from './LoadingIndicator.tsx';

interface PageMessage {
  nativeEvent: { type: string; payload?: unknown; pageUrl: string };
}

interface WebPageProps {
  style?: ViewStyle;
  uri?: string;
  source?: string | { uri?: string };
  onMessage?(event: PageMessage): void;
  onDispatchToReact?(event: PageMessage): void;
}

/** A web page inside the app. What the page posts to its parent reaches the app as the shell's event. */
function WebPage({ style, uri, source, onMessage, onDispatchToReact }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = uri ?? (typeof source === 'string' ? source : source?.uri) ?? 'about:blank';
  // What lies outside this machine is left to the page's own policy, which refuses it and tells.
  const allowed = URL.canParse(address) ? (loopbackAddress(address, location.origin) ?? address) : address;

  useEffect(() => {
    function pass({ source: sender, data, origin }: MessageEvent) {
      if (sender !== frame.current?.contentWindow || typeof data?.type !== 'string') return;
      const event = { nativeEvent: { type: data.type, payload: data.payload, pageUrl: origin } };
      onMessage?.(event);
      onDispatchToReact?.(event);
    }
    window.addEventListener('message', pass);
    return () => window.removeEventListener('message', pass);
  }, [onMessage, onDispatchToReact]);

  return (
    <View style={[styles.page, style]}>
      <iframe ref={frame} src={allowed} title="Web page" style={{ border: 0, flex: 1, width: '100%' }} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

/** The phone's drawings of the shell's views, by the name under which the app asks for them. */
export const nativeViews: Partial<Record<string, ComponentType<never>>> = {
  AWWebViewBridge: WebPage,
  CoreWebView: WebPage,
  QVLoadingIndicator: LoadingIndicator,
  QVWebview: WebPage,
};
