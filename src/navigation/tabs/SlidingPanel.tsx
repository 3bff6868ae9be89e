import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';

const Direction = { IN: 1, OUT: 0 } as const;
/** Until a finger that is on its way to what the panel has come to cover stops, in ms. */
const REACTION = 300;
const easeInOut = Easing.bezier(0.4, 0, 0.2, 1);

interface SlidingPanelProps {
  isShown: boolean;
  /** Where its lower edge rests while it is shown, above that of the frame. */
  bottom: number;
  /** How much higher the keyboard has it rest. */
  lift: number;
  height: number;
  onHeightChange(height: number): void;
  children: ReactNode;
}

/** Comes up from behind what lies below it. */
export function SlidingPanel({ isShown, bottom, lift, height, onHeightChange, children }: SlidingPanelProps) {
  const { duration } = useStyleTheme().animation.bab.timing;
  const direction = isShown ? Direction.IN : Direction.OUT;
  const position = useSharedValue<number>(direction);
  const lifted = useSharedValue(lift);

  useEffect(() => {
    position.set(withTiming(direction, { duration, easing: easeInOut }));
  }, [direction, duration, position]);
  useEffect(() => {
    lifted.set(withTiming(lift, { duration, easing: easeInOut }));
  }, [lift, duration, lifted]);

  const [isReady, setIsReady] = useState(isShown);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(isShown), isShown ? duration + REACTION : 0);
    return () => clearTimeout(timer);
  }, [isShown, duration]);

  const slide = useAnimatedStyle(
    () => ({ transform: [{ translateY: height * (1 - position.get()) - lifted.get() }] }),
    [position, lifted, height],
  );
  return (
    <Animated.View
      style={[styles.panel, { bottom }, slide]}
      pointerEvents={isShown ? 'box-none' : 'none'}
      aria-hidden={!isShown}
      importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => onHeightChange(nativeEvent.layout.height)}
    >
      {children}
      {isShown && !isReady && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ panel: { position: 'absolute', left: 0, right: 0, zIndex: 1 } });
