import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { Box } from '#/design-system/talvora';
import { getEventInPlayByEventId } from '#/event/model/eventPlaySelectors';
import { PagePromotions } from '#/rewards/promotions/carousel/PagePromotions';
import { useStateSelector } from '#/store/useStateSelector';

interface PromoCarouselItem {
  /** Of the event's or the sport's page; the home page has none. */
  context?: { eventId?: number; eventTypeId?: number };
}

/** The offers of a page. They make room for a game that is on. */
export function PromoCarouselComponent({ context: { eventId, eventTypeId } = {} }: PromoCarouselItem) {
  const isInPlay = useStateSelector((state) => eventId !== undefined && getEventInPlayByEventId(state, eventId));
  const { scoreboardBackground } = useStyleTheme().backgroundColors;
  if (isInPlay) return null;
  return (
    <Box bg={eventId === undefined ? 'coreBlueD3' : colorRGB(scoreboardBackground)} testID="PromoCarouselContainer">
      <PagePromotions eventTypeId={eventTypeId} />
    </Box>
  );
}
