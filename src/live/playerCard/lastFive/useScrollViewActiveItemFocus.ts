import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Until the items have their places. */
const DELAY_IN_MS = 300;

/** Scrolls a row of items to the one that is active. */
export function useScrollViewActiveItemFocus(activeIndex: number) {
  const scrollViewRef = useRef<ScrollView>(null);
  const lefts = useRef<(number | undefined)[]>([]);

  useEffect(() => {
    const timer = setTimeout(() => {
      const x = lefts.current[activeIndex];
      if (x !== undefined) scrollViewRef.current?.scrollTo({ x });
    }, DELAY_IN_MS);
    return () => clearTimeout(timer);
  }, [activeIndex]);

  return {
    scrollViewRef,
    /** For the `onLayout` of each item. */
    setItemLayout: (index: number) => (event: LayoutChangeEvent) => {
      lefts.current[index] = event.nativeEvent.layout.x;
    },
  };
}
