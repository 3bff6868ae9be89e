/*
 * Animates its children between no height and the height that they measure. `isDrawn` follows
 * `isOpen` at once when opening but trails it when closing, so the content stays mounted until it
 * has folded. The open share and the measured height meet in the animated style, which multiplies
 * them.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';

interface CollapseProps {
  isOpen: boolean;
  /** Its content appears as it unfolds. */
  fades?: boolean;
  children?: ReactNode;
}

const DURATION_IN_MS = 250;
const clipped = { overflow: 'hidden' } as const;
/**
 * Stops the clipped parent from squeezing the content, whose full height `onLayout` has to report.
 */
const ownHeight = { flexShrink: 0 };

/** Unfolds its content to the height that it has. Folded content isn't there: nothing can reach or read it. */
export function Collapse({ isOpen, fades = false, children }: CollapseProps) {
  const [isDrawn, setIsDrawn] = useState(isOpen);
  const openShare = useSharedValue(isOpen ? 1 : 0);
  const contentHeight = useSharedValue<number | null>(null);
  // Set while rendering, so that the content is mounted and can be measured when the unfolding
  // starts.
  if (isOpen && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    openShare.set(withTiming(isOpen ? 1 : 0, { duration: DURATION_IN_MS }));
    if (isOpen) return undefined;
    // Lasts as long as the folding; opening again before it ends clears it and keeps the content.
    const timer = setTimeout(() => setIsDrawn(false), DURATION_IN_MS);
    return () => clearTimeout(timer);
  }, [isOpen, openShare]);

  const style = useAnimatedStyle(() => {
    const height = contentHeight.get();
    const share = openShare.get();
    // Not measured yet: content that starts open takes its natural height, while content about to
    // unfold waits at 0.
    if (height === null) return share === 1 ? {} : { height: 0 };
    return { height: height * share, opacity: fades ? share : 1 };
  }, [contentHeight, openShare, fades]);

  if (!isDrawn) return null;
  return (
    <Animated.View style={[clipped, style]}>
      <View style={ownHeight} onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}
