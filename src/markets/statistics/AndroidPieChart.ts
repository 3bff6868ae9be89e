import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { nativeView } from '#/shell/bridge/nativeView';

interface AndroidPieChartProps {
  style?: StyleProp<ViewStyle>;
  piePercentages: readonly number[];
  /** In the same order. */
  pieColors: readonly string[];
  /** Between the arcs. */
  arcPadding: number;
}

/** The shell's pie. What it is given crosses the bridge, so it is given nothing twice. */
export const AndroidPieChart = memo(nativeView<AndroidPieChartProps>('AndroidPieChart'));
