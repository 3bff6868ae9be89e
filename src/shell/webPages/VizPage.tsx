import type { ViewStyle } from 'react-native';
import { PageFrame } from './PageFrame';
import { VizNotice } from './vizNotice';

export interface VizPageProps {
  style?: ViewStyle;
  source: { uri: string };
  config?: object;
  /** What a page posts comes as text, with the page's place; so do the view's own notices. */
  onMessage(event: { nativeEvent: { data: string; pageUrl?: string } }): void;
}

/** The view for video and trackers as a browser can draw it. */
export function VizPage({ style, source, onMessage }: VizPageProps) {
  const notify = (type: string) => onMessage({ nativeEvent: { data: JSON.stringify({ type }), pageUrl: source.uri } });
  return (
    <PageFrame
      style={style}
      address={source.uri}
      blockList={[]}
      onPosted={(data, pageUrl) =>
        onMessage({ nativeEvent: { data: typeof data === 'string' ? data : JSON.stringify(data), pageUrl } })
      }
      onTouch={() => notify(VizNotice.USER_INTERACTED)}
      onUrlBlocked={() => undefined}
      onLoadFailed={() => notify(VizNotice.LOAD_ERROR)}
    />
  );
}
