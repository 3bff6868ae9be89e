import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface ScreenDialogProps {
  onBack?: () => void;
  children: ReactNode;
}

/** A dialog over the current screen, without a window of its own. */
export const ScreenDialog = ({ children }: ScreenDialogProps) => (
  <View role="dialog" aria-modal style={StyleSheet.absoluteFill}>
    {children}
  </View>
);
