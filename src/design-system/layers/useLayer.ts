import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { type Layer, openLayer } from './openLayers';

/** True inside a window that lies over all screens, whichever screen has opened it. */
export const OverScreens = createContext(false);

/** The screen that the caller is drawn in. */
export function useScreenBelow() {
  const screen = useContext(NavigationContext);
  return useContext(OverScreens) ? undefined : screen;
}

/**
 * For whatever opens over the app: while it is open and on top, "back" asks it to close. Without `onBack` only an answer
 * closes it. What is drawn in a screen, and not over all of them, names that screen. Anything else closes when the
 * customer leaves the screen that has opened it: it would lie over the next one, too.
 */
export function useLayer(isOpen: boolean, onBack: (() => void) | undefined, screen?: Layer['screen']) {
  const leave = useEffectEvent(() => {
    onBack?.();
    return onBack !== undefined;
  });
  const isFocused = useEffectEvent(() => screen?.isFocused() ?? false);
  const isInScreen = screen !== undefined;
  const opener = useScreenBelow();
  useEffect(() => {
    if (!isOpen) return undefined;
    return openLayer({ onBack: () => leave(), screen: isInScreen ? { isFocused: () => isFocused() } : undefined });
  }, [isOpen, isInScreen]);
  useEffect(
    () => (isOpen && !isInScreen ? opener?.addListener('blur', () => void leave()) : undefined),
    [isOpen, isInScreen, opener],
  );
}

/** For a screen that doesn't simply close on the phone's back button. A web page can't hold its visitors. */
export const useBackOfScreen = (onBack?: () => void) => useLayer(isAndroidDevice, onBack, useScreenBelow());
