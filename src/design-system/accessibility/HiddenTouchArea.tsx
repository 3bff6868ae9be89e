import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { PressSlop } from './PressSlop';

type HiddenTouchAreaProps = Pick<PressableProps, 'onPress' | 'disabled' | 'hitSlop'>;

/** Fills its parent and takes taps. Keyboards and screen readers pass it by: they have a control or "back" for that. */
export const HiddenTouchArea = (props: HiddenTouchAreaProps) => (
  <Pressable {...props} aria-hidden accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill}>
    {props.hitSlop ? <PressSlop hitSlop={props.hitSlop} /> : null}
  </Pressable>
);
