import type { ReactNode } from 'react';
import { EventLabel, ModuleNames } from '#/analytics/catalogue/vocabulary';
import { RouteNames } from '#/config/routes/routeNames';
import { buttonInRow, withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PromotionRecord } from '../../model/promotionRecord';
import { selectPromotionByPromoCode } from '../../model/promotionSelectors';
import { PromoImage } from '../cards/PromoImage';
import { OptinButton } from '../optIn/OptinButton';
import { logPromotionBannerAnalyticsThunk } from '../promotionAnalytics';
import { PROMO_BUTTON_BOX_HEIGHT } from '../promotionSizes';

export interface CardSize {
  width: number;
  height: number;
}

interface ButtonsProps {
  promotion: PromotionRecord;
  /** From 1. */
  position: number;
  /** In a row of cards the way to more is a square with a sign. */
  isInRow: boolean;
}

const hubButton = { ...buttonInRow, minHeight: 45 } as const;
const squareButton = { ...withoutMargins, width: 44, height: 44, paddingX: 0, icon: 'information' } as const;

function PromoHubCardButtons({ promotion, position, isInRow }: ButtonsProps) {
  const dispatch = useStoreDispatch();
  const { promoCode, name, title } = promotion;
  const moreInfo = QVLocalisedString('generosity.promotionsHub.moreInfo');
  const logPress = (destinationScreenName: string) =>
    dispatch(
      logPromotionBannerAnalyticsThunk({
        promoId: promoCode,
        bannerTitle: name,
        module: 'SBK_PROMOHUB',
        position,
        eventLabel: EventLabel.SCREEN_VIEW,
        linkType: EventLabel.MORE_INFO,
        linkText: moreInfo,
        destinationScreenName,
      }),
    );
  const wayToMore = (
    <LinkAsButton
      {...(isInRow ? squareButton : { ...hubButton, text: moreInfo })}
      type="tertiaryAlt"
      accessibilityLabel={`${moreInfo}: ${title || promoCode}`}
      route={RouteNames.PROMOTION_DETAILS}
      parameters={{ promoCode }}
      analyticsHandler={logPress}
    />
  );
  return (
    <>
      {!isInRow && wayToMore}
      <OptinButton
        promotion={promotion}
        module={ModuleNames.PROMO_HUB_OFFER}
        position={position}
        layout={isInRow ? buttonInRow : hubButton}
      />
      {isInRow && wayToMore}
    </>
  );
}

interface PromoHubCardProps {
  promoCode: string;
  /** From 1. */
  position: number;
  totalItems: number;
  /** The container that the offer stands in, for analytics. */
  module: string;
  /** Of a card in a row; below each other, they take the width that there is. */
  size?: CardSize;
}

/** The frame of an offer, and of the place that one will take. */
export const PromoHubCardFrame = ({ size, children }: { size?: CardSize; children: ReactNode }) => (
  <Column
    {...size}
    borderWidth={1}
    borderColor="primaryAccentLighter"
    {...(size ? { borderRadius: 8 } : { borderRadius: 4, shadow: { orientation: 'down', blur: 4 } })}
    overflow="hidden"
    backgroundColor="content"
  >
    {children}
  </Column>
);

/** The buttons of a card below others go nearly from edge to edge. */
export const PromoHubCardButtonRow = ({ size, children }: { size?: CardSize; children: ReactNode }) => (
  <Row
    gap="siblingSpace"
    alignChildren="start"
    {...(size
      ? { paddingX: 'small', paddingBottom: 'small' }
      : { paddingX: 'smaller', minHeight: PROMO_BUTTON_BOX_HEIGHT })}
  >
    {children}
  </Row>
);

/** An offer of the hub: what it is, all about it, and the button that takes it. */
export function PromoHubCard({ promoCode, size, ...place }: PromoHubCardProps) {
  const promotion = useStateSelector(selectPromotionByPromoCode(promoCode));
  if (!promotion) return null;
  // Of cards in a row, an empty title leaves it to the picture to say what they offer.
  const heading = size ? (promotion.title ?? promoCode) : promotion.title || promoCode;
  return (
    <PromoHubCardFrame size={size}>
      <PromoImage promotion={promotion} {...place} isSquare />
      <Column grow padding="small" gap="smaller">
        <Text fontSize="subheading" fontVariation="bold" color="heading" numberOfLines={size && 2}>
          {heading}
        </Text>
        <Text numberOfLines={size && 5}>{promotion.name}</Text>
      </Column>
      <PromoHubCardButtonRow size={size}>
        <PromoHubCardButtons promotion={promotion} position={place.position} isInRow={size !== undefined} />
      </PromoHubCardButtonRow>
    </PromoHubCardFrame>
  );
}
