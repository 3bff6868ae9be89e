/*
 * Draws a steady dot over a fainter one that swells and shrinks while mounted. An effect starts
 * the endless animation on a shared value and the animated style reads it, so the beat needs no
 * React render.
 */
import { useEffect } from 'react';
import Animated, { Easing, useSharedValue, withRepeat, withSequence, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Circle } from '#/design-system/sportsbook/layout/Circle';

const SMALLEST = 0.7;
const LARGEST = 2.3;
const beat = { duration: 1000, easing: Easing.ease };

/** Beats while something is live. */
export function LiveDot({ size }: { size: number }) {
  const { live } = useStyleTheme().backgroundColors;
  const scale = useSharedValue(SMALLEST);
  useEffect(() => {
    // One beat takes two seconds, up and back, and ends at the scale it began with, so the repeat
    // doesn't jump. At size 8 the faint dot goes from 5.6 to 18.4 across.
    scale.set(withRepeat(withSequence(withTiming(LARGEST, beat), withTiming(SMALLEST, beat)), -1));
  }, [scale]);
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }), [scale]);
  const dot = { width: size, height: size, borderRadius: size / 2, backgroundColor: live, opacity: 0.2 };
  return (
    <Box width={size} height={size}>
      <Animated.View style={[dot, pulse]} />
      <Circle size={size - 2} absolute top={0} left={0} backgroundColor="live" />
    </Box>
  );
}
