import type { Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps as NativeScrollViewProps } from 'react-native';
import { useScrollLog, type ScrollAnalytic } from './useScrollLog';

export interface ScrollViewProps extends NativeScrollViewProps {
  /** Logged once for a run of drags. */
  scrollAnalytic?: ScrollAnalytic;
  ref?: Ref<NativeScrollView>;
}

/** The platform's scroll view with scroll analytics, which take the place of the caller's `onScrollEndDrag`. */
export function ScrollView({ scrollAnalytic, ...props }: ScrollViewProps) {
  const logScroll = useScrollLog(scrollAnalytic);
  return <NativeScrollView {...props} onScrollEndDrag={logScroll} />;
}
