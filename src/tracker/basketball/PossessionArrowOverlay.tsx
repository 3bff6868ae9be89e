/*
 * Lays a dark, arrow-shaped gradient over the court for the side in possession. The shape is set
 * in the coordinates of the court drawing, and the same viewBox fits it to the floor at whatever
 * size the court has. A change of possession swaps shape, gradient and direction at once and
 * starts the entry again from 0.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useEffect } from 'react';
import Svg, { Defs, LinearGradient, Polygon, Stop } from 'react-native-svg';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { CourtSide } from '../model/vocabulary';
import { COURT_CORNERS, COURT_DRAWING } from './courtGeometry';

const { topLeft, topRight, bottomLeft, bottomRight } = COURT_CORNERS;
const middle = COURT_DRAWING.width / 2;
/**
 * Halfway between far and near edge: (20.3 + 83.4) / 2 = 51.85. The middle is 166.5, so the left
 * side's tip lies at 208.5 and the right side's at 124.5.
 */
const tip = (topLeft.y + bottomLeft.y) / 2;

/** From the side's own half over the middle, its tip towards the basket that it attacks. */
const arrows = {
  [CourtSide.Left]: [
    [topLeft.x, topLeft.y],
    [middle + 10, topLeft.y],
    [middle + 42, tip],
    [middle + 10, bottomLeft.y],
    [bottomLeft.x, bottomLeft.y],
  ],
  [CourtSide.Right]: [
    [topRight.x, topRight.y],
    [middle - 10, topRight.y],
    [middle - 42, tip],
    [middle - 10, bottomRight.y],
    [bottomRight.x, bottomRight.y],
  ],
};

/** Of the tip. */
const darkness = { [CourtSide.Left]: 0.2, [CourtSide.Right]: 0.1 };

/** How far it comes in, as a share of the court. */
const WAY = 0.3;

/** Who has the ball, and where to: a shadow over the floor that points to the basket. */
export function PossessionArrowOverlay({ possession }: { possession: CourtSide }) {
  const entry = useSharedValue(0);
  useEffect(() => {
    // After the first entry the value rests at 1; without going back to 0 a new possession would
    // appear with no movement.
    entry.set(0);
    entry.set(withTiming(1, { duration: 250, easing: Easing.linear }));
  }, [entry, possession]);
  const isLeft = possession === CourtSide.Left;
  const coming = useAnimatedStyle(() => {
    // A percentage refers to the layer's own width, so the way scales with the court. At entry 0.5
    // the left arrow is 15 percent left of its place and the right one 15 percent right.
    const left = (1 - entry.get()) * WAY * 100;
    return { opacity: entry.get(), transform: [{ translateX: `${isLeft ? -left : left}%` }] };
  }, [entry, isLeft]);
  // The gradient runs from clear at the tail to dark at the tip, so its direction flips with the
  // side.
  const [from, to] = isLeft ? [0, 1] : [1, 0];
  return (
    <View style={[StyleSheet.absoluteFill, { overflow: 'hidden' }]} testID={`possession-${possession}`}>
      <Animated.View style={[StyleSheet.absoluteFill, coming]}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${COURT_DRAWING.width} ${COURT_DRAWING.height}`} aria-hidden>
          <Defs>
            <LinearGradient id={`possession-${possession}`} x1={from} x2={to} y1={0} y2={0}>
              <Stop offset={0} stopColor="#000000" stopOpacity={0} />
              <Stop offset={1} stopColor="#000000" stopOpacity={darkness[possession]} />
            </LinearGradient>
          </Defs>
          <Polygon
            points={arrows[possession].map((point) => point.join()).join(' ')}
            fill={`url(#possession-${possession})`}
          />
        </Svg>
      </Animated.View>
    </View>
  );
}
