import type { ViewStyle } from 'react-native';
import { BridgeNotice } from './bridgeNotice';
import { PageFrame, type PageMessage, readPageMessage } from './PageFrame';

export interface BridgePageProps {
  style?: ViewStyle;
  source: { uri: string };
  handleUrlBlocklist: readonly string[];
  onDispatchToReact(event: { nativeEvent: PageMessage }): void;
}

/** The account-and-wallet view as a browser can draw it. */
export function BridgePage({ style, source, handleUrlBlocklist, onDispatchToReact }: BridgePageProps) {
  const tell = (nativeEvent: PageMessage | undefined) => nativeEvent && onDispatchToReact({ nativeEvent });
  return (
    <PageFrame
      style={style}
      address={source.uri}
      blockList={handleUrlBlocklist}
      onPosted={(data, pageUrl) => tell(readPageMessage(data, pageUrl))}
      onTouch={() => tell({ type: BridgeNotice.USER_INTERACTION })}
      onUrlBlocked={(url) => tell({ type: BridgeNotice.URL_BLOCKED, payload: { url } })}
      onLoadFailed={() => tell({ type: BridgeNotice.LOAD_FAILED })}
    />
  );
}
