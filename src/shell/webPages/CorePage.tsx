import type { Ref } from 'react';
import type { NativeCoreWebViewProps } from '../coreModules/CoreWebView';
import { PageFrame, type PageListener, readPageMessage } from './PageFrame';

/** The core modules' view as a browser can draw it. */
export const CorePage = ({
  ref,
  style,
  source,
  config,
  urlBlockList,
  onMessage,
  onUserInteracted,
  onUrlBlocked,
  onLoadFailed,
}: NativeCoreWebViewProps & { ref?: Ref<PageListener> }) => (
  <PageFrame
    ref={ref}
    style={style}
    address={source}
    blockList={urlBlockList}
    injectedJavascript={config.injectedJavascript}
    onPosted={(data, pageUrl) => {
      const nativeEvent = readPageMessage(data, pageUrl);
      if (nativeEvent) onMessage({ nativeEvent });
    }}
    onTouch={onUserInteracted}
    onUrlBlocked={(url) => onUrlBlocked({ nativeEvent: { url } })}
    onLoadFailed={onLoadFailed}
  />
);
