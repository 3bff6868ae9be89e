import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

interface ActiveItem {
  activeIndex: number;
  /** Until the items have their places. */
  onMountScrollDelay?: number;
}

/** Scrolls a row of items to the one that is active. */
export function useScrollViewActiveItemFocus({ activeIndex, onMountScrollDelay = 300 }: ActiveItem) {
  const scrollViewRef = useRef<ScrollView>(null);
  const lefts = useRef<(number | undefined)[]>([]);

  useEffect(() => {
    const timer = setTimeout(() => {
      const x = lefts.current[activeIndex];
      if (x !== undefined) scrollViewRef.current?.scrollTo({ x });
    }, onMountScrollDelay);
    return () => clearTimeout(timer);
  }, [activeIndex, onMountScrollDelay]);

  return {
    scrollViewRef,
    /** For the `onLayout` of each item. */
    setItemLayout: (index: number) => (event: LayoutChangeEvent) => {
      lefts.current[index] = event.nativeEvent.layout.x;
    },
  };
}
