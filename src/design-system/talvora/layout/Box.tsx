import type { ReactNode, Ref } from 'react';
import { View as NativeView, type ViewProps } from 'react-native';
import type { BoxStyleProps } from '../../styles/talvoraStyleProps';
import { useTheme } from '../TalvoraProvider';
import { WithTextSurroundings } from '../text/WithTextSurroundings';
import { boxProps } from './boxProps';

export interface StyledBoxProps extends BoxStyleProps {
  /** Takes a border away. */
  border?: 0 | 'none';
  children?: ReactNode;
}

export interface BoxProps extends StyledBoxProps, Omit<ViewProps, keyof StyledBoxProps> {
  ref?: Ref<NativeView>;
}

/** The base container: every style is a prop, a token name of the theme or a raw value. */
export function Box({ children, style: givenStyle, ...props }: BoxProps) {
  const { style, text, rest } = boxProps(useTheme(), props);
  return (
    <NativeView {...rest} style={givenStyle ? [style, givenStyle] : style}>
      {text ? <WithTextSurroundings text={text}>{children}</WithTextSurroundings> : children}
    </NativeView>
  );
}
