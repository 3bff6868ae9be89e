import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { VelmoraCoreWebView } from './VelmoraCoreWebView';

/** The loyalty programme, for customers whose location is known; the frame says what is wrong while it isn't. */
export default function VelmoraScreen() {
  const isLoggedOut = useStateSelector(getLoginStatus) === 'LOGGED_OUT';
  const isLocated = useStateSelector(selectIsSportsbookLocationVerified);
  if (isLoggedOut) {
    return (
      <ScreenEmptyState
        titleCopy="generosity.velmora.overlay.emptyState.title"
        subtitleCopy="generosity.velmora.overlay.emptyState.subtitle"
        buttonCopy="generosity.velmora.overlay.emptyState.button"
        buttonRouteName={RouteNames.LOGIN}
      />
    );
  }
  // The web site can't check where a customer is.
  if (isWeb && !isLocated) {
    return (
      <ScreenEmptyState
        titleCopy="generosity.velmora.overlay.onWeb.title"
        subtitleCopy="generosity.velmora.overlay.onWeb.subtitle"
      />
    );
  }
  return (
    <QVScreenBase>
      <QVScreenBaseBody>{isLocated ? <VelmoraCoreWebView /> : <FullScreenProgressView />}</QVScreenBaseBody>
    </QVScreenBase>
  );
}
