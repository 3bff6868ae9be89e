import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { useOutsideState } from '#/config/rendering/useOutsideState';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { type Layer, openLayer } from './openLayers';

/** True inside a window that lies over all screens, whichever screen has opened it. */
export const OverScreens = createContext(false);

/** False in a view that is kept out of sight. */
export const InSight = createContext(true);

/** The screen that the caller is drawn in. */
export function useScreenBelow() {
  const screen = useContext(NavigationContext);
  return useContext(OverScreens) ? undefined : screen;
}

/** Whether the customer is at the screen that the caller is drawn in. What is drawn in none has them always. */
function useIsInFront(): boolean {
  const screen = useScreenBelow();
  return useOutsideState(
    (onChange) => {
      const stopListening = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
      return () => stopListening.forEach((stop) => stop?.());
    },
    () => screen?.isFocused() ?? true,
  );
}

/**
 * For whatever opens over the app: while it is open and on top, "back" asks it to close. Without `onBack` only an answer
 * closes it. What is drawn in a screen, and not over all of them, names that screen. Anything else would lie over the next
 * screen, too, or over a dialog with a route of its own: it gives whether to show it, which is while the customer is at
 * the screen that has opened it. While it closes "back" is for what lies beneath.
 */
export function useLayer(
  isOpen: boolean,
  onBack: (() => void) | undefined,
  screen?: Layer['screen'],
  isClosing = false,
): boolean {
  const leave = useEffectEvent(() => {
    onBack?.();
    return onBack !== undefined;
  });
  const isFocused = useEffectEvent(() => screen?.isFocused() ?? false);
  const isInScreen = screen !== undefined;
  const isInFront = useIsInFront();
  const isOfApp = useContext(NavigationContext) === undefined;
  const isInSight = useContext(InSight);
  const isShown = isOpen && isInSight && (isInScreen || isInFront);
  const isInUse = isShown && !isClosing;
  useEffect(() => {
    if (!isInUse) return undefined;
    const below = isInScreen ? { isFocused: () => isFocused() } : undefined;
    return openLayer({ onBack: () => leave(), screen: below, isOfApp });
  }, [isInUse, isInScreen, isOfApp]);
  return isShown;
}

/** For a screen that doesn't simply close on the phone's back button. A web page can't hold its visitors. */
export const useBackOfScreen = (onBack?: () => void) => useLayer(isAndroidDevice, onBack, useScreenBelow());
