import type { ReactNode } from 'react';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useSportsbookTheme } from '#/config/theme/sportsbook/useSportsbookTheme';
import { extendTheme } from '#/config/theme/tokens/extendTheme';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { productTokenSets, THEMES } from '#/config/theme/tokens/themes';
import { TalvoraProvider } from '#/design-system/talvora/TalvoraProvider';
import { useNativeColorScheme } from '#/design-system/talvora/useNativeColorScheme';

const lightTheme = extendTheme(THEMES.quorvel, productTokenSets.sportsbookExtensions);
const darkTheme = extendTheme(THEMES.quorvelDark, productTokenSets.sportsbookDarkExtensions);

/** The design tokens follow the mode that the customer has chosen for the sportsbook; so do the shell's own views. */
export function DesignTheme({ children }: { children: ReactNode }) {
  const isDark = useSportsbookTheme().theme.type === SportsbookThemeMode.DARK;
  useNativeColorScheme(isDark ? 'dark' : 'light');
  return (
    <TalvoraProvider theme={applyNativeThemeTransforms(isDark ? darkTheme : lightTheme)}>{children}</TalvoraProvider>
  );
}
