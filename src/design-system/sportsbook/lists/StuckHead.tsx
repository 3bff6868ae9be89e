import type { ReactNode } from 'react';
import Animated, { type AnimatedRef, useScrollOffset, useSharedValue } from 'react-native-reanimated';
import type { FlatList } from 'react-native';
import { useAnimatedStyle } from '../../shared/motion/useAnimatedStyle';

interface StuckHeadProps<Item> {
  list: AnimatedRef<FlatList<Item>>;
  isStuck: boolean;
  children: ReactNode;
}

const overRows = { zIndex: 1 };

/** What a recycling list's header begins with. It scrolls away, or stays in sight while the rows go on below it. */
export function StuckHead<Item>({ list, isStuck, children }: StuckHeadProps<Item>) {
  const scrolled = useSharedValue(0);
  useScrollOffset(list, scrolled);
  const follow = useAnimatedStyle(
    () => ({ transform: [{ translateY: isStuck ? Math.max(0, scrolled.get()) : 0 }] }),
    [isStuck, scrolled],
  );
  return <Animated.View style={[overRows, follow]}>{children}</Animated.View>;
}
