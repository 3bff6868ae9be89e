/*
 * Paints an absolutely placed ground behind a pill and moves it when it is given another place.
 * The place sets the shared values on the first drawing, and after that an effect animates them to
 * each new x and width. The animated style reads them, so the movement needs no new drawing by
 * React.
 */
import { useEffect } from 'react';
import { type LayoutRectangle, StyleSheet } from 'react-native';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';

/** The coloured ground of the selected pill; it slides from one to the next. */
export function PillHighlight({ place: { x, y, width, height } }: { place: LayoutRectangle }) {
  const { backgroundColors, animation } = useStyleTheme();
  const duration = animation.default.timing.fadeOutIn;
  const left = useSharedValue(x);
  const extent = useSharedValue(width);

  useEffect(() => {
    left.set(withTiming(x, { duration }));
    extent.set(withTiming(width, { duration }));
  }, [left, extent, x, width, duration]);

  const sliding = useAnimatedStyle(() => ({ left: left.get(), width: extent.get() }), [left, extent]);
  // Applied directly, so the ground changes its row or height without a glide.
  const ground = { top: y, height, backgroundColor: backgroundColors.pillsSelectedEventPage };
  return <Animated.View style={[styles.highlight, ground, sliding]} />;
}

const styles = StyleSheet.create({ highlight: { position: 'absolute', borderRadius: 30 } });
