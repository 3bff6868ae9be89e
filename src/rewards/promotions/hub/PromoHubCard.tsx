import { EventLabel, ModuleNames } from '#/analytics/catalogue/vocabulary';
import { RouteNames } from '#/config/routes/routeNames';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PromotionRecord } from '../../model/promotionRecord';
import { selectPromotionByPromoCode } from '../../model/promotionSelectors';
import { isNotOptedInPromotionWithOptInOptions } from '../../model/promotionState';
import { PromoImage } from '../cards/PromoImage';
import { OptinButton } from '../optIn/OptinButton';
import { logPromotionBannerAnalyticsThunk } from '../promotionAnalytics';

interface ButtonRowProps {
  promotion: PromotionRecord;
  /** From 1. */
  position: number;
}

function PromoHubCardButtonRow({ promotion, position }: ButtonRowProps) {
  const dispatch = useStoreDispatch();
  const { promoCode, name, title, customerPromotionState } = promotion;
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
  return (
    <Row gap="siblingSpace">
      <LinkAsButton
        {...buttonInRow}
        type="tertiaryAlt"
        text={moreInfo}
        accessibilityLabel={`${moreInfo}: ${title || promoCode}`}
        route={RouteNames.PROMOTION_DETAILS}
        parameters={{ promoCode }}
        analyticsHandler={logPress}
      />
      <OptinButton
        promotion={promotion}
        module={ModuleNames.PROMO_HUB_OFFER}
        position={position}
        disableButton={isNotOptedInPromotionWithOptInOptions(customerPromotionState)}
        layout={buttonInRow}
      />
    </Row>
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
  size?: { width: number; height: number };
}

/** An offer of the hub: what it is, all about it, and the button that takes it. */
export function PromoHubCard({ promoCode, size, ...place }: PromoHubCardProps) {
  const promotion = useStateSelector(selectPromotionByPromoCode(promoCode));
  if (!promotion) return null;
  return (
    <Column
      {...size}
      borderWidth={1}
      borderColor="primaryAccentLighter"
      borderRadius={size ? 8 : 4}
      overflow="hidden"
      backgroundColor="content"
    >
      <PromoImage promotion={promotion} {...place} isSquare />
      <Column grow padding="small" gap="smaller">
        <Text fontSize="subheading" fontVariation="bold" color="heading" numberOfLines={2}>
          {promotion.title || promoCode}
        </Text>
        <Text numberOfLines={size && 5}>{promotion.name}</Text>
      </Column>
      <Column padding="small" paddingTop={0}>
        <PromoHubCardButtonRow promotion={promotion} position={place.position} />
      </Column>
    </Column>
  );
}
