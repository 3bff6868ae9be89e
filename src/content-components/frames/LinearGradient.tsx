import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { BaseLinearGradient } from '#/design-system/sportsbook/layout/BaseLinearGradient';
import type { Point } from '#/design-system/sportsbook/layout/gradientLine';

export interface LinearGradientProps {
  /** From the first to the last, evenly spread. */
  gradientColors: readonly string[];
  /** Points of the unit square, between which the colours change. */
  gradientCoordinates: readonly [start: Point, end: Point];
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/** A view painted with colours that run into each other. */
export const LinearGradient = ({
  gradientColors,
  gradientCoordinates: [start, end],
  width = '100%',
  height = '100%',
  style,
}: LinearGradientProps) => (
  <BaseLinearGradient
    colors={gradientColors}
    start={start}
    end={end}
    style={[style, { width, height }]}
    testID="linear-gradient"
  />
);
