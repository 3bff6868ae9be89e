import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { Box } from '../../sportsbook/layout/Box';
import { useInternalBottomTabBarHeight } from './useInternalBottomTabBarHeight';

// Android tells of its keyboard only when it has moved.
const [SHOWN, HIDDEN] = isAndroidDevice
  ? (['keyboardDidShow', 'keyboardDidHide'] as const)
  : (['keyboardWillShow', 'keyboardWillHide'] as const);

interface KeyboardAvoidingSpacerProps {
  /** What already lies between the sheet's body and the screen's edge, in points. */
  extraOffset?: number;
  enabled?: boolean;
}

/** At the end of a sheet's body: as high as the keyboard reaches into it. */
export function KeyboardAvoidingSpacer({ extraOffset = 0, enabled = true }: KeyboardAvoidingSpacerProps) {
  const barHeight = useInternalBottomTabBarHeight();
  const [keyboardHeight, setKeyboardHeight] = useState(0);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(SHOWN, ({ endCoordinates }) => setKeyboardHeight(endCoordinates.height)),
      Keyboard.addListener(HIDDEN, () => setKeyboardHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  if (!enabled) return null;
  const height = Math.max(0, keyboardHeight - barHeight - extraOffset);
  return <Box fill={keyboardHeight > 0} height={height} minHeight={height} />;
}
