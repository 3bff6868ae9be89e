/*
 * Draws the way of the ball between two yards, both in the middle of the field's depth. The shape
 * decides what is seen: a ring at the start and a ball on its line, a cross at the end, or both. A
 * single progress from usePlayMotion drives the ball and the cross, so they can't drift apart. The
 * yards become points through the field's measures, and a new size moves the drawing with it.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Ellipse, Path } from 'react-native-svg';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { BallFlight } from '../animations/BallFlight';
import { Cross } from '../animations/Cross';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { STROKE_WIDTH_LINE } from '../model/looks';
import { FEShape } from '../model/playKinds';
import { bendFlight, Depth, type FieldMeasures } from './fieldGeometry';

interface BallAnimationProps extends PlayAnimationProps {
  /**
   * Line is carried, SemiCircleCross flies and ends in a cross, and Cross is the cross alone,
   * without ring or ball.
   */
  shape: keyof typeof FEShape;
  /** Yards from the goal line on the left. */
  yardStart: number;
  /**
   * May be less than yardStart, for an attack to the left.
   */
  yardEnd: number;
  field: FieldMeasures;
  teamColor: string;
}

/**
 * The drawing of 14 by 9 is enlarged by about 1.29 both ways, so it keeps its form. The curves
 * reach just halfway to their control points: from 4.5 towards -2.5 the top comes to 1, and the
 * outline stays inside the box.
 */
const Football = () => (
  <Svg width={18} height={11.6} viewBox="0 0 14 9" aria-hidden>
    <Path d="M1 4.5Q7 -2.5 13 4.5Q7 11.5 1 4.5Z" fill="#B5602A" stroke="#FFFFFF" strokeWidth={1} />
    <Path d="M5 4.5H9M6 3.3V5.7M8 3.3V5.7" stroke="#FFFFFF" strokeWidth={0.7} />
  </Svg>
);

/** Of the movement, which slows down: then, a second after its start, an incomplete pass gets its cross. */
const ARRIVAL = 0.94;

/** The way of the ball: it is carried along the ground or flies, and is caught or not. */
export function BallAnimation(props: BallAnimationProps) {
  // What is left after the named props is the motion, which usePlayMotion needs whole.
  const { shape, yardStart, yardEnd, field, teamColor, ...motion } = props;
  const { isDisplayed, progress } = usePlayMotion(motion);
  const [start, end] = [field.place(yardStart, Depth.Middle), field.place(yardEnd, Depth.Middle)];
  const isCarried = shape === FEShape.Line;
  const hasCross = shape === FEShape.SemiCircleCross || shape === FEShape.Cross;
  // A ball that gets a cross has to be at its end by the time the cross appears; any other takes
  // the whole movement.
  const arrival = hasCross ? ARRIVAL : 1;
  // This and the style below switch at the same value, so the ball goes in the moment the cross
  // comes. At 0.93 there is just the ball, at 0.94 just the cross. A ball without a cross doesn't
  // get this style and stays in sight.
  const arriving = useAnimatedStyle(() => ({ opacity: progress.get() >= ARRIVAL ? 0 : 1 }), [progress]);
  const crossing = useAnimatedStyle(() => ({ opacity: progress.get() >= ARRIVAL ? 1 : 0 }), [progress]);
  // Hidden with display and not taken out, so the motion goes on being followed before the step is
  // on screen.
  return (
    <View style={[StyleSheet.absoluteFill, { display: isDisplayed ? 'flex' : 'none' }]}>
      {shape !== FEShape.Cross && (
        <>
          <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" aria-hidden>
            <Ellipse cx={start.x} cy={start.y} rx={7} ry={3} fill="none" stroke={teamColor} strokeWidth={2.5} />
          </Svg>
          <BallFlight
            progress={progress}
            arrival={arrival}
            size={field.size}
            start={start}
            end={end}
            controlPoints={isCarried ? [start, end] : bendFlight(start, end, field)}
            isDashed={hasCross}
            lineWidth={STROKE_WIDTH_LINE}
            ball={
              <Animated.View style={hasCross && arriving}>
                <Football />
              </Animated.View>
            }
            testID="ball"
          />
        </>
      )}
      {hasCross && (
        <Animated.View style={[StyleSheet.absoluteFill, crossing]}>
          <Svg width="100%" height="100%" aria-hidden>
            <Cross at={end} size={11} strokeWidth={4} />
          </Svg>
        </Animated.View>
      )}
    </View>
  );
}
