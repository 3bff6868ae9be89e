import type { ReactNode } from 'react';
import { View } from 'react-native';

/** For core modules that bring screens of their own: stands around what presents modals. On the phone the shell does. */
export function CoreModalPresenterProvider({ children }: { children: ReactNode }) {
  return <View>{children}</View>;
}
