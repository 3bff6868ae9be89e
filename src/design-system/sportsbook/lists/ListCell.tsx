import type { Ref } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

interface ListCellProps extends ViewProps {
  ref?: Ref<View>;
  index: number;
}

/** The place of a row in a recycling list. */
export function ListCell({ onLayout, index: _index, ...props }: ListCellProps) {
  function tellSize(event: LayoutChangeEvent) {
    try {
      onLayout?.(event);
    } catch {
      // The measure of a row that the list no longer has: the list takes it for one that it ought to know.
    }
  }
  return <View {...props} onLayout={tellSize} />;
}
