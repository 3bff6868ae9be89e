import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ConnectedNativeWebView } from '#/account/webViews/messages/ConnectedNativeWebView';
import dataVizActivityStream from '#/account/webViews/visualisation/dataVizActivityStream';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { addParametersToUrl } from '#/services/http/addresses';
import { carryOut } from '#/store/effects/carryOut';
import { useComponentEffects } from '#/store/effects/useComponentEffects';
import { LiveMedia } from '../model/eventPageOptions';
import { WIDEST_HEAD } from '../model/headWidth';
import { DataVizError } from './DataVizError';
import { type PlayerError, readPlayerError } from './playerError';

/** What the player's page calls each medium. */
const contentTypes: Readonly<Record<LiveMedia, string>> = {
  [LiveMedia.STREAM]: 'vid',
  [LiveMedia.TRACKER]: 'viz',
  [LiveMedia.STATS]: 'mstats',
  [LiveMedia.EXTERNAL_STATS]: 'mstats',
};

const WIDE_SCREEN = 16 / 9;

interface BvpMediaProps {
  eventId: number;
  /** Its place is kept until it is known. */
  medium: LiveMedia | undefined;
}

/** The live video service's own page for an event. It ends as soon as another screen is in front. */
export function BvpMedia({ eventId, medium }: BvpMediaProps) {
  const { runtimeEnv } = useDependencies();
  const isInFront = useIsFocused();
  const display = useDisplayDimensions();
  // Of a phone that lies on its side, half stays for the odds.
  const width = Math.round(Math.min(display.width, WIDEST_HEAD, (display.height / 2) * WIDE_SCREEN));
  const height = Math.round(width / WIDE_SCREEN);
  // A log-in, or another medium, is another try.
  const visit = `${medium} ${useStateSelector(isLoggedIn)}`;
  const [failure, setFailure] = useState<PlayerError & { visit: string }>();
  const error = failure?.visit === visit ? failure : undefined;
  const report = useComponentEffects(dataVizActivityStream, carryOut);
  const address = addParametersToUrl(`${runtimeEnv.getHost(HostType.BVP)}/GetPlayer.do`, {
    eID: eventId,
    autoSize: false,
    contentType: medium && contentTypes[medium],
    width,
    height,
    contentOnly: true,
    theme: 'dark',
    webBridgeOnly: false,
  });
  return (
    <Row height={height} contentPosition="center" backgroundColor="primaryAccent" testID="bvp-media">
      {error && <DataVizError {...error} />}
      {isInFront && medium && !error && (
        <ConnectedNativeWebView
          key={visit}
          uri={address}
          injectAuthTokens
          scrollEnabled={false}
          touchInterceptionEnabled
          width={width}
          height={height}
          onMessage={(message) => {
            const reported = readPlayerError(message);
            if (reported) setFailure({ ...reported, visit });
          }}
          onInteraction={() => report({ name: 'dataVizClicked' })}
        />
      )}
    </Row>
  );
}
