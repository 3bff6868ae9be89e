import type { ViewStyle } from 'react-native';

/** The thumb, with the theme's base spacing above and below. */
export const SLIDER_HEIGHT = 48;

export interface SliderProps {
  min: number;
  max: number;
  /** The step, counted from the lowest value. */
  increment: number;
  value: number;
  lineColor: string;
  /** While the thumb is dragged. */
  onValueChange(value: number): void;
  /** When it is let go. */
  onSlidingComplete(value: number): void;
  accessibilityLabel: string;
  style?: ViewStyle;
}
