/*
 * A scroll view that takes no spare room and can open at its end: it jumps there once, without
 * animation, when its contents first have a size.
 */
import { useRef, type ReactNode } from 'react';
import { type DimensionValue } from 'react-native';
import type { ScrollView as NativeScrollView } from 'react-native';
import { ScrollView } from './ScrollView';

interface ScrollPanelProps {
  horizontal?: boolean;
  width?: DimensionValue;
  /** Starts scrolled to the end. */
  scrollToEnd?: boolean;
  children?: ReactNode;
}

/** Room for contents that are wider than their place, such as tables. */
export function ScrollPanel({ horizontal, width, scrollToEnd = false, children }: ScrollPanelProps) {
  const panel = useRef<NativeScrollView>(null);
  const isAtStart = useRef(true);

  function showEnd(contentWidth: number, contentHeight: number) {
    // A size of 0 must not use up the one jump. Contents that grow later leave the reader where
    // they are.
    if (!scrollToEnd || !isAtStart.current || (horizontal ? contentWidth : contentHeight) === 0) return;
    isAtStart.current = false;
    panel.current?.scrollToEnd({ animated: false });
  }

  return (
    <ScrollView
      ref={panel}
      horizontal={horizontal}
      style={{ width, flexGrow: 0 }}
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={showEnd}
    >
      {children}
    </ScrollView>
  );
}
