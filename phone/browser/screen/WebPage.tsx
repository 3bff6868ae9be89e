import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { BridgeNotice } from '#/account/webViews/view/bridgeNotice';
import { HostType } from '#/config/environment/hostTypes';
import { loopbackAddress } from '../../modules/loopbackAddress.ts';
import { shareSession } from './pageCookies.ts';

interface PageMessage {
  type: string;
  payload?: unknown;
  /** Absent for what the view itself has to tell. */
  pageUrl?: string;
}

interface WebPageProps {
  style?: ViewStyle;
  address: string;
  hasSession: boolean;
  /** Links that match are reported, not followed. */
  blockList: readonly string[];
  onMessage(message: PageMessage): void;
  onTouch(): void;
  onUrlBlocked(url: string): void;
}

/** A web page inside the app. What the page posts to its parent reaches the app as the shell's event. */
function WebPage({ style, address, hasSession, blockList, onMessage, onTouch, onUrlBlocked }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    shareSession(hasSession ? window.phone?.shell.account.token : undefined);
    // What lies outside this machine is left to the page's own policy, which refuses it and tells.
    if (frame.current) frame.current.src = loopbackAddress(address, location.origin) ?? address;
  }, [address, hasSession]);

  useEffect(() => {
    function pass({ source, data, origin }: MessageEvent) {
      if (source !== frame.current?.contentWindow || typeof data?.type !== 'string') return;
      onMessage({ type: data.type, payload: data.payload, pageUrl: origin });
    }
    function noticeTouch() {
      if (document.activeElement === frame.current) onTouch();
    }
    window.addEventListener('message', pass);
    window.addEventListener('blur', noticeTouch);
    return () => {
      window.removeEventListener('message', pass);
      window.removeEventListener('blur', noticeTouch);
    };
  }, [onMessage, onTouch]);

  /** Reaches into pages of the phone's own server only; others keep their links to themselves. */
  function watchLinks() {
    frame.current?.contentDocument?.addEventListener('click', (event) => {
      const url = (event.target as Element).closest('a')?.href;
      if (!url || !blockList.some((pattern) => new RegExp(pattern).test(url))) return;
      event.preventDefault();
      onUrlBlocked(url);
    });
  }

  return (
    <View style={[styles.page, style]}>
      <iframe ref={frame} onLoad={watchLinks} title="Web page" style={{ border: 0, flex: 1, width: '100%' }} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

interface BridgePageProps {
  style?: ViewStyle;
  source: { uri: string };
  config?: { session?: object };
  handleUrlBlocklist: readonly string[];
  onDispatchToReact(event: { nativeEvent: PageMessage }): void;
}

export function BridgePage({ style, source, config, handleUrlBlocklist, onDispatchToReact }: BridgePageProps) {
  const tell = (nativeEvent: PageMessage) => onDispatchToReact({ nativeEvent });
  return (
    <WebPage
      style={style}
      address={source.uri}
      hasSession={config?.session !== undefined}
      onMessage={tell}
      onTouch={() => tell({ type: BridgeNotice.USER_INTERACTION })}
      blockList={handleUrlBlocklist}
      onUrlBlocked={(url) => tell({ type: BridgeNotice.URL_BLOCKED, payload: { url } })}
    />
  );
}

interface CorePageProps {
  style?: ViewStyle;
  /** An address, or a path of the account site. */
  source: string;
  urlBlockList: readonly string[];
  onUserInteracted(): void;
  onMessage(event: { nativeEvent: PageMessage }): void;
  onUrlBlocked(event: { nativeEvent: { url: string } }): void;
}

export function CorePage({ style, source, urlBlockList, onUserInteracted, onMessage, onUrlBlocked }: CorePageProps) {
  const accountSite = `${location.origin}/${HostType.ACCOUNT_WEB}`;
  return (
    <WebPage
      style={style}
      address={URL.canParse(source) ? source : accountSite + source}
      hasSession
      onMessage={(nativeEvent) => onMessage({ nativeEvent })}
      onTouch={onUserInteracted}
      blockList={urlBlockList}
      onUrlBlocked={(url) => onUrlBlocked({ nativeEvent: { url } })}
    />
  );
}
