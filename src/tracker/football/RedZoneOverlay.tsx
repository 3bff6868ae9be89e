/*
 * Lights up the last yards before a goal when mounted, with a flicker that settles into a steady
 * mark. One linear progress runs from 0 to 1, and the opacity is worked out from it. To glow again
 * it has to be mounted anew.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { RED_ZONE_BACKGROUND_COLOR } from '../model/looks';
import type { TeamReference } from '../model/response';
import { CourtSide } from '../model/vocabulary';
import { drawBand, FIELD_DRAWING, RED_ZONE } from './fieldGeometry';

/**
 * In the units of the drawing, so the view box below must be the one of the field for the band to
 * lie on its lines.
 */
const bands = {
  [CourtSide.Left]: drawBand(0, RED_ZONE),
  [CourtSide.Right]: drawBand(100 - RED_ZONE, 100),
};

const DURATION = 1000;

/** The attack is near the goal: the defenders' last yards light up when it comes there, and stay marked. */
export function RedZoneOverlay({ defendingTeam, side }: { defendingTeam: TeamReference; side: CourtSide }) {
  const progress = useSharedValue(0);
  // Linear, as the curve below does all the shaping.
  useEffect(() => progress.set(withTiming(1, { duration: DURATION, easing: Easing.linear })), [progress]);
  const glowing = useAnimatedStyle(() => {
    const part = progress.get();
    // Starts at 0 and is full at 0.2, 0.6 and 1. The dips between get shallower as the factor 1 -
    // part shrinks: 0.4 at part 0.4, then 0.8 at part 0.8.
    return { opacity: 1 - (1 - part) * Math.abs(Math.cos(part * 2.5 * Math.PI)) };
  }, [progress]);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, glowing]} testID="redzone-animation">
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${FIELD_DRAWING.width} ${FIELD_DRAWING.height}`}
        aria-hidden
        testID={`redzone-overlay-${defendingTeam}`}
      >
        <Path d={bands[side]} fill={RED_ZONE_BACKGROUND_COLOR} />
      </Svg>
    </Animated.View>
  );
}
