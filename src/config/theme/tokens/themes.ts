import { baseDarkTheme, baseLightTheme } from './baseThemes';
import { extendTheme } from './extendTheme';
import { extensionSets } from './extensionSets';
import { productSets } from './productSets';
import type { DesignTheme } from './themeTypes';

type ThemeKey = 'quorvel' | 'quorvelDark' | keyof typeof productSets;

/** Every token set as it is told: the base pair whole, products as differences, extensions as the roles they add. */
export const productTokenSets = {
  quorvel: baseLightTheme,
  quorvelDark: baseDarkTheme,
  ...productSets,
  ...extensionSets,
};

function completeThemes() {
  const themes = { quorvel: baseLightTheme, quorvelDark: baseDarkTheme } as Record<ThemeKey, DesignTheme>;
  for (const [key, set] of Object.entries(productSets)) {
    themes[key as ThemeKey] = extendTheme(key.endsWith('Dark') ? baseDarkTheme : baseLightTheme, set);
  }
  return themes;
}

/** The theme of each product and mode, complete in every group. */
export const productThemes = completeThemes();

/** All themes, and beside them the extension sets, which aren't themes by themselves. */
export const THEMES = { ...productThemes, ...extensionSets };
