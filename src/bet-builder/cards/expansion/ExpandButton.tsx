import { roomForText } from '#/config/theme/textScale';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SUBCARD_LIMIT } from '../../model/cards/cardSizes';

interface ExpandButtonProps {
  /** All that the card has. */
  subCardCount: number;
  renderType: 'card' | 'cardGroup' | 'modal' | undefined;
  onExpand(): void;
}

/** Below a card that shows only a part of its sub cards. */
export const ExpandButton = ({ subCardCount, renderType, onExpand }: ExpandButtonProps) =>
  renderType !== 'modal' && subCardCount > SUBCARD_LIMIT ? (
    <Touchable
      direction="row"
      width="100%"
      minHeight={roomForText(44)}
      gap="smaller"
      alignChildren="center"
      contentPosition="center"
      onInteraction={onExpand}
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('obp.cards.showMore')}
    >
      <Text color="link">{QVLocalisedString('obp.cards.showMore')}</Text>
      <Icon name="arrowDown" width={16} height={16} fill="link" />
    </Touchable>
  ) : null;
