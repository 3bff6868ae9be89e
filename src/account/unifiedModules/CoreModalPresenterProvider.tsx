import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Stands around what presents modals. On the phone the shell presents them itself. */
export function CoreModalPresenterProvider({ children }: { children: ReactNode }) {
  return <View>{children}</View>;
}
