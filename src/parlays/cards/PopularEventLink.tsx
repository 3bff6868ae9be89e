import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface PopularEventLinkProps {
  name: string;
  lines?: number;
  onInteraction(): void;
}

/** The game that a leg is on, and the way to it. */
export const PopularEventLink = ({ name, lines = 1, onInteraction }: PopularEventLinkProps) => (
  <Touchable
    shrink
    effect="opacity"
    accessibilityRole="link"
    accessibilityLabel={name}
    hitSlop={{ top: 12, bottom: 12 }}
    onInteraction={onInteraction}
  >
    <Text fontSize="smallcopy" fontVariation="bold" color="link" numberOfLines={lines}>
      {name}
    </Text>
  </Touchable>
);
