import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { Redirect } from '#/navigation/links/Redirect';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { selectPromotionByPromoCode } from '../../model/promotionSelectors';
import { isChooseYourRewardPromotion } from '../../model/promotionState';
import { ChooseYourRewardModalContent } from './ChooseYourRewardModalContent';

/** The rewards of an offer, of which a customer chooses one. */
export default function ChooseYourRewardScreen() {
  const { promoCode = '' } = useScreenRouteParams<{ promoCode?: string }>();
  const { goBackWithinSite } = useNavigation();
  const isCustomer = useStateSelector(isLoggedIn);
  const promotion = useStateSelector(selectPromotionByPromoCode(promoCode));
  if (!isCustomer || !promotion || !isChooseYourRewardPromotion(promotion.customerPromotionState?.rewardDefinition)) {
    return <Redirect route={RouteNames.HOME} />;
  }
  return (
    <QVScreenBase hideGeoComply backgroundColor="content">
      <QVScreenBaseBody>
        <ChooseYourRewardModalContent key={promoCode} promotion={promotion} onClose={goBackWithinSite} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
