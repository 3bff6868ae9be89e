import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';

/** The owner's own header row, the library's handle in the theme's colour, or neither. */
export function sheetHandleProps(
  { backgroundColors }: SportsbookTheme,
  isShown: boolean | undefined,
  handleComponent: BottomSheetModalProps['handleComponent'],
) {
  return {
    handleComponent: isShown ? (handleComponent ?? undefined) : null,
    handleIndicatorStyle: { backgroundColor: backgroundColors.handle },
  };
}
