import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { SCRIMMAGE_LINE_COLOR, YARD_LINE_COLOR } from '../model/looks';
import type { DatavizPlay, PlayAction } from '../model/response';
import { type FieldMeasures, placeMarker, validateScrimmageLine, validateYardLine } from './fieldGeometry';

interface LineMarkerProps {
  progress: SharedValue<number>;
  /** Yards; absent where there is no such line. */
  from: number | undefined;
  to: number | undefined;
  color: string;
  field: FieldMeasures;
  testID: string;
}

/** A line over the field on its way from one yard to another. Where only one end has a line, it comes or goes. */
function LineMarker({ progress, from, to, color, field, testID }: LineMarkerProps) {
  const [begins, ends] = [from !== undefined, to !== undefined].map(Number) as [number, number];
  const start = placeMarker(from ?? to ?? 0, field);
  const end = placeMarker(to ?? from ?? 0, field);
  const moving = useAnimatedStyle(() => {
    const part = progress.get();
    const between = (one: number, other: number) => one + (other - one) * part;
    return {
      opacity: between(begins, ends),
      transform: [
        { translateX: between(start.x, end.x) },
        { rotate: `${between(start.angle, end.angle)}rad` },
        { scaleY: between(start.length, end.length) / start.length },
      ],
    };
  }, [progress, begins, ends, start.x, end.x, start.angle, end.angle, start.length, end.length]);
  const { y, length } = start;
  return (
    <Animated.View
      style={[styles.marker, { top: y - length / 2, height: length, backgroundColor: color }, moving]}
      testID={testID}
    />
  );
}

interface FieldMarkersAnimationProps extends PlayAnimationProps {
  play: DatavizPlay;
  /** Where the lines move to. */
  next: PlayAction | undefined;
  field: FieldMeasures;
}

/** Where the ball lies and how far the attack has to come; after the play, where both are next. */
export function FieldMarkersAnimation({ play, next, field, ...motion }: FieldMarkersAnimationProps) {
  const { progress } = usePlayMotion(motion);
  const { scrimmageLine, yardLine } = play;
  const { scrimmageMarker = scrimmageLine, yardMarker = yardLine } = next ?? {};
  const scrimmage = [scrimmageLine, scrimmageMarker].map((line) => (validateScrimmageLine(line) ? line : undefined));
  const toGain = [yardLine, yardMarker].map((line) => (validateYardLine(line) ? line : undefined));
  const common = { progress, field };
  return (
    <>
      <LineMarker
        {...common}
        from={scrimmage[0]}
        to={scrimmage[1]}
        color={SCRIMMAGE_LINE_COLOR}
        testID="scrimmage-line"
      />
      <LineMarker {...common} from={toGain[0]} to={toGain[1]} color={YARD_LINE_COLOR} testID="yard-line" />
    </>
  );
}

const styles = StyleSheet.create({ marker: { position: 'absolute', left: -1, width: 2 } });
