/*
 * Wraps the native pressable so that it takes the design system's style props and tells its
 * content about the touch. `boxProps` splits the props into a style, text settings and the rest.
 * The style and the rest go to the native component, while the text settings reach the content
 * through `WithTextSurroundings`. Children may be a function, which is called with the current
 * hover, focus, press and disabled flags.
 */
import type { ReactNode, Ref } from 'react';
import {
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type PressableStateCallbackType,
  type View,
} from 'react-native';
import { PressSlop } from '../../accessibility/PressSlop';
import { usePressAsTouched } from '../../accessibility/usePressAsTouched';
import type { BoxStyleProps } from '../../styles/talvoraStyleProps';
import { boxProps } from '../layout/boxProps';
import type { StyledBoxProps } from '../layout/Box';
import { useTheme } from '../TalvoraProvider';
import { WithTextSurroundings } from '../text/WithTextSurroundings';

export interface PressableInteraction {
  isHovered: boolean;
  isFocused: boolean;
  isPressed: boolean;
  isDisabled: boolean;
}

export interface PressableProps
  extends Omit<StyledBoxProps, 'children'>, Omit<NativePressableProps, keyof StyledBoxProps | 'disabled' | 'style'> {
  /**
   * Stands in for the native `disabled`, which the props leave out.
   */
  isDisabled?: boolean;
  /** Style props that apply while it is pressed. */
  _pressed?: BoxStyleProps;
  children?: ReactNode | ((interaction: PressableInteraction) => ReactNode);
  /**
   * The function form is shut out because the component passes a function of its own and puts this
   * value into the array that it returns.
   */
  style?: Exclude<NativePressableProps['style'], (...args: never[]) => unknown>;
  ref?: Ref<View>;
}

/** Only a pointer hovers and only a keyboard focuses: the phone reports neither. */
type PressState = PressableStateCallbackType & { hovered?: boolean; focused?: boolean };

/** A container that tells its content how it is being touched. */
export function Pressable({ isDisabled = false, _pressed, children, style: givenStyle, ...props }: PressableProps) {
  const theme = useTheme();
  const { style, text, rest } = boxProps(theme, props);
  // Spread after `rest` below, so that the handlers made here replace the ones they were made
  // from.
  const press = usePressAsTouched(rest);
  // Sits between the base style and the caller's `style` in the array: it overrides the first
  // while pressed, and the second overrides both.
  const pressedStyle = _pressed && boxProps(theme, _pressed).style;
  return (
    <NativePressable
      {...rest}
      {...press}
      disabled={isDisabled}
      style={({ pressed }) => [style, pressed && pressedStyle, givenStyle]}
    >
      {({ pressed, hovered = false, focused = false }: PressState) => (
        <>
          <PressSlop hitSlop={rest.hitSlop} />
          <WithTextSurroundings text={text}>
            {typeof children === 'function'
              ? children({ isHovered: hovered, isFocused: focused, isPressed: pressed, isDisabled })
              : children}
          </WithTextSurroundings>
        </>
      )}
    </NativePressable>
  );
}
