import type { Ref } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { useIsCovered } from './StuckRow';

interface ListCellProps extends ViewProps {
  ref?: Ref<View>;
  index: number;
}

const outOfReach = { 'aria-hidden': true, inert: true };

/** The place of a row in a recycling list. */
export function ListCell({ onLayout, index, ...props }: ListCellProps) {
  const isCovered = useIsCovered(index);
  function tellSize(event: LayoutChangeEvent) {
    if (!onLayout) return;
    try {
      onLayout(event);
    } catch {
      // The measure of a row that the list no longer has: the list takes it for one that it ought to know.
    }
  }
  return <View {...props} {...(isCovered && outOfReach)} onLayout={tellSize} />;
}
