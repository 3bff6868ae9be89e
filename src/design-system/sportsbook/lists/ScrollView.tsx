import type { Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps as NativeScrollViewProps } from 'react-native';
import { focusInBrowser } from './focusInBrowser';
import { useScrollLog, type ScrollAnalytic } from './useScrollLog';

export interface ScrollViewProps extends NativeScrollViewProps {
  /** Logged once for a run of drags. It takes the place of the caller's `onScrollEndDrag`. */
  scrollAnalytic?: ScrollAnalytic;
  ref?: Ref<NativeScrollView>;
}

function LoggedScrollView({ scrollAnalytic, ...props }: ScrollViewProps) {
  return <NativeScrollView {...props} onScrollEndDrag={useScrollLog(scrollAnalytic)} />;
}

/** The platform's scroll view. What is pressed in it while the keyboard is open hears of the press. */
export function ScrollView({ scrollAnalytic, ...given }: ScrollViewProps) {
  const props = { keyboardShouldPersistTaps: 'handled', ...given, ...focusInBrowser } as const;
  return scrollAnalytic ? (
    <LoggedScrollView {...props} scrollAnalytic={scrollAnalytic} />
  ) : (
    <NativeScrollView {...props} />
  );
}
