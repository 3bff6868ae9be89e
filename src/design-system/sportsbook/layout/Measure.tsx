/*
 * Wraps its children in a view and, after each layout, hands on their size straight from the
 * event, and their place on the page through a measure of its own.
 */
import { useRef, type ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';

interface MeasureProps {
  /** The size of the children after each layout. */
  onLayout?: (size: { width: number; height: number }) => void;
  /** Where they stand on the page. */
  onPageLayout?: (place: { pageX: number; width: number }) => void;
  nativeStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Measure({ onLayout, onPageLayout, nativeStyle, children }: MeasureProps) {
  const view = useRef<View>(null);

  function report({ nativeEvent: { layout } }: LayoutChangeEvent) {
    onLayout?.({ width: layout.width, height: layout.height });
    // The event tells the place within the parent, not on the page, so this takes another measure,
    // skipped when nobody asks.
    if (onPageLayout) {
      view.current?.measure((_x, _y, width, _height, pageX) => onPageLayout({ pageX, width }));
    }
  }

  return (
    <View ref={view} onLayout={report} style={nativeStyle}>
      {children}
    </View>
  );
}
