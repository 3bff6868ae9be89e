import { useContext, type Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { createStyleResolver } from '../../styles/createStyleResolver';
import { textStyleProps, type TextStyleProps } from '../../styles/talvoraStyleProps';
import { useTheme } from '../TalvoraProvider';
import { TextSurroundingsContext } from './textSurroundings';

export interface TextProps extends TextStyleProps, Omit<NativeTextProps, keyof TextStyleProps> {
  ref?: Ref<NativeText>;
}

const resolveStyleProps = createStyleResolver(textStyleProps);
const INSIDE_TEXT = { isInsideText: true };

/** A run of text. A text inside it continues the line and changes only what it sets itself. */
export function Text({ children, style: givenStyle, ...props }: TextProps) {
  const theme = useTheme();
  const surroundings = useContext(TextSurroundingsContext);
  const { style, rest } = resolveStyleProps(theme, props);
  const isPlainText = typeof children === 'string' || typeof children === 'number';

  const runStyle: TextStyle = surroundings.isInsideText
    ? style
    : {
        color: surroundings.color ?? theme.colors.contentDefault,
        textAlign: surroundings.textAlign,
        fontFamily: theme.fonts.bodyMediumRegular,
        ...style,
      };
  return (
    <NativeText {...rest} style={givenStyle ? [runStyle, givenStyle] : runStyle}>
      {isPlainText ? children : <TextSurroundingsContext value={INSIDE_TEXT}>{children}</TextSurroundingsContext>}
    </NativeText>
  );
}
