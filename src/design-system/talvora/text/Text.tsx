import { useContext, type Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import type { TypographyRole } from '#/config/theme/tokens/typographyRoles';
import { scaleText } from '#/config/theme/textScale';
import type { ResponsiveSize, TypographySize } from '../../styles/typographyMappers';
import { createStyleResolver } from '../../styles/createStyleResolver';
import { textStyleProps, type TextStyleProps } from '../../styles/talvoraStyleProps';
import { useTheme } from '../TalvoraProvider';
import { withOwnCapitals } from './capitals';
import { surroundingsInside, TextSurroundingsContext } from './textSurroundings';
import { typeStyle } from './typeStyle';

export interface TextProps extends TextStyleProps, Omit<NativeTextProps, keyof TextStyleProps> {
  /** The name of a type style: every aspect at once. A style prop beside it replaces that one aspect. */
  typography?: TypographyRole | readonly TypographyRole[];
  ref?: Ref<NativeText>;
}

/** The props of a text component that stands for one family of type styles. */
export interface SizedTextProps<Size extends TypographySize> extends Omit<TextProps, 'typography'> {
  size?: ResponsiveSize<Size>;
}

const resolveStyleProps = createStyleResolver(textStyleProps);

/** A run of text. A text inside it continues the line and changes only what it sets itself. */
export function Text({ typography, children, style: givenStyle, maxFontSizeMultiplier, ...props }: TextProps) {
  const theme = useTheme();
  const surroundings = useContext(TextSurroundingsContext);
  const { style, rest } = resolveStyleProps(theme, props);
  const role = typeof typography === 'string' ? typography : typography?.[0];
  const isPlainText = typeof children === 'string' || typeof children === 'number';

  const runStyle: TextStyle = scaleText(
    {
      ...(!surroundings.isInsideText && {
        color: surroundings.color ?? theme.colors.contentDefault,
        textAlign: surroundings.textAlign,
        fontFamily: theme.fonts.bodyMediumRegular,
      }),
      ...(surroundings.textTransform && { textTransform: surroundings.textTransform }),
      ...(role && typeStyle(theme, role)),
      ...style,
    },
    maxFontSizeMultiplier,
  );
  const run = withOwnCapitals(runStyle, children);
  return (
    <NativeText allowFontScaling={false} {...rest} style={givenStyle ? [run.style, givenStyle] : run.style}>
      {isPlainText ? (
        run.children
      ) : (
        <TextSurroundingsContext value={surroundingsInside(runStyle)}>{run.children}</TextSurroundingsContext>
      )}
    </NativeText>
  );
}
