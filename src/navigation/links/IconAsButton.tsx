import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import type { BackgroundColor, Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link, type LinkProps } from './Link';

interface IconAsButtonProps extends Pick<
  LinkProps,
  'route' | 'disabled' | 'analyticsHandler' | 'hitSlop' | 'accessibilityLabel'
> {
  marginLeft?: Space;
  marginRight?: Space;
  /** Of the circle. */
  backgroundColor: BackgroundColor;
  iconName: IconName;
  iconSize: number;
  text: string;
}

const CIRCLE_SIZE = 48;

/** An icon in a circle with a caption under it, on a dark ground; it opens a route. */
export function IconAsButton({ backgroundColor, iconName, iconSize, text, ...link }: IconAsButtonProps) {
  return (
    <Link {...link} effect="opacity" alignChildren="center">
      <Circle size={CIRCLE_SIZE} marginBottom="smaller" backgroundColor={backgroundColor}>
        <Icon name={iconName} size={iconSize} />
      </Circle>
      <Text
        color="contentOnDark"
        fontSize="smallcopy"
        fontVariation="condensed"
        textTransform="uppercase"
        marginTop="smaller"
        marginBottom="smaller"
      >
        {text}
      </Text>
    </Link>
  );
}
