import { useEffect } from 'react';
import { type ColorValue, StatusBar } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { useIsInView } from '../router/useIsInView';

/** As an eye takes it, from a colour of six digits; other forms are those of dark or see-through grounds. */
function isLight(color: ColorValue | undefined): boolean {
  const [, red = '0', green = '0', blue = '0'] = /^#(..)(..)(..)$/.exec(String(color)) ?? [];
  const weigh = (part: string, weight: number) => Number.parseInt(part, 16) * weight;
  return weigh(red, 0.3) + weigh(green, 0.59) + weigh(blue, 0.11) > 150;
}

function useDarkStatusBar(isWanted: boolean) {
  useEffect(() => {
    if (!isWanted) return undefined;
    const entry = StatusBar.pushStackEntry({ barStyle: 'dark-content' });
    return () => StatusBar.popStackEntry(entry);
  }, [isWanted]);
}

/** As long as the customer sees the screen. */
function DarkStatusBar() {
  useDarkStatusBar(useIsInView());
  return null;
}

/** For whatever a screen begins with: the clock stays readable on it. */
export const StatusBarOn = ({ ground }: { ground: ColorValue | undefined }) =>
  isAndroidDevice && isLight(ground) && <DarkStatusBar />;

/** The same for what lies over all screens. */
export const useStatusBarOn = (ground: ColorValue | undefined) => useDarkStatusBar(isAndroidDevice && isLight(ground));
