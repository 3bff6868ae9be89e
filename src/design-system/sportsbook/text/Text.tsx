import { useContext, type ReactNode, type Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { createStyleResolver } from '../../styles/createStyleResolver';
import { TextSurroundingsContext } from '../../talvora/text/textSurroundings';
import { semanticProps, type SemanticProps } from '../styles/semantics';
import { textTable } from '../styles/stylePropTable';
import type { TextStyleProps } from '../styles/styleProps';

export interface TextProps
  extends TextStyleProps, SemanticProps, Omit<NativeTextProps, keyof TextStyleProps | keyof SemanticProps> {
  children?: ReactNode;
  forwardRef?: Ref<NativeText>;
  ref?: Ref<NativeText>;
}

const resolveStyleProps = createStyleResolver(textTable);
const INSIDE_TEXT = { isInsideText: true };

/** A variant of the copy font; any other text is a weight of the plain one. */
function fontOf(theme: SportsbookTheme, variation: string): TextStyle {
  const fonts: Readonly<Record<string, string | undefined>> = theme.fontFamily.copy;
  const fontFamily = fonts[variation];
  if (fontFamily) return { fontFamily };
  return { fontFamily: theme.fontFamily.copy.default, fontWeight: variation as TextStyle['fontWeight'] };
}

/** A run of text. A text inside it continues the line and changes only what it sets itself. */
export function Text({ children, fontVariation, style: givenStyle, ref, forwardRef = ref, ...props }: TextProps) {
  const theme = useStyleTheme();
  const { isInsideText } = useContext(TextSurroundingsContext);
  const { style, rest } = resolveStyleProps(theme, props);
  const isPlainText = typeof children === 'string' || typeof children === 'number';

  const runStyle: TextStyle = {
    ...(!isInsideText && { color: theme.textColors.copy, fontSize: theme.fontSizes.default }),
    ...((fontVariation || !isInsideText) && fontOf(theme, fontVariation || 'default')),
    ...style,
  };
  return (
    <NativeText {...semanticProps(rest)} ref={forwardRef} style={givenStyle ? [runStyle, givenStyle] : runStyle}>
      {isPlainText ? children : <TextSurroundingsContext value={INSIDE_TEXT}>{children}</TextSurroundingsContext>}
    </NativeText>
  );
}
