import { useContext } from 'react';
import type { TextStyle } from 'react-native';
import { isWeb } from '#/config/platform/platformChecks';
import { scaleText } from '#/config/theme/textScale';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { createStyleResolver } from '../../styles/createStyleResolver';
import { TextSurroundingsContext } from '../../talvora/text/textSurroundings';
import { semanticProps } from '../styles/semantics';
import { textTable } from '../styles/stylePropTable';
import type { TextStyleProps } from '../styles/styleProps';

const resolveStyleProps = createStyleResolver(textTable);

/**
 * A variant of the copy font; any other text is a weight of the plain one. Some browsers know a typeface by its family
 * only, and draw it in the weight that the text asks for. A phone would look for a bolder face of the bold one.
 */
export function fontOf(
  { fontFamily: { copy } }: SportsbookTheme,
  variation: string,
): Pick<TextStyle, 'fontFamily' | 'fontWeight'> {
  const fonts: Readonly<Record<string, string | undefined>> = copy;
  const fontFamily = fonts[variation];
  if (!fontFamily) return { fontFamily: copy.default, fontWeight: variation as TextStyle['fontWeight'] };
  return isWeb ? { fontFamily, fontWeight: fontFamily === copy.bold ? '700' : '400' } : { fontFamily };
}

/** Parts the props of a text into its style and the view's own props. Inside another text it sets only what it says. */
export function useTextStyle<Props extends TextStyleProps>(
  { fontVariation, ...props }: Props,
  maxScale?: number | null,
) {
  const theme = useStyleTheme();
  const { isInsideText, textTransform } = useContext(TextSurroundingsContext);
  const { style, rest } = resolveStyleProps(theme, props);
  const textStyle: TextStyle = {
    // A browser would let a text shrink in a row, the phone doesn't: so that both look the same, it says so itself.
    ...(!isInsideText && { color: theme.textColors.copy, fontSize: theme.fontSizes.default, flexShrink: 0 }),
    ...(textTransform && { textTransform }),
    ...((fontVariation || !isInsideText) && fontOf(theme, fontVariation || 'default')),
    ...style,
  };
  return { style: scaleText(textStyle, maxScale), rest: semanticProps(rest as Omit<Props, keyof TextStyleProps>) };
}
