import { Text } from '#/design-system/sportsbook/text/Text';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';

interface QVProTileTitleProps extends Pick<
  TextStyleProps,
  'color' | 'marginLeft' | 'marginRight' | 'textDecorationLine' | 'letterSpacing' | 'fontSize'
> {
  children: string;
}

export const QVProTileTitle = ({ children, fontSize = 'smallheading', ...style }: QVProTileTitleProps) => (
  <Text {...style} fontSize={fontSize} fontVariation="bold" textTransform="uppercase">
    {children}
  </Text>
);
