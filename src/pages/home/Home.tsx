import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { H20ScreenContent } from './H20ScreenContent';
import { HomeContent } from './HomeContent';
import { HomeHeader } from './HomeHeader';
import { hasGatewayLayout, isWaitingForCustomer } from './homeVariant';

/** The page that the customer's log-in and experiments choose. */
function ChosenHome() {
  const variant = useFeatureFlag(Multivariant.GROVA_H_20_MULTIVARIANT);
  const isWaiting = useStateSelector((state) => isWaitingForCustomer(state, variant));
  if (!hasGatewayLayout(variant)) return <HomeContent />;
  return <H20ScreenContent routeName={RouteNames.HOME} isWaiting={isWaiting} />;
}

/** The first page that a customer sees. */
const Home = () => (
  <QVScreenBase>
    <QVScreenBaseHeader>{isNative && <HomeHeader />}</QVScreenBaseHeader>
    <QVScreenBaseBody>
      <ChosenHome />
    </QVScreenBaseBody>
  </QVScreenBase>
);
export default Home;
