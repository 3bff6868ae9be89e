import { useState } from 'react';
import { EventLabel } from '#/analytics/catalogue/vocabulary';
import LocalisedString from '#/config/copy/LocalisedString';
import { RouteNames } from '#/config/routes/routeNames';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Tag } from '#/design-system/shared/tags/Tag';
import { Link } from '#/navigation/links/Link';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PromotionRecord } from '../../model/promotionRecord';
import { logPromotionBannerAnalyticsThunk } from '../promotionAnalytics';
import { PROMO_IMAGE_HEIGHT } from '../promotionSizes';

interface PromoImageProps {
  promotion: PromotionRecord;
  /** From 1. */
  position: number;
  totalItems: number;
  module: string;
  /** The hub's picture, twice as wide as high, in place of the carousels'. */
  isSquare?: boolean;
}

const carouselShape = { width: '100%', height: PROMO_IMAGE_HEIGHT } as const;
const wholeShape = { width: '100%', height: '100%' } as const;
const hubShape = { width: '100%', aspectRatio: 2 } as const;

/** The picture of an offer, and the way to all about it. */
export function PromoImage({ promotion, position, totalItems, module, isSquare = false }: PromoImageProps) {
  const dispatch = useStoreDispatch();
  const [hasFailed, setHasFailed] = useState(false);
  const { promoCode, name, title = name, imageEntities, customerPromotionState } = promotion;
  const entity = isSquare ? imageEntities?.square : imageEntities?.carousel;
  const label = entity?.alt || title || promoCode;
  const badge = customerPromotionState?.badge?.text;
  const logPress = (destinationScreenName: string) =>
    dispatch(
      logPromotionBannerAnalyticsThunk({
        promoId: promoCode,
        bannerTitle: name,
        module,
        position,
        eventLabel: EventLabel.IMAGE,
        linkText: EventLabel.IMAGE,
        destinationScreenName,
      }),
    );
  return (
    <Link
      route={RouteNames.PROMOTION_DETAILS}
      parameters={{ promoCode }}
      analyticsHandler={logPress}
      style={isSquare ? hubShape : carouselShape}
      backgroundColor="primaryAccent"
      accessibilityLabel={LocalisedString('promotions.accessibilityLabel', { position, totalItems, label })}
    >
      {entity?.['url@1x'] && !hasFailed ? (
        <Image imageEntity={entity} resizeMode="cover" style={wholeShape} onError={() => setHasFailed(true)} />
      ) : (
        <Box fill padding="base" contentPosition="center">
          <Text fontSize="title" fontVariation="bold" color="copyDarkBackground" numberOfLines={2}>
            {title}
          </Text>
        </Box>
      )}
      {badge && (
        <Box absolute top={8} left={8}>
          <Tag title={badge} backgroundColour="newTag" textColour="newTagText" />
        </Box>
      )}
    </Link>
  );
}
