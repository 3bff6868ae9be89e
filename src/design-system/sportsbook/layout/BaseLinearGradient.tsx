import { useId, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { gradientLine, type Point } from './gradientLine';

export interface GradientProps {
  /** Points of the unit square; by default from the top to the bottom. */
  start?: Point;
  end?: Point;
  /** Where each colour stands, from 0 to 1; evenly spread when absent. */
  locations?: readonly number[];
  /** Takes `angle` and `angleCenter` in place of the two points. */
  useAngle?: boolean;
  /** In degrees. */
  angle?: number;
  angleCenter?: Point;
}

interface BaseLinearGradientProps extends GradientProps, Omit<ViewProps, 'style'> {
  colors: readonly string[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const fromTopToBottom = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };

/** A view painted with a gradient of literal colours. */
export function BaseLinearGradient({
  colors,
  locations,
  useAngle,
  angle = 0,
  angleCenter,
  start = fromTopToBottom.start,
  end = fromTopToBottom.end,
  style,
  children,
  ...props
}: BaseLinearGradientProps) {
  const gradientId = useId();
  const line = useAngle ? gradientLine(angle, angleCenter) : { start, end };
  return (
    <View {...props} style={[styles.clip, style]}>
      <Svg style={styles.ground} width="100%" height="100%" aria-hidden>
        <Defs>
          <LinearGradient id={gradientId} x1={line.start.x} y1={line.start.y} x2={line.end.x} y2={line.end.y}>
            {colors.map((color, index) => (
              <Stop
                key={`${index}-${color}`}
                offset={locations?.[index] ?? index / Math.max(1, colors.length - 1)}
                {...stopColorOf(color)}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${gradientId})`} />
      </Svg>
      {children}
    </View>
  );
}

/** A stop doesn't read the opacity that the last two digits of a colour give. */
function stopColorOf(color: string) {
  const [, opaque = color, alpha] = /^(#[\da-f]{6})([\da-f]{2})$/i.exec(color) ?? [];
  return { stopColor: opaque, stopOpacity: alpha ? parseInt(alpha, 16) / 255 : 1 };
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // Browsers would draw it over icons that stand directly on it.
  ground: { ...StyleSheet.absoluteFill, zIndex: -1 },
});
