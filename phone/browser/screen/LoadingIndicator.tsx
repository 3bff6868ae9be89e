/*
 * Draws a row of four dots of which one is bright, and moves the brightness on with a timer until
 * the indicator is unmounted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

const dots = [0, 1, 2, 3];

/** The shell's sign for waiting: dots that light up one after the other. */
export function LoadingIndicator({ dotColor, style }: { dotColor?: string; style?: ViewStyle }) {
  const [lit, setLit] = useState(0);
  useEffect(() => {
    // The effect runs once, so the step starts from the last state, not from a captured one. It
    // goes 0, 1, 2, 3, 0: a round takes 800 ms.
    const timer = setInterval(() => setLit((last) => (last + 1) % dots.length), 200);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={[styles.row, style]} role="progressbar">
      {dots.map((dot) => (
        <View key={dot} style={[styles.dot, { backgroundColor: dotColor, opacity: dot === lit ? 1 : 0.35 }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
