import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { getUserEmailAddress } from '#/account/model/userSelectors';
import { getUserId } from '#/config/session/sessionSelectors';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { useNavigation } from '#/navigation/router/useNavigation';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { selectQvProPromoCode } from '../../model/promotionSelectors';
import { promotionsActions, QvProStatus } from '../../model/promotionsSlice';
import { qvProAnalyticsThunk } from '../membershipAnalytics';
import { useQvProFeatureFlag } from '../useQvProFeatureFlag';

const LONGEST_WAIT_IN_MS = 15_000;

const noCheckoutDialog = () => ({
  id: 'MEMBERSHIP_CHECKOUT_FAILED',
  contentStyle: DialogContentStyle.Alert,
  title: QVLocalisedString('generosity.qvPro.program.checkoutFailed.title'),
  message: QVLocalisedString('generosity.qvPro.program.checkoutFailed.message'),
  buttons: [{ id: 'close', text: QVLocalisedString('generosity.qvPro.program.checkoutFailed.button') }],
});

/** Leads to the customer's own checkout page. */
export function QVProOptInButton({ text }: { text: string }) {
  const { methods, store } = useDependencies();
  const { getQvProCheckoutUrl, getQvProContent } = methods[HostType.PAPI];
  const dispatch = useStoreDispatch();
  const { navigate } = useNavigation();
  const userId = useStateSelector(getUserId);
  const emailAddress = useStateSelector(getUserEmailAddress);
  const promoCode = useStateSelector(selectQvProPromoCode);
  const { enabled: isQvProEnabled, cohort: qvProCohort } = useQvProFeatureFlag();
  const screen = useScreenNavigation();
  const [isLoading, setIsLoading] = useState(false);

  async function askForUrl() {
    if (!userId || !emailAddress || !promoCode) return undefined;
    const request = getQvProCheckoutUrl.fetch({ userId, emailAddress, promoCode });
    const answer = await withTimeLimit(request, LONGEST_WAIT_IN_MS).catch(() => undefined);
    return answer?.checkoutUrl;
  }
  /** They may have paid on another device, or left the shop before it said so: nobody should pay twice. */
  async function askWhetherMember() {
    const request = getQvProContent.fetch({ isQvProEnabled, qvProCohort });
    const answer = await withTimeLimit(request, LONGEST_WAIT_IN_MS).catch(() => undefined);
    return answer?.status === QvProStatus.SUBSCRIBED;
  }
  async function subscribe() {
    dispatch(qvProAnalyticsThunk(EventNames.QV_PRO_SUBSCRIBE_CLICKED, { linkText: text }));
    setIsLoading(true);
    const [url, isMember] = await Promise.all([askForUrl(), askWhetherMember()]);
    setIsLoading(false);
    // Who has left the page meanwhile doesn't want to be led to the shop, and nobody else belongs there.
    if (!screen.isFocused() || getUserId(store.getState()) !== userId) return;
    if (isMember) dispatch(promotionsActions.membershipWanted());
    else if (url) navigate(RouteNames.PROMOTIONS_QUORVEL_PRO_CHECKOUT, { url });
    else dispatch(alertActions.showAlert(noCheckoutDialog()));
  }
  return (
    <Button
      {...fullWidthButton}
      type="qvPro"
      disabled={isLoading}
      accessibilityLabel={text}
      testID="qvProOptInButton"
      onInteraction={() => void subscribe()}
    >
      {isLoading ? (
        // The label's white wouldn't show on the ground of a disabled button.
        <ProgressView />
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
