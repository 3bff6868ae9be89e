import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** In points; 0 while the keyboard is away. */
export function useKeyboardHeight(isFollowed: boolean): number {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!isFollowed) return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isFollowed]);

  return isFollowed ? height : 0;
}
