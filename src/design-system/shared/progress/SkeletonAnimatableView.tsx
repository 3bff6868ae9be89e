import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatableView } from '../../sportsbook/motion/AnimatableView';
import { useSkeletonAnimationLoop } from './useSkeletonAnimationLoop';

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
