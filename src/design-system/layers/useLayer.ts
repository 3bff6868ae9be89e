import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { openLayer } from './openLayers';

interface Screen {
  isFocused(): boolean;
}

/**
 * For whatever opens over the app: while it is open and on top, "back" asks it to close. Without `onBack` only an answer
 * closes it. What is drawn in a screen, and not over all of them, names that screen.
 */
export function useLayer(isOpen: boolean, onBack: (() => void) | undefined, screen?: Screen) {
  const leave = useEffectEvent(() => onBack?.());
  const isInFront = useEffectEvent(() => screen?.isFocused() ?? true);
  useEffect(() => {
    if (!isOpen) return undefined;
    return openLayer({ onBack: () => leave(), isInFront: () => isInFront() });
  }, [isOpen]);
}

/** For a screen that doesn't simply close on the phone's back button. A web page can't hold its visitors. */
export const useBackOfScreen = (onBack?: () => void) =>
  useLayer(isAndroidDevice, onBack, useContext(NavigationContext));
