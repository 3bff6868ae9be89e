/*
 * Draws grey placeholder shapes where the home page's content will stand. The exported column
 * stacks a bar of pills, the strip of sports, the promotion carousel and the market list, in that
 * order, and takes no props. The bar and the strip get their heights from shared layout constants,
 * so a change to those constants moves the placeholders too.
 */
import { useSmallOrNativeDisplayOnly } from '#/design-system/sportsbook/display/displaySize';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { PILL_BAR_HEIGHT, PILL_BAR_SPACING_BOTTOM_SMALL } from '#/design-system/sportsbook/constants/pillBar';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { SELECTOR_HEADER_HEIGHT, SPORT_ICON_BUTTON_WIDTH } from '#/navigation/headers/selectorHeaderSizes';
import { PromotionCarouselSkeleton } from '#/rewards/promotions/carousel/PromoCarouselList';

/** Of the strip of sports, which only small displays have. */
function SelectorHeaderSkeleton() {
  // On larger displays this renders nothing, so the carousel follows the pill bar directly.
  if (!useSmallOrNativeDisplayOnly()) return null;
  // A radius of half the size makes the 44 by 44 box a circle, with a thin bar below it for the
  // name. The row hides its overflow, so those of the seven columns that don't fit are cut off at
  // the edge.
  return (
    <Row
      marginTop={-2}
      height={SELECTOR_HEADER_HEIGHT}
      paddingTop="siblingSpace"
      paddingLeft="siblingSpace"
      overflow="hidden"
    >
      {[0, 1, 2, 3, 4, 5, 6].map((link) => (
        <Column key={link} width={SPORT_ICON_BUTTON_WIDTH} alignChildren="center" gap="smaller">
          <Box width={44} height={44} borderRadius={22} backgroundColor="skeletonHeader" />
          <Box width={44} height={8} borderRadius={2} backgroundColor="skeletonHeader" />
        </Column>
      ))}
    </Row>
  );
}

/** The home page as editors lay it out, before any of it is known: pills, sports, offers and games. */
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
    <SelectorHeaderSkeleton />
    <PromotionCarouselSkeleton />
    <MarketListSkeleton />
  </Column>
);
