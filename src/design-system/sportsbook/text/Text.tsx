import type { ReactNode, Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { withOwnCapitals } from '../../talvora/text/capitals';
import { surroundingsInside, TextSurroundingsContext } from '../../talvora/text/textSurroundings';
import type { SemanticProps } from '../styles/semantics';
import type { TextStyleProps } from '../styles/styleProps';
import { useTextStyle } from './useTextStyle';

export interface TextProps
  extends TextStyleProps, SemanticProps, Omit<NativeTextProps, keyof TextStyleProps | keyof SemanticProps> {
  children?: ReactNode;
  forwardRef?: Ref<NativeText>;
  ref?: Ref<NativeText>;
}

/** A run of text. A text inside it continues the line and changes only what it sets itself. */
export function Text({
  children,
  style: givenStyle,
  ref,
  forwardRef = ref,
  maxFontSizeMultiplier,
  ...props
}: TextProps) {
  const { style, rest } = useTextStyle(props, maxFontSizeMultiplier);
  const isPlainText = typeof children === 'string' || typeof children === 'number';
  const run = withOwnCapitals(style, children);
  return (
    <NativeText
      allowFontScaling={false}
      {...rest}
      ref={forwardRef}
      style={givenStyle ? [run.style, givenStyle] : run.style}
    >
      {isPlainText ? (
        run.children
      ) : (
        <TextSurroundingsContext value={surroundingsInside(style)}>{run.children}</TextSurroundingsContext>
      )}
    </NativeText>
  );
}
