import type { ReactNode } from 'react';
import { Keyboard, Pressable } from 'react-native';

/** A tap on its area takes the keyboard away. */
export function KeyboardDismissWrapper({ children }: { children?: ReactNode }) {
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => Keyboard.dismiss()}>
      {children}
    </Pressable>
  );
}
