/*
 * Builds the style that the library's sheets share from the theme, the platform and the place of
 * the sheet in the window.
 */
import type { ViewStyle } from 'react-native';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { useSheetPlaceStyle } from '../SheetPart';

/**
 * Android draws its shadow from elevation. Elsewhere the negative height casts it upwards, over
 * the screen behind the sheet.
 */
const shadow: ViewStyle = isAndroidDevice
  ? { elevation: 8 }
  : { shadowOffset: { width: 0, height: -8 }, shadowOpacity: 0.15, shadowRadius: 8 };

/** The frame that all sheets share. Where a shadow hardly shows, a line marks the upper edge. */
export function useBottomSheetStyles(): ViewStyle {
  const { type, backgroundColors, borderColors, borderRadius } = useStyleTheme();
  const hasBorder = isAndroidDevice || type === SportsbookThemeMode.DARK;
  // The place comes last, so its values win over equal keys before it.
  return {
    backgroundColor: backgroundColors.content,
    shadowColor: 'black',
    ...shadow,
    ...(hasBorder && { borderTopWidth: 2, borderColor: borderColors.internal }),
    borderTopLeftRadius: borderRadius.bottomSheet,
    borderTopRightRadius: borderRadius.bottomSheet,
    ...useSheetPlaceStyle(),
  };
}
