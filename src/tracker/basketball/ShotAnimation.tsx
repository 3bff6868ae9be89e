import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Ellipse } from 'react-native-svg';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { BallFlight } from '../animations/BallFlight';
import { Cross } from '../animations/Cross';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { MISSED_SHOT_Y_OFFSET, STROKE_WIDTH_ELLIPSE, STROKE_WIDTH_SHOT } from '../model/looks';
import type { Point } from '../model/perspective';
import { type CourtMeasures, getControlPoints, getCrossStrokeProps, getEllipseRadius } from './courtGeometry';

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
/** Of the movement, which slows down: a fifth of the time before its end a miss gets its cross. */
const CROSS_FROM = 0.92;

/** The ball flies from the shooter to the rim; a miss is dashed, stops short of the rim and gets a cross. */
export function ShotAnimation({ court, from, rim, isMiss, teamColor, testID, ...motion }: ShotAnimationProps) {
  const { isDisplayed, progress } = usePlayMotion(motion);
  const radius = getEllipseRadius(from, court.scale);
  const start = { x: from.x, y: from.y - radius.y };
  const end = { x: rim.x, y: rim.y + (isMiss ? MISSED_SHOT_Y_OFFSET * court.scale.y : 0) };
  const cross = getCrossStrokeProps(court.scale);
  const crossing = useAnimatedStyle(
    () => ({ opacity: Math.max(progress.get() - CROSS_FROM, 0) / (1 - CROSS_FROM) }),
    [progress],
  );

  return (
    <View style={[StyleSheet.absoluteFill, { display: isDisplayed ? 'flex' : 'none' }]} testID={testID}>
      <Svg style={[StyleSheet.absoluteFill, styles.open]} width="100%" height="100%" aria-hidden>
        <Ellipse
          cx={from.x}
          cy={from.y}
          rx={radius.x}
          ry={radius.y}
          fill="none"
          stroke={teamColor}
          strokeWidth={STROKE_WIDTH_ELLIPSE}
          testID="shot-animation-ellipse"
        />
      </Svg>
      <BallFlight
        progress={progress}
        size={court.size}
        start={start}
        end={end}
        controlPoints={getControlPoints(start, end, court.size)}
        isDashed={isMiss}
        lineWidth={STROKE_WIDTH_SHOT}
        ball={<View style={styles.ball} />}
        testID="shot-animation"
      />
      {isMiss && (
        <Animated.View style={[StyleSheet.absoluteFill, crossing]} testID="shot-animation-cross">
          <Svg style={styles.open} width="100%" height="100%" aria-hidden>
            <Cross at={{ x: rim.x, y: rim.y + cross.offsetY }} size={cross.size} strokeWidth={cross.strokeWidth} />
          </Svg>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  open: { overflow: 'visible' },
  ball: { width: BALL, height: BALL, borderRadius: BALL / 2, backgroundColor: BALL_COLOR },
});
