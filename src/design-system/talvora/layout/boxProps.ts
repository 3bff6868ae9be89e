import type { AccessibilityState, TextStyle, ViewStyle } from 'react-native';
import type { TalvoraTheme } from '#/config/theme/tokens/themeTypes';
import { ariaState } from '../../accessibility/ariaState';
import { createStyleResolver } from '../../styles/createStyleResolver';
import { boxStyleProps } from '../../styles/talvoraStyleProps';
import type { TextSurroundings } from '../text/textSurroundings';

const resolveStyleProps = createStyleResolver({ ...boxStyleProps, border: ['border'] });

type ResolvedStyle = TextStyle & { border?: unknown };

/** Parts the props of a container into its style, what it says to the texts inside, and the view's own props. */
export function boxProps<Props extends object>(theme: TalvoraTheme, props: Props) {
  const resolved = resolveStyleProps(theme, props);
  const { color, textAlign, border, ...style }: ResolvedStyle = resolved.style;
  const rest = resolved.rest as Omit<Props, keyof typeof boxStyleProps | 'border'> & {
    accessibilityState?: AccessibilityState;
    accessibilityRole?: string;
  };

  if (border !== undefined) style.borderWidth ??= 0;
  // Both forms tell the same shadow: where a platform draws both, it would be twice as dark.
  if (style.boxShadow !== undefined) {
    delete style.shadowColor;
    delete style.shadowOffset;
    delete style.shadowOpacity;
    delete style.shadowRadius;
  }
  const text: TextSurroundings | undefined =
    color === undefined && textAlign === undefined ? undefined : { color, textAlign };
  return {
    style: style as ViewStyle,
    text,
    rest: { ...rest, ...ariaState(rest.accessibilityState, rest.accessibilityRole) },
  };
}
