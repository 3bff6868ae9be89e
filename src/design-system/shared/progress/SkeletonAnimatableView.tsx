/*
 * A timer flips a flag, and AnimatableView turns the flag into a fade between half and full
 * opacity. The timer lives only while the host screen is active.
 */
import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { AnimatableView } from '../../sportsbook/motion/AnimatableView';

const FLIP_EVERY_MS = 1500;

/** Turns over again and again while its screen is on show. */
function useSkeletonAnimationLoop(): boolean {
  const [isVisible, setIsVisible] = useState(true);
  const isRunning = useHostScreenIsActive();

  useEffect(() => {
    // Without a timer the flag keeps its last value, and the loop goes on from there when the
    // screen is active again.
    if (!isRunning) return undefined;
    // Flipping from the previous value keeps isVisible out of the dependencies, so one interval
    // serves all turns.
    const timer = setInterval(() => setIsVisible((wasVisible) => !wasVisible), FLIP_EVERY_MS);
    return () => clearInterval(timer);
  }, [isRunning]);
  return isVisible;
}

interface SkeletonAnimatableViewProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const opacityRange = { min: 0.5, max: 1 };

/** Lets the placeholders of content that still loads breathe. */
export function SkeletonAnimatableView({ style, children }: SkeletonAnimatableViewProps) {
  const isVisible = useSkeletonAnimationLoop();
  return (
    <AnimatableView isVisible={isVisible} duration={1000} opacityRange={opacityRange} translateY={0} style={style}>
      {children}
    </AnimatableView>
  );
}
