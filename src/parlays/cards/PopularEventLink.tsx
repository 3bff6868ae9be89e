import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface PopularEventLinkProps {
  name: string;
  /** There is room for a short, small line. Otherwise the link takes the rest of its row. */
  isUnderPrice?: boolean;
  onInteraction(): void;
}

/** The game that a leg is on, and the way to it. */
export const PopularEventLink = ({ name, isUnderPrice = false, onInteraction }: PopularEventLinkProps) => (
  <Touchable
    fill={!isUnderPrice}
    shrink
    effect="opacity"
    accessibilityRole="link"
    accessibilityLabel={name}
    hitSlop={{ top: 12, bottom: 12 }}
    onInteraction={onInteraction}
  >
    <Text
      fontSize={isUnderPrice ? 'smallcopy' : 'default'}
      fontVariation="bold"
      color="link"
      numberOfLines={isUnderPrice ? 1 : 2}
    >
      {name}
    </Text>
  </Touchable>
);
