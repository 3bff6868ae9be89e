/*
 * Chooses what a visitor to the loyalty programme sees: an invitation to log in, a request for
 * their location, or the web page itself. Login is checked first, so someone logged out is never
 * asked for a location here. The page gets the user id through a script and answers with messages,
 * which go to the shared handler.
 */
import { selectIsLocated } from '#/account/model/geolocationSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { placeFor } from '#/config/dependencies/placeFor';
import { HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { getLoginStatus, getSportsbookRegion, getUserId } from '#/config/session/sessionSelectors';
import { LocationNeeded } from '#/navigation/emptyStates/LocationNeeded';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { useVelmoraWebViewMessageHandler } from './useVelmoraWebViewMessageHandler';

const WebPage = placeFor('WebPage');

/**
 * The id is written as a JSON string, so quotes or backslashes in it cannot break the script. With
 * no user it becomes an empty string.
 */
const nativeOnFirstLoadScript = (userId = '') => `\nwindow.userId = ${JSON.stringify(userId)};\n`;

/** The loyalty programme's own page, which learns who the customer is. */
function VelmoraCoreWebView() {
  const { runtimeEnv } = useDependencies();
  const region = useStateSelector(getSportsbookRegion);
  const userId = useStateSelector(getUserId);
  const receive = useVelmoraWebViewMessageHandler();
  return (
    <WebPage
      // The script runs once: the page is loaded anew when the customer becomes known.
      key={userId}
      fill
      uri={runtimeEnv.getHost(HostType.VELMORA)}
      appDomain={{ product: 'sportsbook', region: region.toLowerCase() }}
      injectAuthTokens
      scrollEnabled
      showNavigationButtons={false}
      partialUserAgent="Mobile"
      injectedJavascript={nativeOnFirstLoadScript(userId)}
      onMessage={({ type, method, payload }) => receive(type, method, payload)}
    />
  );
}

/** The loyalty programme, for customers whose location is known. */
export default function VelmoraScreen() {
  // Only this one status counts as logged out. With any other the screen goes on, even if the user
  // id is not there yet.
  const isLoggedOut = useStateSelector(getLoginStatus) === 'LOGGED_OUT';
  // Read before the early return, because hooks must run in the same order on every render.
  const isLocated = useStateSelector(selectIsLocated);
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
  // The web page is mounted only while the location is known. Losing it takes the page down, and
  // regaining it loads the page from the start.
  return (
    <QVScreenBase>
      <QVScreenBaseBody>{isLocated ? <VelmoraCoreWebView /> : <LocationNeeded />}</QVScreenBaseBody>
    </QVScreenBase>
  );
}
