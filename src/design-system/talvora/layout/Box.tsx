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

/**
 * What a box draws. Pages are made of hundreds of them: containers that only add props take it from here, and save the
 * component between.
 */
export function useBox({ children, style: givenStyle, ...props }: BoxProps) {
  const { style, text, rest } = boxProps(useTheme(), props);
  return (
    <NativeView {...rest} style={givenStyle ? [style, givenStyle] : style}>
      {text ? <WithTextSurroundings text={text}>{children}</WithTextSurroundings> : children}
    </NativeView>
  );
}

/** The base container: every style is a prop, a token name of the theme or a raw value. */
export function Box(props: BoxProps) {
  return useBox(props);
}
