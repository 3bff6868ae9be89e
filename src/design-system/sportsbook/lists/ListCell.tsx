import { type Ref, useImperativeHandle, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { useIsCovered } from './StuckRow';
import { useReadingOrder } from './useReadingOrder';

interface ListCellProps extends ViewProps {
  ref?: Ref<View>;
  index: number;
}

const outOfReach = { 'aria-hidden': true, inert: true };

/** The place of a row in a recycling list. */
export function ListCell({ ref, onLayout, index, ...props }: ListCellProps) {
  const cell = useRef<View>(null);
  useImperativeHandle(ref, () => cell.current as View, []);
  useReadingOrder(cell, index);
  const isCovered = useIsCovered(index);
  function tellSize(event: LayoutChangeEvent) {
    if (!onLayout) return;
    try {
      onLayout(event);
    } catch {
      // The measure of a row that the list no longer has: the list takes it for one that it ought to know.
    }
  }
  return <View {...props} ref={cell} {...(isCovered && outOfReach)} onLayout={tellSize} />;
}
