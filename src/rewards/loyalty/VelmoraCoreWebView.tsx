/*
 * Shows the programme's page in a web view and joins it to the app in both directions. The user id
 * goes in through a script, and the page's messages come out to the handler, which does what they
 * ask.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { placeFor } from '#/config/dependencies/placeFor';
import { HostType } from '#/config/environment/hostTypes';
import { getSportsbookRegion, getUserId } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useVelmoraWebViewMessageHandler } from './useVelmoraWebViewMessageHandler';

const WebPage = placeFor('WebPage');

/**
 * JSON.stringify adds the quotes and escapes what is inside, so the id stays a single string
 * literal whatever it contains. An unknown user gives an empty string, not the word undefined.
 */
export const nativeOnFirstLoadScript = (userId = '') => `\nwindow.userId = ${JSON.stringify(userId)};\n`;

/** The loyalty programme's own page, which learns who the customer is. */
export function VelmoraCoreWebView() {
  const { runtimeEnv } = useDependencies();
  const region = useStateSelector(getSportsbookRegion);
  const userId = useStateSelector(getUserId);
  const receive = useVelmoraWebViewMessageHandler();
  // The session's region is put in lower case for the app domain, so NJ goes in as nj.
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
