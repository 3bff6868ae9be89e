import { useEffect, useRef } from 'react';
import { Keyboard, type EmitterSubscription } from 'react-native';

/** Runs an action when the keyboard has gone, or never if its component goes first. */
export function useOnceKeyboardIsGone() {
  const waiting = useRef<EmitterSubscription>(undefined);
  useEffect(() => () => waiting.current?.remove(), []);

  return (action: () => void) => {
    waiting.current?.remove();
    waiting.current = Keyboard.addListener('keyboardDidHide', () => {
      waiting.current?.remove();
      action();
    });
    Keyboard.dismiss();
  };
}
