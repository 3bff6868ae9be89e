import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VizWebview } from '#/account/webViews/visualisation/VizWebview';
import { getDeviceId, getGlobals, ModuleNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isLoggedIn, selectSportsbookPlayableBalance } from '#/config/session/sessionSelectors';
import { isSentByTrustedPage } from '#/config/urls/isSentByTrustedPage';
import { parseAddress } from '#/config/urls/parseAddress';
import { usePageTrust } from '#/config/urls/usePageTrust';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { addParametersToUrl } from '#/services/http/addresses';
import { VizNotice } from '#/shell/webPages/vizNotice';
import { useStateSelector } from '#/store/useStateSelector';
import { DataVizDebugOptions } from './DataVizDebugOptions';
import { DataVizError } from './DataVizError';
import { measurePlayer } from './playerSize';
import { CallToAction, type PlayerError, readAspectRatio, readPlayerError, readPlayerReport } from './playerMessages';
import { useFullscreen } from './useFullscreen';

/** By these the service tells who watches. */
function usePlayerCookies(host: string) {
  const { cookies, store } = useDependencies();
  useEffect(() => {
    const { hostname } = parseAddress(host) ?? {};
    if (!hostname) return;
    const { siteVersion, deviceId } = getGlobals(store.getState());
    if (siteVersion) cookies.set(host, 'X-Site-Version', siteVersion, hostname, '/');
    if (deviceId) cookies.set(host, 'X-Device-ID', deviceId, hostname, '/');
  }, [cookies, store, host]);
}

const isFullscreenRequest = (message: unknown) => (message as { type?: unknown } | null)?.type === VizNotice.FULLSCREEN;

interface BvpMediaProps {
  eventId: number;
  eventTypeId: number | undefined;
  /** What the page is to show, in its own words. Its place is kept until that is known. */
  contentType: string | undefined;
}

/** The live video service's own page for an event. It ends as soon as another screen is in front. */
export function BvpMedia({ eventId, eventTypeId, contentType }: BvpMediaProps) {
  const { analytics, runtimeEnv } = useDependencies();
  const isInFront = useIsFocused();
  const display = useDisplayDimensions();
  const [aspectRatio, setAspectRatio] = useState<number>();
  const size = measurePlayer(display, eventTypeId, aspectRatio);
  // The page follows its frame: another address would start the video anew when the phone turns.
  const [firstSize] = useState(size);
  const isTrusted = usePageTrust();
  const followFullscreen = useFullscreen();
  const host = runtimeEnv.getHost(HostType.BVP);
  usePlayerCookies(host);
  const balance = useStateSelector(selectSportsbookPlayableBalance) ?? 0;
  const [balanceOfVisit, setBalanceOfVisit] = useState(balance);
  // A log-in, or other content, is another try.
  const visit = `${contentType} ${useStateSelector(isLoggedIn)} ${balanceOfVisit}`;
  const [failure, setFailure] = useState<{ visit: string; error?: PlayerError }>();
  const { error, ...current } = failure?.visit === visit ? failure : { visit: undefined };
  // So is another balance, but only for a page that has asked for money: a video that plays goes on, whatever is bet.
  if (error?.callToAction === CallToAction.DEPOSIT && balance !== balanceOfVisit) setBalanceOfVisit(balance);
  const hasNoPage = current.visit !== undefined && !error;
  const address = addParametersToUrl(`${host}/GetPlayer.do`, {
    tr: getDeviceId(),
    eID: eventId,
    autoSize: false,
    contentType,
    ...firstSize,
    contentOnly: true,
    statsToggle: false,
    theme: 'dark',
    webBridgeOnly: false,
  });

  function receive(message: unknown, pageUrl: string | undefined) {
    const reportedRatio = readAspectRatio(message);
    if (reportedRatio) setAspectRatio(reportedRatio);
    // Pages of others are shown here, too. They may have a shape, but no say.
    if (!isSentByTrustedPage({ pageUrl }, address, isTrusted)) return;
    const reported = readPlayerError(message);
    if (reported !== undefined) setFailure(reported ? { visit, error: reported } : undefined);
    if (isFullscreenRequest(message)) followFullscreen(VizNotice.FULLSCREEN);
    const report = readPlayerReport(message);
    if (!report) return;
    const { eventName, payload } = report;
    analytics.log(eventName as EventName, { ...payload, module: ModuleNames.EVENT_PAGE });
    followFullscreen(payload.action);
  }
  return (
    <Row height={size.height} contentPosition="center" backgroundColor="primaryAccent" testID="bvp-media">
      {hasNoPage && <PageFailed onRetry={() => setFailure(undefined)} />}
      {isInFront && contentType && !hasNoPage && (
        <Column {...size}>
          <VizWebview key={visit} uri={address} onMessage={receive} onLoadFailed={() => setFailure({ visit })} />
        </Column>
      )}
      {error && (
        <View style={StyleSheet.absoluteFill}>
          <DataVizError {...error} />
        </View>
      )}
      <DataVizDebugOptions hasError={error !== undefined} post={(message) => receive(message, undefined)} />
    </Row>
  );
}
