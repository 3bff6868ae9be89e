/*
 * Keeps two states, the theme and whether it follows the device, and hands them down with the
 * functions that change them. Those functions bring the storage in line with the choice, then
 * change the theme if the mode differs. One effect listens to the device while it is followed;
 * another copies the mode into a cookie on the web.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Appearance } from 'react-native';
import { isWeb } from '#/config/platform/platformChecks';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { availableThemes, getInitialTheme, getTheme, getThemeFromStorage, THEME_STORAGE_KEY } from './availableThemes';
import { DocHeadInjector } from './DocHeadInjector';
import { SportsbookThemeContext, StyleThemeContext, type ThemeChangeCallback } from './SportsbookThemeContext';
import type { SportsbookThemeMode } from './SportsbookThemeMode';
import { getSystemColour } from './systemColour';

interface SportsbookThemeContextProviderProps {
  cookies: AppCookies;
  storage: AppStorage;
  children: ReactNode;
}

/** Holds the theme of everything below it, starting with the customer's stored choice or the device's mode. */
export function SportsbookThemeContextProvider({ cookies, storage, children }: SportsbookThemeContextProviderProps) {
  // Read before the next line, which may drop the stored value.
  const [isSystemDefaultSet, setIsSystemDefaultSet] = useState(() => getThemeFromStorage(storage) === '');
  const [theme, setTheme] = useState(() => getTheme(getInitialTheme(storage)));

  function changeTheme(mode: SportsbookThemeMode, onChange?: ThemeChangeCallback) {
    // Callers have updated the storage and the flag by now, so pinning the mode on show still
    // takes effect.
    if (mode === theme.type) return;
    const newTheme = getTheme(mode);
    // Called before the state is set, so the callback runs while the former theme is still on
    // show.
    onChange?.(newTheme.type);
    setTheme(newTheme);
  }

  function updateTheme(mode: SportsbookThemeMode, onChange?: ThemeChangeCallback) {
    setIsSystemDefaultSet(false);
    storage.setItem(THEME_STORAGE_KEY, mode);
    changeTheme(mode, onChange);
  }

  function toggleSystemDefault(onChange?: ThemeChangeCallback) {
    if (isSystemDefaultSet) {
      updateTheme(theme.type, onChange);
      return;
    }
    // With no stored value the next start follows the device again.
    storage.remove(THEME_STORAGE_KEY);
    setIsSystemDefaultSet(true);
    // Asked afresh, as no listener was running while the mode was pinned.
    changeTheme(getSystemColour(), onChange);
  }

  // Runs again when the flag changes, and the clean-up ends the old subscription on pinning or
  // unmounting.
  useEffect(() => {
    if (!isSystemDefaultSet) return undefined;
    const listener = Appearance.addChangeListener(() => setTheme(getTheme(getSystemColour())));
    return () => listener.remove();
  }, [isSystemDefaultSet]);

  useEffect(() => {
    // The check comes first because a phone has no location to read.
    if (isWeb) cookies.set(location.origin, THEME_STORAGE_KEY, theme.type, location.hostname, '/');
  }, [cookies, theme]);

  // The outer value is a new object in each render; the inner one is the theme itself, so its
  // readers are spared renders that leave it alone.
  return (
    <SportsbookThemeContext
      value={{ theme, allThemes: availableThemes, isSystemDefaultSet, updateTheme, toggleSystemDefault }}
    >
      <DocHeadInjector>
        {/* The browser's own parts, such as scroll bars and message windows, follow the theme, too. */}
        <style>{`:root { color-scheme: ${theme.type.toLowerCase()}; } body { background-color: ${theme.backgroundColors.screen}; }`}</style>
      </DocHeadInjector>
      <StyleThemeContext value={theme}>{children}</StyleThemeContext>
    </SportsbookThemeContext>
  );
}
