import { useContext, useEffect, useState } from 'react';
import { Keyboard, type KeyboardMetrics, useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { isAndroidDevice } from '#/config/platform/platformChecks';

// Android tells of its keyboard only when it has moved.
const [SHOWN, HIDDEN] = isAndroidDevice
  ? (['keyboardDidShow', 'keyboardDidHide'] as const)
  : (['keyboardWillShow', 'keyboardWillHide'] as const);

/** Where the keyboard is, while it is open. */
function useKeyboardMetrics(isFollowed: boolean): KeyboardMetrics | undefined {
  const [metrics, setMetrics] = useState<KeyboardMetrics>();

  useEffect(() => {
    if (!isFollowed) return;
    const subscriptions = [
      Keyboard.addListener(SHOWN, ({ endCoordinates }) => setMetrics(endCoordinates)),
      Keyboard.addListener(HIDDEN, () => setMetrics(undefined)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isFollowed]);

  return isFollowed ? metrics : undefined;
}

export const useIsKeyboardOpen = () => useKeyboardMetrics(true) !== undefined;

/** That of the app's window, in points. Some shrink for the keyboard, of which the platform's own measure says nothing. */
export function useWindowHeight(): number {
  const { height } = useWindowDimensions();
  return useContext(SafeAreaFrameContext)?.height ?? height;
}

/** How much of the window's end lies behind the keyboard, in points: nothing where the window ends above it. */
export function useKeyboardHeight(isFollowed: boolean): number {
  const metrics = useKeyboardMetrics(isFollowed);
  const { height } = useWindowDimensions();
  const frame = useContext(SafeAreaFrameContext) ?? { y: 0, height };
  return metrics ? Math.max(0, frame.y + frame.height - metrics.screenY) : 0;
}

/** As on a small phone: it then belongs to the field in use and to what acts on it. */
const SHORT_ROOM = 480;

/** An open keyboard leaves little of the window. */
export function useIsRoomShort(): boolean {
  const isKeyboardOpen = useIsKeyboardOpen();
  const seenHeight = useWindowHeight() - useKeyboardHeight(true);
  return isKeyboardOpen && seenHeight < SHORT_ROOM;
}
