import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { notePress } from './doublePress';

/** Around all that can be pressed: keeps the second press of a double one from what the first has uncovered. */
export const SecondPressGuard = ({ children }: { children: ReactNode }) => (
  <View style={styles.fill} onStartShouldSetResponderCapture={({ nativeEvent }) => notePress(nativeEvent)}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
