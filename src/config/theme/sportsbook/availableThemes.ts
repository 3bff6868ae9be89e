import type { AppStorage } from '#/config/storage/storageTypes';
import { createDarkQuorvelTheme, createQuorvelTheme, type SportsbookTheme } from './sportsbookTheme';
import { SportsbookThemeMode } from './SportsbookThemeMode';
import { getSystemColour } from './systemColour';

/** Storage key of the mode that the customer has chosen; no value means that the app follows the device. */
export const THEME_STORAGE_KEY = 'theme';

/** The choices of the appearance preferences, in their order; `label` is a copy key. */
export const availableThemes = {
  [SportsbookThemeMode.LIGHT]: {
    id: 1,
    value: 1,
    label: 'preferences.darkMode.radios.light',
    theme: createQuorvelTheme(),
  },
  [SportsbookThemeMode.DARK]: {
    id: 2,
    value: 2,
    label: 'preferences.darkMode.radios.dark',
    theme: createDarkQuorvelTheme(),
  },
} as const;

const isThemeMode = (mode: string): mode is SportsbookThemeMode => Object.hasOwn(availableThemes, mode);

/** The theme of a mode; the light one for anything that isn't a mode. */
export function getTheme(mode: string): SportsbookTheme {
  return isThemeMode(mode) ? availableThemes[mode].theme : createQuorvelTheme();
}

export const getThemeFromStorage = (storage: AppStorage) => storage.getItem(THEME_STORAGE_KEY);

/** The mode to start with: the customer's choice, else the device's. A stored value that is no mode is dropped. */
export function getInitialTheme(storage: AppStorage): SportsbookThemeMode {
  const stored = getThemeFromStorage(storage);
  if (isThemeMode(stored)) return stored;
  storage.remove(THEME_STORAGE_KEY);
  return getSystemColour();
}
