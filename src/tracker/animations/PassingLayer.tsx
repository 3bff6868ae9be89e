import { type ReactNode, useEffect } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  type EasingFunction,
  ReduceMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { FADE_ANIMATION_DURATION } from '../model/timing';

export interface PassingLayerProps {
  isDisplayed: boolean;
  /** In ms; absent for one that is ended by what follows. */
  lifetime?: number;
  /** It takes over from one that looks the same. */
  isThereAtOnce?: boolean;
  /** How long it waits before it comes, in ms. */
  delay?: number;
  /** Of both fades. */
  easing?: EasingFunction;
  style?: ViewStyle;
  children: ReactNode;
  testID?: string;
}

const defaultEasing = Easing.inOut(Easing.quad);

/** Covers what lies below for a while and goes by itself: nothing may follow that would end it. */
export function PassingLayer({
  isDisplayed,
  lifetime,
  isThereAtOnce = false,
  delay = 0,
  easing = defaultEasing,
  style,
  children,
  testID = 'fade-animation',
}: PassingLayerProps) {
  const coming = useSharedValue(0);
  const going = useSharedValue(0);
  useEffect(() => {
    if (!isDisplayed) return;
    // Nothing moves here, so that it fades for those, too, who don't want to see things move.
    const fade = { duration: FADE_ANIMATION_DURATION, easing, reduceMotion: ReduceMotion.Never };
    coming.set(isThereAtOnce ? 1 : 0);
    coming.set(withDelay(delay, withTiming(1, fade), ReduceMotion.Never));
    going.set(0);
    if (lifetime === undefined) return;
    going.set(withDelay(lifetime - FADE_ANIMATION_DURATION, withTiming(1, fade), ReduceMotion.Never));
  }, [isDisplayed, isThereAtOnce, delay, lifetime, easing, coming, going]);
  const fading = useAnimatedStyle(() => ({ opacity: coming.get() - going.get() }), [coming, going]);
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, style, { display: isDisplayed ? 'flex' : 'none' }, fading]}
      testID={testID}
    >
      {children}
    </Animated.View>
  );
}
