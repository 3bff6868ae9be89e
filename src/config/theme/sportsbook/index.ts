/** The public surface of the sportsbook theme. */
export { availableThemes, getInitialTheme, getTheme, THEME_STORAGE_KEY } from './availableThemes';
export { Spacing } from './Spacing';
export { createQuorvelTheme } from './sportsbookTheme';
export { SportsbookThemeConsumer, SportsbookThemeContext, SportsbookThemeProvider } from './SportsbookThemeContext';
export { SportsbookThemeContextProvider } from './SportsbookThemeContextProvider';
export { SportsbookThemeMode } from './SportsbookThemeMode';

/** Fonts that a web page is to load ahead: none. */
export const preloadFontMapper = {};
