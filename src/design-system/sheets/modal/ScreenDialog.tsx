import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A dialog or a sheet over the current screen, without a window of its own. */
export const ScreenDialog = ({ children }: { children?: ReactNode }) => (
  <View role="dialog" aria-modal pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    {children}
  </View>
);
