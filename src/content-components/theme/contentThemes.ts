import { extendTheme } from '#/config/theme/tokens/extendTheme';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import { allThemeOverrides, darkThemeOverrides, lightThemeOverrides } from './overrides';

/** The sportsbook's tokens alone, for those who add their own. */
export const quorvelLightTheme = applyNativeThemeTransforms(THEMES.sportsbook);
export const quorvelDarkTheme = applyNativeThemeTransforms(THEMES.sportsbookDark);

/** What content components draw with: the sportsbook's tokens and their own. */
export const contentLightTheme = applyNativeThemeTransforms(
  extendTheme(THEMES.sportsbook, { ...lightThemeOverrides, ...allThemeOverrides }),
);
export const contentDarkTheme: typeof contentLightTheme = applyNativeThemeTransforms(
  extendTheme(THEMES.sportsbookDark, { ...darkThemeOverrides, ...allThemeOverrides }),
);
export type ContentTheme = typeof contentLightTheme;
