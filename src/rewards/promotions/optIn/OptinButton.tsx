import { Product } from '#/config/environment/product';
import LocalisedString from '#/config/copy/LocalisedString';
import { getAppPart } from '#/config/dependencies/appPart';
import { isWeb } from '#/config/platform/platformChecks';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { selectHasGoodLocation } from '#/account/model/geolocationSelectors';
import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { LoginButton } from '#/navigation/entry/LoginButton';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PromotionRecord } from '../../model/promotionRecord';
import { useOptInPromotion } from './useOptInPromotion';

interface OptinButtonProps {
  promotion: PromotionRecord;
  module: string;
  position?: number;
  /** The chosen reward, where there is a choice. */
  optionId?: string;
  /** Nothing can be taken yet. */
  disableButton?: boolean;
  layout?: Pick<ButtonProps, 'fill' | 'containerFill' | 'width' | 'height' | 'minHeight' | 'fontSize'>;
}

/** Takes an offer, and says what stands in the way: no log-in, no location, nothing chosen. */
export function OptinButton({ promotion, module, position, optionId, disableButton, layout }: OptinButtonProps) {
  const dispatch = useStoreDispatch();
  const isCustomer = useStateSelector(isLoggedIn);
  const hasLocation = useStateSelector(selectHasGoodLocation(Product.SB));
  const { optIn, isLoading } = useOptInPromotion({ promoCode: promotion.promoCode, module, position });
  const look = { ...withoutMargins, ...layout };

  if (!isCustomer) return <LoginButton {...look} type="primary" text={QVLocalisedString('account.login')} />;
  if (promotion.customerPromotionState?.hasAccepted) {
    return <Button {...look} type="tertiary" disabled text={LocalisedString('promotions.disabledOptInButtonText')} />;
  }
  if (!hasLocation) {
    const checkLocation = getAppPart('checkLocationAgain');
    return (
      <Button
        {...look}
        type="secondary"
        // The web site can't check where a customer is: it says where offers are taken.
        text={LocalisedString(
          isWeb ? 'promotions.optInWithAppButtonText' : 'promotions.geoLocationNotVerifiedOptInButtonText',
        )}
        onInteraction={() => checkLocation && dispatch(checkLocation('Promotion'))}
      />
    );
  }
  const text = LocalisedString('promotions.optInButtonText');
  return (
    <Button
      {...look}
      text={text}
      accessibilityLabel={`${text}: ${promotion.title ?? promotion.name ?? ''}`}
      disabled={disableButton || isLoading}
      onInteraction={() => void optIn(optionId)}
    >
      {isLoading ? <ProgressView /> : undefined}
    </Button>
  );
}
