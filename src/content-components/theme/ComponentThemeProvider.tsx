import type { ReactNode } from 'react';
import type { TalvoraTheme } from '#/config/theme/tokens/themeTypes';
import { TalvoraProvider } from '#/design-system/talvora/TalvoraProvider';
import { useNativeColorScheme } from '#/design-system/talvora/useNativeColorScheme';
import { contentDarkTheme, contentLightTheme } from './contentThemes';

export const ThemeOptions = { LIGHT: 'light', DARK: 'dark' } as const;
export type ThemeOptions = (typeof ThemeOptions)[keyof typeof ThemeOptions];

const themes = { [ThemeOptions.LIGHT]: contentLightTheme, [ThemeOptions.DARK]: contentDarkTheme };

interface ComponentThemeProviderProps {
  /** A mode, or a theme of one's own. */
  theme: ThemeOptions | TalvoraTheme;
  children: ReactNode;
}

/** Around content components that stand outside the app, whose own theme has their tokens, too. */
export function ComponentThemeProvider({ theme, children }: ComponentThemeProviderProps) {
  const mode = typeof theme === 'string' ? theme : undefined;
  useNativeColorScheme(mode);
  return <TalvoraProvider theme={typeof theme === 'string' ? themes[theme] : theme}>{children}</TalvoraProvider>;
}
