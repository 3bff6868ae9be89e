import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { RouteNames } from '#/config/routes/routeNames';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { LocationNeeded } from '#/navigation/emptyStates/LocationNeeded';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { VelmoraCoreWebView } from './VelmoraCoreWebView';

/** The loyalty programme, for customers whose location is known. */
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
  return (
    <QVScreenBase>
      <QVScreenBaseBody>{isLocated ? <VelmoraCoreWebView /> : <LocationNeeded />}</QVScreenBaseBody>
    </QVScreenBase>
  );
}
