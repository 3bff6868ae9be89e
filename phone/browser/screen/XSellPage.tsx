/*
 * Shows a page in a frame and links it with the app by a numeric view tag. The app reads the tag
 * from the component's ref and passes it to dispatchToNative, which finds the page in a shared
 * map. Posted messages go the other way, through onDispatchToApp.
 */
import { useImperativeHandle, useState } from 'react';
import { type MessageToPage, PageFrame, type PageListener, readPageMessage } from '#/shell/webPages/PageFrame';
import type { NativeXSellWebViewProps } from '#/shell/webPages/XSellWebView';
import { redirect } from './WebPage.tsx';

const pages = new Map<number, PageListener>();
let lastTag = 0;

export const xSellWebViewModule = {
  dispatchToNative: (viewTag: number, message: MessageToPage) => pages.get(viewTag)?.tell(message),
};

const ignore = () => undefined;

/** The shell's view for pages that speak with the app. */
export function XSellPage({ ref, style, source, onDispatchToApp }: NativeXSellWebViewProps) {
  // The initializer runs per mounted view, not per render, so the tag stays the same while the
  // view lives.
  const [viewTag] = useState(() => ++lastTag);
  useImperativeHandle(ref, () => ({ viewTag }) as never, [viewTag]);
  return (
    <PageFrame
      ref={(page) => {
        if (page) pages.set(viewTag, page);
        return () => void pages.delete(viewTag);
      }}
      style={style}
      address={redirect(source)}
      blockList={[]}
      onPosted={(data, pageUrl) => {
        // Posts that can't be read as a page message are dropped.
        const nativeEvent = readPageMessage(data, pageUrl);
        if (nativeEvent) onDispatchToApp({ nativeEvent });
      }}
      onTouch={ignore}
      onUrlBlocked={ignore}
      onLoadFailed={ignore}
    />
  );
}
