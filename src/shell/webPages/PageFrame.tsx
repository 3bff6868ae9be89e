import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isBlocked } from './isBlocked';

export interface PageMessage {
  type: string;
  /** Pages that several apps show name the part of the app that they speak to. */
  method?: string;
  payload?: unknown;
  /** Where the page stands that posted it; absent for what the view itself has to tell. */
  pageUrl?: string;
}

/** What the maker's pages post has a type; whatever else a page posts is not for the app. */
export function readPageMessage(data: unknown, pageUrl: string): PageMessage | undefined {
  const { type, method, payload } = (data ?? {}) as Partial<PageMessage>;
  return typeof type === 'string' ? { type, method, payload, pageUrl } : undefined;
}

export interface MessageToPage {
  type: string;
  payload: object;
}

/** The page, for whoever has something to tell it. */
export interface PageListener {
  tell(message: MessageToPage): void;
}

interface PageFrameProps {
  ref?: Ref<PageListener>;
  style?: ViewStyle;
  address: string;
  /** Links that match are reported, not followed. */
  blockList: readonly string[];
  /** Runs in the first page, if it comes from this page's server. */
  injectedJavascript?: string;
  onPosted(data: unknown, pageUrl: string): void;
  onTouch(): void;
  onUrlBlocked(url: string): void;
  onLoadFailed(): void;
}

/** A frame doesn't tell that it couldn't load its page, and nobody can look into the page of another server. */
function hasFailed({ contentDocument, contentWindow, src }: HTMLIFrameElement, isFirstPage: boolean): boolean {
  if (!navigator.onLine) return true;
  if (!contentDocument) return isFirstPage && new URL(src).origin === location.origin;
  const [load] = (contentWindow?.performance.getEntriesByType('navigation') ?? []) as PerformanceNavigationTiming[];
  return load !== undefined && load.responseStatus >= 400;
}

function run(script: string, page: Document) {
  const element = page.createElement('script');
  element.textContent = script;
  page.head.append(element);
}

/** In a browser: a web page inside the app. What it posts to its parent is its message to the app. */
export function PageFrame({ ref, style, address, blockList, injectedJavascript, ...tell }: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** The customer may follow a link to any server. */
  const isFirstPage = useRef(true);

  const pass = useEffectEvent(({ source, data, origin }: MessageEvent) => {
    if (source === frame.current?.contentWindow) tell.onPosted(data, origin);
  });
  const noticeTouch = useEffectEvent(() => {
    if (document.activeElement === frame.current) tell.onTouch();
  });
  useEffect(() => {
    const listeners = new AbortController();
    window.addEventListener('message', (event) => pass(event), listeners);
    window.addEventListener('blur', () => noticeTouch(), listeners);
    return () => listeners.abort();
  }, []);

  useImperativeHandle(ref, () => ({
    // A page of another server than the first one's hears nothing.
    tell: (message) =>
      frame.current?.contentWindow?.postMessage(message, new URL(address, globalThis.location.href).origin),
  }));

  /** Pages of other servers keep their links to themselves. */
  function watchLinks(page: Document) {
    page.addEventListener('click', (event) => {
      const url = (event.target as Element).closest('a')?.href;
      if (!url || !isBlocked(blockList, url)) return;
      event.preventDefault();
      tell.onUrlBlocked(url);
    });
  }

  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        src={address}
        title="Web page"
        allow="autoplay; fullscreen"
        style={{ border: 0, flex: 1, width: '100%' }}
        onLoad={({ currentTarget }) => {
          const { contentDocument } = currentTarget;
          if (hasFailed(currentTarget, isFirstPage.current)) tell.onLoadFailed();
          else if (contentDocument) {
            watchLinks(contentDocument);
            if (isFirstPage.current && injectedJavascript) run(injectedJavascript, contentDocument);
          }
          isFirstPage.current = false;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
