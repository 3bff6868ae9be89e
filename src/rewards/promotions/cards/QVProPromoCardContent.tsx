import { EventNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { PROMO_BUTTON_BOX_HEIGHT, promoButton, promoButtonInSheet } from '../promotionSizes';
import { PromoImage } from './PromoImage';
import type { PromoCardContentProps } from './RegularPromoCardContent';

/** An offer of the paid membership: its page says what it is and how to join. */
export function QVProPromoCardContent({ promotion, sheet, ...place }: PromoCardContentProps) {
  const { analytics } = useDependencies();
  const { promoCode, title = '', name = title } = promotion;
  const linkText = LocalisedString('promotions.quorvelPro.learnMore');
  const logPress = (linkUrl: string) =>
    analytics.log(EventNames.QV_PRO_PROMO_CARD_CLICKED, {
      module: place.module,
      position: place.position,
      promoId: promoCode,
      linkUrl,
      linkText,
    });
  return (
    <>
      <PromoImage promotion={promotion} {...place} />
      <Row height={PROMO_BUTTON_BOX_HEIGHT} alignChildren="center" paddingX="siblingSpace" gap="siblingSpace">
        <Text fill fontSize="smallcopy" fontVariation="bold" numberOfLines={2}>
          {name}
        </Text>
        <LinkAsButton
          {...withoutMargins}
          {...(sheet ? promoButtonInSheet : promoButton)}
          type="qvPro"
          text={linkText}
          accessibilityLabel={`${linkText}: ${title || promoCode}`}
          route={RouteNames.PROMOTIONS_QUORVEL_PRO}
          analyticsHandler={logPress}
        />
      </Row>
    </>
  );
}
