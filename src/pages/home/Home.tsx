/*
 * Frames the home page and picks one of two bodies for it by the experiment's variant. The
 * gateway's layout may have to wait for the customer's log-in and personalization keys, and this
 * page asks for those keys itself if they are missing. The editors' layout is loaded lazily and
 * doesn't wait for them.
 */
import { useEffect } from 'react';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { triggerPersonalizationThunk } from '../dataDriven/triggerPersonalizationThunk';
import { HomeContentSkeleton } from '../earlier/HomeContentSkeleton';
import { H20ScreenContent } from './H20ScreenContent';
import { HomeHeader } from './HomeHeader';
import { hasGatewayLayout, isWaitingForCustomer } from './homeVariant';

const HomeContent = lazyPart(async () => (await import('../earlier/HomeContent')).HomeContent, {
  Loading: HomeContentSkeleton,
  isIndispensable: true,
});

/** The page that the customer's log-in and experiments choose. */
function ChosenHome() {
  const variant = useFeatureFlag(Multivariant.GROVA_H_20_MULTIVARIANT);
  const isWaiting = useStateSelector((state) => isWaitingForCustomer(state, variant));
  // Waiting also covers a log-in that is still under way; keys are asked for only after it.
  const isCustomerUnknown = useStateSelector(isLoggedIn) && isWaiting;
  const dispatch = useStoreDispatch();
  // The experiment may have begun after the session did: nobody else would ask then.
  useEffect(() => {
    // Once the keys are marked as fetched for the session this turns false, and the effect asks no
    // more.
    if (isCustomerUnknown) void dispatch(triggerPersonalizationThunk());
  }, [isCustomerUnknown, dispatch]);
  // Stays below the hooks, which must run in the same order whichever page is chosen.
  if (!hasGatewayLayout(variant)) return <HomeContent />;
  return <H20ScreenContent routeName={RouteNames.HOME} isWaiting={isWaiting} />;
}

/** The first page that a customer sees. */
const Home = () => (
  <QVScreenBase safePaddingTop={false} spansWindow>
    <QVScreenBaseHeader>{isNative && <HomeHeader />}</QVScreenBaseHeader>
    <QVScreenBaseBody>
      <ChosenHome />
    </QVScreenBaseBody>
  </QVScreenBase>
);
export default Home;
