/*
 * Paints the surface behind a sheet's content, with style and touch behaviour handed in by the
 * library.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { Column } from '../../sportsbook/layout/Column';

export const SheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <Column backgroundColor="content" borderTopRadius="bottomSheet" pointerEvents={pointerEvents} style={style} />
);
