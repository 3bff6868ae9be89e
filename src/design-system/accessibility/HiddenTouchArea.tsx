import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { noteTaker, switchOnce } from '../layers/doublePress';
import { PressSlop } from './PressSlop';

type HiddenTouchAreaProps = Pick<PressableProps, 'onPress' | 'disabled' | 'hitSlop'>;

/** Fills its parent and takes taps that open or close something. Keyboards and screen readers pass it by: they have a control or "back" for that. */
export const HiddenTouchArea = ({ onPress, ...props }: HiddenTouchAreaProps) => (
  <Pressable
    {...props}
    onPress={(event) => {
      noteTaker(event);
      switchOnce(onPress)(event);
    }}
    aria-hidden
    accessible={false}
    tabIndex={-1}
    style={StyleSheet.absoluteFill}
  >
    {props.hitSlop ? <PressSlop hitSlop={props.hitSlop} /> : null}
  </Pressable>
);
