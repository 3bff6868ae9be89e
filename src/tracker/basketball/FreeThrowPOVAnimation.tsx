/*
 * Plays a free throw as a full view of its own: a drawn basket with a Lottie ball on top.
 * TurnedView and usePlayMotion get the same lifetime, which covers a turn at both ends as well as
 * the throw. Once the motion has started, a timer waits for the first turn and then mounts the
 * ball's player, so the throw does not run while the view is still turning.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';
import { getLottieDurationInMs } from '../animations/lottie/lottieDocument';
import { LottiePlayer } from '../animations/lottie/LottiePlayer';
import { TurnedView } from '../animations/TurnedView';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { DATAVIZ_FIELD_VIEW_CONTENT_MAX_WIDTH } from '../model/looks';
import { TURN_DURATION } from '../model/timing';
import { basketballLotties } from './basketballLotties';

interface FreeThrowPOVAnimationProps extends PlayAnimationProps {
  type: 'FreeThrowMade' | 'FreeThrowMiss';
  teamColor: string;
  backgroundColor: string;
}

/** The basket, seen from the free throw line. */
const BasketPOVView = ({ teamColor }: { teamColor: string }) => (
  <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" viewBox="0 0 320 180" aria-hidden>
    <Path d="M70 180L118 118H202L250 180Z" fill={teamColor} opacity={0.6} />
    <Rect x={156} y={88} width={8} height={60} fill="#8FA3AD" />
    <Rect x={100} y={14} width={120} height={76} rx={4} fill="#EAF0F6" />
    <Rect x={138} y={44} width={44} height={32} fill="none" stroke={teamColor} strokeWidth={3} />
    <Path d="M138 78l8 34h28l8-34M146 78l6 34M160 78v34M174 78l-6 34" fill="none" stroke="#FFFFFF" strokeWidth={1.5} />
    <Ellipse cx={160} cy={78} rx={23} ry={6} fill="none" stroke="#F26B21" strokeWidth={4} />
  </Svg>
);

/** A free throw takes the whole tracker: the customer stands at the line. */
export function FreeThrowPOVAnimation(props: FreeThrowPOVAnimationProps) {
  const { type, teamColor, backgroundColor, duration, durationStatic = 0, ...led } = props;
  // With a duration of 1000 and a durationStatic of 2000 this gives 3000 ms plus two turns. Since
  // durationStatic is counted in here, it is taken out of the props that go on to usePlayMotion.
  const lifetime = TURN_DURATION + duration + durationStatic + TURN_DURATION;
  const { isDisplayed, hasStarted } = usePlayMotion({ ...led, duration: lifetime });
  const [isThrown, setIsThrown] = useState(false);
  // The cleanup cancels a throw still waiting when the view unmounts or hasStarted changes.
  // Nothing sets isThrown back, so the ball's player stays mounted after the throw.
  useEffect(() => {
    if (!hasStarted) return undefined;
    const timer = setTimeout(() => setIsThrown(true), TURN_DURATION);
    return () => clearTimeout(timer);
  }, [hasStarted]);
  // The drawing's own length divided by the wanted duration gives the speed: 2000 ms of drawing in
  // 1000 ms plays at 2.
  const document = basketballLotties[type];
  return (
    <TurnedView isDisplayed={isDisplayed} lifetime={lifetime} backgroundColor={backgroundColor}>
      <View style={styles.view}>
        <BasketPOVView teamColor={teamColor} />
        {isThrown && <LottiePlayer document={document} speed={getLottieDurationInMs(document) / duration} />}
      </View>
    </TurnedView>
  );
}

const styles = StyleSheet.create({
  view: { height: '100%', aspectRatio: 320 / 180, maxWidth: DATAVIZ_FIELD_VIEW_CONTENT_MAX_WIDTH },
});
