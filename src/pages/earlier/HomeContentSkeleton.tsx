import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { PILL_BAR_HEIGHT, PILL_BAR_SPACING_BOTTOM_SMALL } from '#/design-system/sportsbook/constants/pillBar';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { PromotionCarouselSkeleton } from '#/rewards/promotions/carousel/PromoCarouselList';

/** The home page as editors lay it out, before any of it is known: pills, offers and games. */
export const HomeContentSkeleton = () => (
  <Column fill backgroundColor="screen" overflow="hidden">
    <Row
      height={PILL_BAR_HEIGHT}
      marginBottom={PILL_BAR_SPACING_BOTTOM_SMALL}
      paddingLeft="base"
      gap="siblingSpace"
      alignChildren="center"
      overflow="hidden"
      backgroundColor="plain"
      shadow={{ orientation: 'down', blur: 2 }}
    >
      {[0, 1, 2, 3, 4].map((pill) => (
        <Box key={pill} width={82} height={26} borderRadius={13} backgroundColor="skeletonContent" />
      ))}
    </Row>
    <PromotionCarouselSkeleton />
    <MarketListSkeleton />
  </Column>
);
