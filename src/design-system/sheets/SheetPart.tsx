import { type ReactNode, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import { DisplaySize, WindowPart } from '../sportsbook/display/displaySize';

/** Lines of text are no longer than one reads with ease. */
const WIDEST_SHEET = 560;

/** Where the window has parts, a sheet rises from the foot of the one that it was opened in. */
function usePlaceOfSheet() {
  const { left = 0, width } = useContext(WindowPart);
  if (width === undefined) return undefined;
  const sheetWidth = Math.min(width, WIDEST_SHEET);
  return { left: left + (width - sheetWidth) / 2, width: sheetWidth };
}

/** By a margin: the library of sheets begins all of them at the window's edge. */
export function useSheetPlaceStyle(): ViewStyle | undefined {
  const place = usePlaceOfSheet();
  return place && { left: 0, right: 'auto', marginLeft: place.left, width: place.width };
}

/** Around the content of a sheet: it is laid out for the sheet's own width. */
export function SheetPart({ children }: { children: ReactNode }) {
  const place = usePlaceOfSheet();
  return place ? <WindowPart value={{ ...place, size: DisplaySize.SMALL }}>{children}</WindowPart> : children;
}
