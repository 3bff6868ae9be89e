import { Row } from '#/design-system/sportsbook/layout/Row';
import { Tag } from '#/design-system/shared/tags/Tag';
import { FLAME_TAG_HEIGHT } from './cardHeights';

/** How many have placed a bet; with a flame where they are many. */
export const FlameTagCounter = ({ placedCount, isPopular }: { placedCount: number; isPopular: boolean }) => (
  <Row>
    <Tag
      title={QVLocalisedString('popularParlays.placedCount', { count: placedCount })}
      height={FLAME_TAG_HEIGHT}
      uppercase={false}
      textColour="flameTagText"
      backgroundColour={isPopular ? 'flameTag' : 'flameTagNeutral'}
      {...(isPopular && { icon: 'flameTag', size: 12, iconColor: 'flameTagText' })}
    />
  </Row>
);
