import { useWindowDimensions } from 'react-native';
import { useSafeInsets } from '../useSafeInsets';

/** In points, or as a part of the screen below the status bar: "90%". */
export type SheetMaxHeight = number | `${number}%` | `${number}` | '';

export function useBottomSheetMaxHeight(maxHeight?: SheetMaxHeight): number | undefined {
  const available = useWindowDimensions().height - useSafeInsets().top;
  if (!maxHeight) return undefined;
  return typeof maxHeight === 'number'
    ? Math.min(maxHeight, available)
    : (available * Number.parseFloat(maxHeight)) / 100;
}
