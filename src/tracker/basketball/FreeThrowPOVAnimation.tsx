import { StyleSheet, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';
import { LottiePlayer } from '../animations/lottie/LottiePlayer';
import { PassingLayer } from '../animations/PassingLayer';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { DATAVIZ_FIELD_VIEW_CONTENT_MAX_WIDTH } from '../model/looks';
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
export function FreeThrowPOVAnimation({ type, teamColor, backgroundColor, ...motion }: FreeThrowPOVAnimationProps) {
  const { isDisplayed, hasStarted } = usePlayMotion(motion);
  return (
    <PassingLayer
      isDisplayed={isDisplayed}
      lifetime={motion.duration + (motion.durationStatic ?? 0)}
      easing={Easing.poly(4)}
      style={{ ...styles.layer, backgroundColor }}
    >
      <View style={styles.view}>
        <BasketPOVView teamColor={teamColor} />
        {hasStarted && <LottiePlayer document={basketballLotties[type]} speed={1} />}
      </View>
    </PassingLayer>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  view: { height: '100%', aspectRatio: 320 / 180, maxWidth: DATAVIZ_FIELD_VIEW_CONTENT_MAX_WIDTH },
});
