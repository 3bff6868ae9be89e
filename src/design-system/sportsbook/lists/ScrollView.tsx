import { useRef, type Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps as NativeScrollViewProps } from 'react-native';
import { EventCategories } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';

export interface ScrollAnalytic {
  eventName: string;
  module: string;
}

export interface ScrollViewProps extends NativeScrollViewProps {
  /** Logged once for a run of drags. */
  scrollAnalytic?: ScrollAnalytic;
  ref?: Ref<NativeScrollView>;
}

/** So long after its last drag a run counts as ended. */
const END_OF_RUN_MS = 1000;

/** The platform's scroll view with scroll analytics, which take the place of the caller's `onScrollEndDrag`. */
export function ScrollView({ scrollAnalytic, ...props }: ScrollViewProps) {
  const { analytics } = useDependencies();
  const pendingLog = useRef<ReturnType<typeof setTimeout>>(undefined);

  function logScroll() {
    clearTimeout(pendingLog.current);
    if (!scrollAnalytic) return;
    const { eventName, module } = scrollAnalytic;
    pendingLog.current = setTimeout(() => {
      analytics.log(eventName, { eventCategory: EventCategories.SPORTSBOOK, eventLabel: undefined, module });
    }, END_OF_RUN_MS);
  }

  return <NativeScrollView {...props} onScrollEndDrag={logScroll} />;
}
