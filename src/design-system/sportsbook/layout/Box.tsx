import type { ReactNode, Ref } from 'react';
import { View as NativeView, type ViewProps } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { boxProps } from '../styles/boxProps';
import type { SemanticProps } from '../styles/semantics';
import type { BoxStyleProps } from '../styles/styleProps';

export interface BoxProps
  extends BoxStyleProps, SemanticProps, Omit<ViewProps, keyof BoxStyleProps | keyof SemanticProps> {
  children?: ReactNode;
  /** Receives the native view, as `ref` does. */
  forwardRef?: Ref<NativeView>;
  ref?: Ref<NativeView>;
}

/** The base container: a column unless `direction` says otherwise. Style props name entries of the sportsbook theme. */
export function Box({ children, ref, forwardRef = ref, ...props }: BoxProps) {
  const { style, rest } = boxProps(useStyleTheme(), props);
  return (
    <NativeView {...rest} ref={forwardRef} style={style}>
      {children}
    </NativeView>
  );
}
