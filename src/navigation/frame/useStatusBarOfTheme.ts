import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useIsInView } from '../router/useIsInView';

/** For a screen that begins in the app's own colour, not in the dark one of headers: the clock must stay readable. */
export function useStatusBarOfTheme() {
  const isLight = useStyleTheme().type === SportsbookThemeMode.LIGHT;
  const isInView = useIsInView();
  useEffect(() => {
    if (!isAndroidDevice || !isInView || !isLight) return undefined;
    StatusBar.setBarStyle('dark-content');
    return () => StatusBar.setBarStyle('light-content');
  }, [isLight, isInView]);
}
