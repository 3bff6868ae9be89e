import { useEffect, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';

interface AnimatableViewProps {
  isVisible: boolean;
  /** In milliseconds; by default the theme's time for a fade. */
  duration?: number;
  /** How far the content slides while it appears, in points. */
  translateY?: number;
  /** Inside a line of text, as wide as its content. */
  inline?: boolean;
  opacityRange?: { min: number; max: number };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const fully = { min: 0, max: 1 };

/** Fades its content in and out. Hidden content keeps its place, but can be neither pressed nor read out. */
export function AnimatableView({
  isVisible,
  duration,
  translateY = 0,
  inline = false,
  opacityRange: { min, max } = fully,
  style: givenStyle,
  children,
}: AnimatableViewProps) {
  const { animation } = useStyleTheme();
  const fadeInMs = duration ?? animation.default.timing.fadeOutIn;
  const shown = useSharedValue(isVisible ? 1 : 0);

  useEffect(() => {
    shown.set(withTiming(isVisible ? 1 : 0, { duration: fadeInMs }));
  }, [isVisible, fadeInMs, shown]);

  const fade = useAnimatedStyle(
    () => ({
      opacity: min + (max - min) * shown.get(),
      transform: [{ translateY: translateY * (1 - shown.get()) }],
    }),
    [shown, min, max, translateY],
  );
  const isGone = !isVisible && min === 0;
  return (
    <Animated.View
      aria-hidden={isGone}
      pointerEvents={isGone ? 'none' : 'auto'}
      style={[inline && { alignSelf: 'flex-start' }, givenStyle, fade]}
    >
      {children}
    </Animated.View>
  );
}
