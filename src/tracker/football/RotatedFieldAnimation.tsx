/*
 * Shows a kick at the goal posts, which takes the place of the field and the card for a while. The
 * type picks the words and the Lottie from one table: first the attempt is named, then, halfway
 * through the movement, its result. Both texts are mounted from the start, and progress just
 * decides which is seen. An attempt has no end of its own, while the other kinds pass after their
 * time.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Path, Rect } from 'react-native-svg';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { getLottieDurationInMs } from '../animations/lottie/lottieDocument';
import { DrawnText } from '../DrawnText';
import { LottiePlayer } from '../animations/lottie/LottiePlayer';
import { TurnedView } from '../animations/TurnedView';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { useConfigContext } from '../data/ConfigProvider';
import { FONTS } from '../model/looks';
import { FieldTransition } from '../model/playKinds';
import { footballLotties } from './footballLotties';

interface RotatedFieldAnimationProps extends PlayAnimationProps {
  /**
   * An extra point is among these too, and is shown as a kick that went in.
   */
  type: keyof typeof FieldTransition;
  /** Of those who defend the goal. */
  endZoneColor: string;
}

const attempt = 'Field goal attempt';
const { FieldGoalMade: made, FieldGoalMissed: missed } = footballLotties;
/**
 * An attempt has the same words before and after, so the change halfway isn't noticed, and no
 * document, so no ball flies yet. The extra point shares the flight of a made field goal.
 */
const kicks = {
  FieldGoalAttempt: { title: attempt, result: attempt, document: undefined },
  FieldGoalMade: { title: attempt, result: 'The kick is good', document: made },
  FieldGoalMissed: { title: attempt, result: 'No good', document: missed },
  HighlightOneExtraPoint: { title: 'Extra point attempt', result: 'Extra point good', document: made },
};

/** The goal posts, seen by the kicker. The ground goes on beyond the sides of narrow trackers. */
const FieldGoalView = ({ endZoneColor }: { endZoneColor: string }) => (
  <Svg
    style={StyleSheet.absoluteFill}
    width="100%"
    height="100%"
    viewBox="0 0 560 180"
    preserveAspectRatio="xMidYMid slice"
    aria-hidden
  >
    <Rect y={112} width={560} height={68} fill="#2E7D46" />
    <Rect y={112} width={560} height={14} fill={endZoneColor} />
    <Path d="M0 126H560M0 142H560M0 164H560" stroke="#FFFFFF" strokeWidth={1.5} opacity={0.7} />
    <Path
      d="M280 118V84M232 12V84H328V12"
      fill="none"
      stroke="#FFD84D"
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/** Of the movement: then it is seen whether the kick was good. */
const ARRIVAL = 0.5;

/** The view turns to the goal posts: a kick is tried, then it is good or not. */
export function RotatedFieldAnimation({ type, endZoneColor, ...motion }: RotatedFieldAnimationProps) {
  const { backgroundColor } = useConfigContext();
  // progress changes the words, while hasStarted lets the flight begin; both come from the same
  // motion, so they keep pace.
  const { isDisplayed, hasStarted, progress } = usePlayMotion(motion);
  const { title, result, document } = kicks[type];
  // Below 0.5 the title is seen, from 0.5 on the result. The two styles use the same limit in
  // opposite ways, so there is never a moment with both texts or with none.
  const before = useAnimatedStyle(() => ({ opacity: progress.get() < ARRIVAL ? 1 : 0 }), [progress]);
  const after = useAnimatedStyle(() => ({ opacity: progress.get() < ARRIVAL ? 0 : 1 }), [progress]);
  const isAttempt = type === FieldTransition.FieldGoalAttempt;
  // A result follows an attempt that may still be on screen, so it is there at once instead of
  // turning in again. The flight is played at the speed that fits its document into the movement:
  // 2000 ms in 4000 ms is a speed of 0.5. The rest after it is added to the lifetime alone.
  return (
    <TurnedView
      isDisplayed={isDisplayed}
      // An attempt stays until it is known how it went.
      lifetime={isAttempt ? undefined : motion.duration + (motion.durationStatic ?? 0)}
      isThereAtOnce={!isAttempt}
      backgroundColor={backgroundColor}
    >
      <FieldGoalView endZoneColor={endZoneColor} />
      <View style={styles.flight}>
        {hasStarted && document && (
          <LottiePlayer document={document} speed={getLottieDurationInMs(document) / motion.duration} />
        )}
      </View>
      <Animated.View style={[styles.words, before]}>
        <DrawnText style={styles.title}>{title}</DrawnText>
      </Animated.View>
      <Animated.View style={[styles.words, after]}>
        <DrawnText style={styles.title}>{result}</DrawnText>
      </Animated.View>
    </TurnedView>
  );
}

/**
 * The flight is as high as the view and has the proportions of 320 to 180, while the goal is drawn
 * in 560 by 180. As long as the view is no wider than that, the height sets the scale of both and
 * they stay in proportion; the drawing is just cut at its sides. The posts stand around 280, the
 * middle of 560, so the cut doesn't shift them. The two texts share one place, 12 above the lower
 * edge, so the result appears right where the title was.
 */
const styles = StyleSheet.create({
  flight: { height: '100%', aspectRatio: 320 / 180 },
  words: { position: 'absolute', bottom: 12 },
  title: {
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#1A1A1A',
    color: '#FFFFFF',
    fontFamily: FONTS.bold,
    fontSize: 14,
    lineHeight: 24,
    textTransform: 'uppercase',
  },
});
