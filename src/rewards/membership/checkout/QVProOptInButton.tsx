import { useEffect, useEffectEvent } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { getUserEmailAddress } from '#/account/model/userSelectors';
import { getUserId } from '#/config/session/sessionSelectors';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useAPI } from '#/services/http/hooks/useAPI';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { selectQvProPromoCode } from '../../model/promotionSelectors';
import { qvProAnalyticsThunk } from '../membershipAnalytics';

/** Leads to the customer's own checkout page. */
export function QVProOptInButton({ text }: { text: string }) {
  const { getQvProCheckoutUrl } = useDependencies().methods[HostType.PAPI];
  const dispatch = useStoreDispatch();
  const { navigate } = useNavigation();
  const { textColors } = useStyleTheme();
  const userId = useStateSelector(getUserId);
  const emailAddress = useStateSelector(getUserEmailAddress);
  const promoCode = useStateSelector(selectQvProPromoCode);
  const { data: answer, isLoading, makeRequest, cancelRequest } = useAPI<{ checkoutUrl?: string }>();

  const open = useEffectEvent((url: string) => navigate(RouteNames.PROMOTIONS_QUORVEL_PRO_CHECKOUT, { url }));
  // Each answer opens the shop once, even where two name the same address.
  useEffect(() => {
    if (answer?.checkoutUrl) open(answer.checkoutUrl);
  }, [answer]);
  useEffect(() => cancelRequest, [cancelRequest]);

  function subscribe() {
    dispatch(qvProAnalyticsThunk(EventNames.QV_PRO_SUBSCRIBE_CLICKED, { linkText: text }));
    if (!userId || !emailAddress || !promoCode) return;
    void makeRequest(() => getQvProCheckoutUrl.fetch({ userId, emailAddress, promoCode }));
  }
  return (
    <Button
      {...fullWidthButton}
      type="qvPro"
      disabled={isLoading}
      accessibilityLabel={text}
      testID="qvProOptInButton"
      onInteraction={subscribe}
    >
      {isLoading ? (
        <ProgressView dotColor={textColors.qvProInterstitial} />
      ) : (
        <>
          <Text color="qvProInterstitial" fontSize="subheading" fontVariation="700">
            {text}
          </Text>
          <Row absolute right="small">
            <Icon name="arrowRight" size={12} fill="qvProInterstitial" />
          </Row>
        </>
      )}
    </Button>
  );
}
