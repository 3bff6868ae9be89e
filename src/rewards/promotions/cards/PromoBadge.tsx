import { modalOverlayZIndex } from '#/design-system/sportsbook/constants/layers';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Tag } from '#/design-system/talvora';
import { BadgeStateType, type PromotionBadge } from '../../model/promotionRecord';

/** How an offer stands, in a corner of its picture. */
export const PromoBadge = ({ badge }: { badge: PromotionBadge | undefined }) =>
  badge?.text ? (
    <Box absolute left="smaller" top="smaller" zIndex={modalOverlayZIndex}>
      <Tag intent={badge.state === BadgeStateType.COMING_SOON ? 'info' : 'alert'}>{badge.text}</Tag>
    </Box>
  ) : null;
