/*
 * Draws a short title, in capitals unless told otherwise, on a coloured block with an optional
 * icon before it. Whether there is an icon decides how the block is sized and placed.
 */
import { Icon } from '../../sportsbook/icons/Icon';
import type { IconName } from '../../sportsbook/icons/iconSets';
import { Row } from '../../sportsbook/layout/Row';
import type { BackgroundColor, BoxStyleProps, TextColor, TextStyleProps } from '../../sportsbook/styles/styleProps';
import { Text } from '../../sportsbook/text/Text';

interface TagProps extends Pick<TextStyleProps, 'fontSize' | 'fontVariation'> {
  title: string;
  backgroundColour?: BackgroundColor;
  textColour?: TextColor;
  /** In points; a tag without an icon grows with its text. */
  height?: number;
  align?: Exclude<BoxStyleProps['alignChildren'], 'baseline' | 'stretch'>;
  uppercase?: boolean;
  /** Drawn only with a `size`. */
  icon?: IconName;
  size?: number;
  iconColor?: TextColor;
}

/** A short word on a coloured block. */
export function Tag({
  title,
  backgroundColour,
  textColour,
  fontSize = 'subtitle',
  fontVariation = 'condensed',
  height = 16,
  align,
  uppercase = true,
  icon,
  size,
  iconColor,
}: TagProps) {
  // An icon without a size, or with a size of 0, counts as no icon.
  const hasIcon = Boolean(icon && size);
  // With an icon the height is fixed, and `align` places the contents as well as the block.
  // Without one the height is only a minimum, and `align` moves the block alone: its text stays
  // centred across the row, and the block sits at the start by default.
  const block: BoxStyleProps = hasIcon
    ? { height, alignSelf: align, alignChildren: align ?? 'center', contentPosition: align ?? 'center' }
    : { minHeight: height, alignSelf: align ?? 'start', alignChildren: 'center' };
  return (
    <Row {...block} backgroundColor={backgroundColour} borderRadius={2} paddingLeft={hasIcon ? 2 : 0}>
      {hasIcon && <Icon name={icon} size={size} fill={iconColor} />}
      <Text
        color={textColour}
        fontSize={fontSize}
        fontVariation={fontVariation}
        textTransform={uppercase ? 'uppercase' : 'none'}
        marginLeft={5}
        marginRight={4}
        marginY={1}
      >
        {title}
      </Text>
    </Row>
  );
}
