import type { Ref } from 'react';
import { Pressable as NativePressable, type PressableProps, type View } from 'react-native';
import { PressSlop } from '../../accessibility/PressSlop';
import { usePressAsTouched } from '../../accessibility/usePressAsTouched';
import { boxProps } from '../layout/boxProps';
import type { StyledBoxProps } from '../layout/Box';
import { useTheme } from '../TalvoraProvider';
import { WithTextSurroundings } from '../text/WithTextSurroundings';

export interface TouchableProps extends StyledBoxProps, Omit<PressableProps, keyof StyledBoxProps | 'style'> {
  /** Opacity while pressed; 1 for no dimming. */
  activeOpacity?: number;
  style?: StyledBoxStyle;
  ref?: Ref<View>;
}
type StyledBoxStyle = Exclude<PressableProps['style'], (...args: never[]) => unknown>;

/** A container that dims while it is pressed. */
export function Touchable({ activeOpacity = 0.6, children, style: givenStyle, ...props }: TouchableProps) {
  const { style, text, rest } = boxProps(useTheme(), props);
  const press = usePressAsTouched(rest);
  return (
    <NativePressable
      {...rest}
      {...press}
      style={({ pressed }) => [style, givenStyle, pressed && activeOpacity < 1 && { opacity: activeOpacity }]}
    >
      {rest.hitSlop ? <PressSlop hitSlop={rest.hitSlop} /> : null}
      {text ? <WithTextSurroundings text={text}>{children}</WithTextSurroundings> : children}
    </NativePressable>
  );
}
