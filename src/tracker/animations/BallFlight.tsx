import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { isWeb } from '#/config/platform/platformChecks';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { STROKE_WIDTH_SHOT } from '../model/looks';
import { type Point, pointText, type Size } from '../model/perspective';

interface BallFlightProps {
  /** From 0 to 1. */
  progress: SharedValue<number>;
  /** The part of the movement after which the ball has arrived. */
  arrival?: number;
  /** Of what it flies over. */
  size: Size;
  start: Point;
  end: Point;
  /** They bend its way. */
  controlPoints: readonly [Point, Point];
  isDashed?: boolean;
  lineWidth: number;
  /** Drawn around its own middle. */
  ball: ReactNode;
  /** What its drawing and its way are found by begins with this. */
  testID: string;
}

const DASHES = isWeb ? [7, 5] : [6, 4];
/** The ball rises over the upper edge of field and court. */
const ROOM_ABOVE = 40;

/** The ball on its way, with the way that it has come behind it. */
export function BallFlight(props: BallFlightProps) {
  const { progress, arrival = 1, size, start, end, controlPoints, isDashed = false, lineWidth, ball, testID } = props;
  const [first, second] = controlPoints;
  const isLeftwards = end.x < start.x;
  const reach = Math.abs(end.x - start.x) + STROKE_WIDTH_SHOT;

  // The way is uncovered from its start on.
  const uncovered = useAnimatedStyle(
    () => ({ width: Math.min(progress.get() / arrival, 1) * reach }),
    [progress, arrival, reach],
  );
  const flying = useAnimatedStyle(() => {
    const part = Math.min(progress.get() / arrival, 1);
    const rest = 1 - part;
    const [one, two, three, four] = [rest ** 3, 3 * rest ** 2 * part, 3 * rest * part ** 2, part ** 3];
    return {
      transform: [
        { translateX: one * start.x + two * first.x + three * second.x + four * end.x },
        { translateY: one * start.y + two * first.y + three * second.y + four * end.y },
      ],
    };
  }, [progress, arrival, start.x, start.y, end.x, end.y, first.x, first.y, second.x, second.y]);

  const { width, height } = size;
  const side = isLeftwards ? 'right' : 'left';
  const inset = (isLeftwards ? width - start.x : start.x) - STROKE_WIDTH_SHOT / 2;
  return (
    <>
      <Animated.View style={[styles.cover, { [side]: inset }, uncovered]} testID={`${testID}-path-mask`}>
        <Svg
          style={[styles.whole, { [side]: -inset }]}
          width={width}
          height={height + ROOM_ABOVE}
          viewBox={`0 ${-ROOM_ABOVE} ${width} ${height + ROOM_ABOVE}`}
          aria-hidden
          testID={`${testID}-svg`}
        >
          <Path
            d={`M${pointText(start)}C${pointText(first)} ${pointText(second)} ${pointText(end)}`}
            fill="none"
            stroke="#FFFFFF"
            strokeWidth={lineWidth}
            strokeDasharray={isDashed ? DASHES : undefined}
            testID={`${testID}-path`}
          />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.ball, flying]}>
        <View style={styles.middle}>{ball}</View>
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: -ROOM_ABOVE, bottom: 0, overflow: 'hidden' },
  whole: { position: 'absolute', top: 0 },
  ball: { position: 'absolute', width: 0, height: 0 },
  middle: {
    position: 'absolute',
    width: 20,
    height: 20,
    left: -10,
    top: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
