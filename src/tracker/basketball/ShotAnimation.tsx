import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Ellipse, Path } from 'react-native-svg';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { MISSED_SHOT_Y_OFFSET, STROKE_WIDTH_ELLIPSE, STROKE_WIDTH_SHOT } from '../model/looks';
import {
  type CourtMeasures,
  drawArc,
  getControlPoints,
  getCrossStrokeProps,
  getEllipseRadius,
  type Point,
} from './courtGeometry';

interface ShotAnimationProps extends PlayAnimationProps {
  court: CourtMeasures;
  /** Where the shooter stands and which rim it goes to, in points of the drawn court. */
  from: Point;
  rim: Point;
  isMiss: boolean;
  teamColor: string;
  testID?: string;
}

const BALL = 8;
const BALL_COLOR = '#F2853A';
/** A shot rises over the court's upper edge. */
const ROOM_ABOVE = 40;
/** Of the movement: then a miss gets its cross. */
const CROSS_FROM = 0.8;

const Cross = ({ court, at }: { court: CourtMeasures; at: Point }) => {
  const { size, strokeWidth, offsetY } = getCrossStrokeProps(court.scale);
  const [x, y] = [at.x - size / 2, at.y + offsetY - size / 2];
  return (
    <Path
      d={`M${x} ${y}l${size} ${size}M${x + size} ${y}l${-size} ${size}`}
      stroke="#FF5A4F"
      strokeWidth={strokeWidth}
      strokeLinecap="round"
    />
  );
};

/** The ball flies from the shooter to the rim; a miss is dashed, stops short of the rim and gets a cross. */
export function ShotAnimation({ court, from, rim, isMiss, teamColor, testID, ...motion }: ShotAnimationProps) {
  const { isDisplayed, progress } = usePlayMotion(motion);
  const radius = getEllipseRadius(from, court.scale);
  const start = { x: from.x, y: from.y - radius.y };
  const end = { x: rim.x, y: rim.y + (isMiss ? MISSED_SHOT_Y_OFFSET * court.scale.y : 0) };
  const [first, second] = getControlPoints(start, end, court.size);
  const isLeftwards = end.x < start.x;
  const reach = Math.abs(end.x - start.x) + STROKE_WIDTH_SHOT;

  // The arc is uncovered from the shooter on.
  const uncovered = useAnimatedStyle(() => ({ width: progress.get() * reach }), [progress, reach]);
  const flying = useAnimatedStyle(() => {
    const part = progress.get();
    const rest = 1 - part;
    const [one, two, three, four] = [rest ** 3, 3 * rest ** 2 * part, 3 * rest * part ** 2, part ** 3];
    return {
      transform: [
        { translateX: one * start.x + two * first.x + three * second.x + four * end.x - BALL / 2 },
        { translateY: one * start.y + two * first.y + three * second.y + four * end.y - BALL / 2 },
      ],
    };
  }, [progress, start.x, start.y, end.x, end.y, first.x, first.y, second.x, second.y]);
  const crossing = useAnimatedStyle(() => ({ opacity: progress.get() >= CROSS_FROM ? 1 : 0 }), [progress]);

  const { width, height } = court.size;
  const side = isLeftwards ? 'right' : 'left';
  const inset = (isLeftwards ? width - start.x : start.x) - STROKE_WIDTH_SHOT / 2;
  return (
    <View style={[StyleSheet.absoluteFill, { display: isDisplayed ? 'flex' : 'none' }]} testID={testID}>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" aria-hidden>
        <Ellipse
          cx={from.x}
          cy={from.y}
          rx={radius.x}
          ry={radius.y}
          fill="none"
          stroke={teamColor}
          strokeWidth={STROKE_WIDTH_ELLIPSE + 1}
        />
      </Svg>
      <Animated.View style={[styles.cover, { [side]: inset }, uncovered]}>
        <Svg
          style={[styles.whole, { [side]: -inset }]}
          width={width}
          height={height + ROOM_ABOVE}
          viewBox={`0 ${-ROOM_ABOVE} ${width} ${height + ROOM_ABOVE}`}
          aria-hidden
        >
          <Path
            d={drawArc(start, end, [first, second])}
            fill="none"
            stroke="#FFFFFF"
            strokeWidth={STROKE_WIDTH_SHOT / 2}
            strokeDasharray={isMiss ? [6, 4] : undefined}
          />
        </Svg>
      </Animated.View>
      {isMiss && (
        <Animated.View style={[StyleSheet.absoluteFill, crossing]}>
          <Svg style={styles.open} width="100%" height="100%" aria-hidden>
            <Cross court={court} at={rim} />
          </Svg>
        </Animated.View>
      )}
      <Animated.View style={[styles.ball, flying]} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: -ROOM_ABOVE, bottom: 0, overflow: 'hidden' },
  whole: { position: 'absolute', top: 0 },
  open: { overflow: 'visible' },
  ball: { position: 'absolute', width: BALL, height: BALL, borderRadius: BALL / 2, backgroundColor: BALL_COLOR },
});
