import { AuthLoginStatus } from '#/account/model/accountSlice';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getH20VariantFlag, H20MultiVariants, H20Variant } from '#/config/flags/variants';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { H20ScreenContent } from './H20ScreenContent';
import { HomeContent } from './HomeContent';
import { HomeHeader } from './HomeHeader';

/** The page that the customer's log-in and experiments choose. */
function ChosenHome() {
  const loginStatus = useStateSelector(getLoginStatus);
  const hasKeys = useStateSelector(({ personalization }) => personalization.hasFetchedKeysForSession);
  const variant = useFeatureFlag(Multivariant.GROVA_H_20_MULTIVARIANT);
  if (!getH20VariantFlag({ reason: H20Variant.HOMEPAGE, h20MultiVariantFlag: variant })) return <HomeContent />;

  const { INITIALISING, LOGGING_IN, LOGGED_IN } = AuthLoginStatus;
  const isPersonalized = variant && variant.value === H20MultiVariants.PERSONALIZED;
  const isWaiting =
    loginStatus === INITIALISING ||
    loginStatus === LOGGING_IN ||
    (loginStatus === LOGGED_IN && isPersonalized && !hasKeys);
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
