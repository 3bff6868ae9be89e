/*
 * Lays a gradient over each end of a scrollable list and ties its strength to the scroll position.
 * ListShadow puts one EdgeShadow before the list and one after it; both read the same shared
 * values, which the owner of the list has to keep up to date. Each shadow works out how much
 * content lies beyond its edge and fades in as that grows.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { LinearGradient, type LinearGradientProps } from '../frames/LinearGradient';

export type Orientation = 'horizontal' | 'vertical';

interface ShadowProps {
  orientation: Orientation;
  /** Of one gradient, from over the content to the outer edge. */
  shadowColors: readonly string[];
  /** How far a shadow reaches into the list. */
  shadowSpread: number;
  scrollOffset: SharedValue<number>;
  /** How far the list can be scrolled. */
  maxScrollOffset: SharedValue<number>;
}

/**
 * Hiding removes the shadows and leaves the list itself in place.
 */
interface ListShadowProps extends ShadowProps {
  isHidden: boolean;
  /** The scroll view. */
  children: ReactNode;
}

/** Lets a list fade out at the edges behind which there is more of it. */
export default function ListShadow({ isHidden, children, ...props }: ListShadowProps) {
  return (
    <>
      {!isHidden && <EdgeShadow {...props} edge="start" />}
      {children}
      {!isHidden && <EdgeShadow {...props} edge="end" />}
    </>
  );
}

type Edge = 'start' | 'end';

/**
 * Each line runs from the content towards the edge, to match the order of shadowColors. The start
 * lines therefore run backwards: horizontally from x 1 to x 0.
 */
const gradientLines: Record<Orientation, Record<Edge, LinearGradientProps['gradientCoordinates']>> = {
  horizontal: {
    start: [
      { x: 1, y: 0.5 },
      { x: 0, y: 0.5 },
    ],
    end: [
      { x: 0, y: 0.5 },
      { x: 1, y: 0.5 },
    ],
  },
  vertical: {
    start: [
      { x: 0, y: 1 },
      { x: 0, y: 0 },
    ],
    end: [
      { x: 0, y: 0 },
      { x: 0, y: 1 },
    ],
  },
};

function EdgeShadow({
  edge,
  orientation,
  shadowColors,
  shadowSpread,
  scrollOffset,
  maxScrollOffset,
}: ShadowProps & { edge: Edge }) {
  const fade = useAnimatedStyle(() => {
    // The distance hidden beyond this edge: what has been scrolled past at the start, what is left
    // to scroll at the end.
    const hidden = edge === 'start' ? scrollOffset.get() : maxScrollOffset.get() - scrollOffset.get();
    // With a spread of 40, a hidden distance of 0 gives opacity 0, 10 gives 0.75, 25 gives 0.875
    // and 40 or more gives 1. Clamping keeps a bounce past the end, where the distance is
    // negative, at 0.
    return {
      opacity: interpolate(hidden, [0, shadowSpread / 4, shadowSpread], [0, 0.75, 1], Extrapolation.CLAMP),
    };
  }, [edge, scrollOffset, maxScrollOffset, shadowSpread]);

  const place = orientation === 'horizontal' ? { width: shadowSpread } : { height: shadowSpread };
  // The shadow covers part of the list, so it lets touches through to what lies below.
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles[orientation], styles[edge], place, fade]}
      testID={`gradient-wrapper-${edge}`}
    >
      <LinearGradient gradientColors={shadowColors} gradientCoordinates={gradientLines[orientation][edge]} />
    </Animated.View>
  );
}

/**
 * The start shadow is rendered before the list, so it needs the zIndex to lie on top of it.
 */
const styles = StyleSheet.create({
  horizontal: { position: 'absolute', zIndex: 1, top: 0, bottom: 0 },
  vertical: { position: 'absolute', zIndex: 1, left: 0, right: 0 },
  start: { top: 0, left: 0 },
  end: { bottom: 0, right: 0 },
});
