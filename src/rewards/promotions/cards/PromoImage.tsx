import { StyleSheet } from 'react-native';
import { EventLabel } from '#/analytics/catalogue/vocabulary';
import LocalisedString from '#/config/copy/LocalisedString';
import { RouteNames } from '#/config/routes/routeNames';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PromotionRecord } from '../../model/promotionRecord';
import { logPromotionBannerAnalyticsThunk, trackEoyWrappedEventThunk } from '../promotionAnalytics';
import { PROMO_IMAGE_HEIGHT } from '../promotionSizes';
import { PromoBadge } from './PromoBadge';
import { useFallbackImage } from './useFallbackImage';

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
  const { promoCode, name, title = name, imageEntities, customerPromotionState } = promotion;
  const entity = isSquare ? imageEntities?.square : imageEntities?.carousel;
  const { image, isOwn, isLoaded } = useFallbackImage(entity);
  const label = entity?.alt || title || promoCode;
  function logPress(destinationScreenName: string) {
    dispatch(trackEoyWrappedEventThunk(promotion));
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
  }
  return (
    <Link
      route={RouteNames.PROMOTION_DETAILS}
      parameters={{ promoCode }}
      analyticsHandler={logPress}
      style={isSquare ? hubShape : carouselShape}
      backgroundColor="primaryAccent"
      accessibilityLabel={LocalisedString('promotions.accessibilityLabel', { position, totalItems, label })}
    >
      {image && <Image {...image} key={String(isOwn)} resizeMode="cover" style={wholeShape} />}
      {image && !isLoaded && (
        <Box alignChildren="center" contentPosition="center" style={StyleSheet.absoluteFill}>
          <ProgressView />
        </Box>
      )}
      {/* No other picture says what the offer is. */}
      {!isOwn && (!image || isLoaded) && (
        <Box padding="base" contentPosition="center" style={StyleSheet.absoluteFill}>
          <Text fontSize="title" fontVariation="bold" color="copyDarkBackground" numberOfLines={2}>
            {title || promoCode}
          </Text>
        </Box>
      )}
      <PromoBadge badge={customerPromotionState?.badge} />
    </Link>
  );
}
