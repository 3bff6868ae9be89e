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

/** Every part of a screen that draws content components stands inside one. */
export function ComponentThemeProvider({ theme, children }: ComponentThemeProviderProps) {
  const mode = typeof theme === 'string' ? theme : undefined;
  useNativeColorScheme(mode);
  return <TalvoraProvider theme={typeof theme === 'string' ? themes[theme] : theme}>{children}</TalvoraProvider>;
}
