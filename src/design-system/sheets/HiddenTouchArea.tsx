import { Pressable, StyleSheet } from 'react-native';

/** Fills its parent and takes taps. Keyboards and screen readers pass it by: for them there is a button or "back". */
export function HiddenTouchArea({ onPress }: { onPress: () => void }) {
  return <Pressable aria-hidden accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onPress} />;
}
