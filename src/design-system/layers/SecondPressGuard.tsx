import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isEchoOfAnswer, notePress } from './doublePress';

/** Around all that can be pressed: keeps the second press of a double one from what didn't take the first. */
export const SecondPressGuard = ({ children }: { children: ReactNode }) => (
  <View
    style={styles.fill}
    onStartShouldSetResponderCapture={({ nativeEvent, target }) =>
      isEchoOfAnswer(nativeEvent) || notePress({ ...nativeEvent, time: nativeEvent.timestamp }, target)
    }
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
