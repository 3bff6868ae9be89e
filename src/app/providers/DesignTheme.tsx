import type { ReactNode } from 'react';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useSportsbookTheme } from '#/config/theme/sportsbook/useSportsbookTheme';
import { extendTheme } from '#/config/theme/tokens/extendTheme';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { productTokenSets, THEMES } from '#/config/theme/tokens/themes';
import { darkThemeOverrides, lightThemeOverrides } from '#/content-components/theme/overrides';
import { TalvoraProvider } from '#/design-system/talvora/TalvoraProvider';
import { useNativeColorScheme } from '#/design-system/talvora/useNativeColorScheme';

// With the roles of the content components: odds buttons stand on every screen.
const lightTheme = extendTheme(extendTheme(THEMES.quorvel, productTokenSets.sportsbookExtensions), lightThemeOverrides);
const darkTheme = extendTheme(
  extendTheme(THEMES.quorvelDark, productTokenSets.sportsbookDarkExtensions),
  darkThemeOverrides,
);

/** The design tokens follow the mode that the customer has chosen for the sportsbook; so do the shell's own views. */
export function DesignTheme({ children }: { children: ReactNode }) {
  const isDark = useSportsbookTheme().theme.type === SportsbookThemeMode.DARK;
  useNativeColorScheme(isDark ? 'dark' : 'light');
  return (
    <TalvoraProvider theme={applyNativeThemeTransforms(isDark ? darkTheme : lightTheme)}>{children}</TalvoraProvider>
  );
}
