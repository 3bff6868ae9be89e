import type { Ref } from 'react';
import { Pressable as NativePressable, type PressableProps, type View } from 'react-native';
import { isLeftToBrowser } from '../../accessibility/isLeftToBrowser';
import { PressSlop } from '../../accessibility/PressSlop';
import { usePressAsTouched } from '../../accessibility/usePressAsTouched';
import { boxProps } from '../layout/boxProps';
import type { StyledBoxProps } from '../layout/Box';
import { useTheme } from '../TalvoraProvider';
import { WithTextSurroundings } from '../text/WithTextSurroundings';

export interface TouchableProps extends StyledBoxProps, Omit<PressableProps, keyof StyledBoxProps | 'style'> {
  /** Opacity while pressed; 1 for no dimming. */
  activeOpacity?: number;
  /** Where a press leads: on a web page it is drawn as an anchor, which browsers open in a new tab. */
  href?: string;
  style?: StyledBoxStyle;
  ref?: Ref<View>;
}
type StyledBoxStyle = Exclude<PressableProps['style'], (...args: never[]) => unknown>;

/** A container that dims while it is pressed. */
export function Touchable({ activeOpacity = 0.6, href, children, style: givenStyle, ...props }: TouchableProps) {
  const { style, text, rest } = boxProps(useTheme(), props);
  const press = usePressAsTouched(rest);
  return (
    <NativePressable
      {...rest}
      {...press}
      {...(href !== undefined && {
        href,
        accessibilityRole: 'link',
        onPress: (event) => void (isLeftToBrowser(event) || press.onPress?.(event)),
      })}
      style={({ pressed }) => [style, givenStyle, pressed && activeOpacity < 1 && { opacity: activeOpacity }]}
    >
      {rest.hitSlop ? <PressSlop hitSlop={rest.hitSlop} /> : null}
      {text ? <WithTextSurroundings text={text}>{children}</WithTextSurroundings> : children}
    </NativePressable>
  );
}
