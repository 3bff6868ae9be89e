import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';

// Android tells of its keyboard only when it has moved.
const [SHOWN, HIDDEN] = isAndroidDevice
  ? (['keyboardDidShow', 'keyboardDidHide'] as const)
  : (['keyboardWillShow', 'keyboardWillHide'] as const);

/** In points; 0 while the keyboard is away. */
export function useKeyboardHeight(isFollowed: boolean): number {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!isFollowed) return;
    const subscriptions = [
      Keyboard.addListener(SHOWN, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(HIDDEN, () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isFollowed]);

  return isFollowed ? height : 0;
}
