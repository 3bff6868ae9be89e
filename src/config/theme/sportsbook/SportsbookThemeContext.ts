import { createContext } from 'react';
import { availableThemes } from './availableThemes';
import type { SportsbookTheme } from './sportsbookTheme';
import type { SportsbookThemeMode } from './SportsbookThemeMode';

/** Told the new mode when the theme on screen really changes. */
export type ThemeChangeCallback = (mode: SportsbookThemeMode) => void;

export interface SportsbookThemeState {
  theme: SportsbookTheme;
  allThemes: typeof availableThemes;
  /** Whether the theme follows the device. */
  isSystemDefaultSet: boolean;
  /** Pins a mode. */
  updateTheme(mode: SportsbookThemeMode, onChange?: ThemeChangeCallback): void;
  /** Switches following the device on or off. */
  toggleSystemDefault(onChange?: ThemeChangeCallback): void;
}

export const SportsbookThemeContext = createContext({} as SportsbookThemeState);
SportsbookThemeContext.displayName = 'SportsbookThemeContext';

export const { Provider: SportsbookThemeProvider, Consumer: SportsbookThemeConsumer } = SportsbookThemeContext;

/** The theme alone, for the primitives: they draw again only when it changes. */
export const StyleThemeContext = createContext<SportsbookTheme>(availableThemes.LIGHT.theme);
