/*
 * Gives its children the themes of both design systems, light or dark as the phone is set. One
 * lookup picks the pair, so the two systems cannot differ in mode, and the page background comes
 * from the sportsbook theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';
import { getTheme } from '#/config/theme/sportsbook/availableThemes';
import { SportsbookThemeContext, StyleThemeContext } from '#/config/theme/sportsbook/SportsbookThemeContext';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import { TalvoraProvider } from '#/design-system/talvora/TalvoraProvider';

/**
 * Built once at load, so a change of mode merely swaps finished themes.
 */
const modes = {
  light: { sportsbook: getTheme('LIGHT'), tokens: applyNativeThemeTransforms(THEMES.quorvel) },
  dark: { sportsbook: getTheme('DARK'), tokens: applyNativeThemeTransforms(THEMES.quorvelDark) },
};

/** Both kits' themes, in the mode of the phone. */
export function GalleryThemes({ children }: { children: ReactNode }) {
  // Anything but 'dark', including no preference at all, gives the light pair.
  const { sportsbook, tokens } = modes[useColorScheme() === 'dark' ? 'dark' : 'light'];
  return (
    <SportsbookThemeContext value={{ theme: sportsbook } as never}>
      <StyleThemeContext value={sportsbook}>
        <TalvoraProvider theme={tokens}>
          <View style={[styles.page, { backgroundColor: sportsbook.backgroundColors.screen }]}>{children}</View>
        </TalvoraProvider>
      </StyleThemeContext>
    </SportsbookThemeContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
