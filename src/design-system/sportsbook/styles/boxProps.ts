import type { StyleProp, ViewStyle } from 'react-native';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { createStyleResolver } from '../../styles/createStyleResolver';
import { semanticProps } from './semantics';
import { boxTable } from './stylePropTable';
import type { BoxStyleProps } from './styleProps';

const resolveStyleProps = createStyleResolver(boxTable);

/** Parts the props of a container into its style and the view's own props. A `style` of the caller wins. */
export function boxProps<Props extends { style?: StyleProp<ViewStyle> }>(theme: SportsbookTheme, props: Props) {
  const resolved = resolveStyleProps(theme, props);
  const { style: givenStyle, ...rest } = semanticProps(resolved.rest as Omit<Props, keyof BoxStyleProps>);
  const style: StyleProp<ViewStyle> = givenStyle ? [resolved.style, givenStyle as ViewStyle] : resolved.style;
  return { style, rest };
}
