/*
 * Builds the requests for the live page and polls for its tabs. useInPlaySections turns flags into
 * request options, and useInPlayRequest adds the key and region and wraps the call in a second
 * try. useGetInPlayTabs polls with both and dispatches what arrives, so the page reads its tabs
 * from the store and gets only the request's state from here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isWeb } from '#/config/platform/platformChecks';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useReplayedPolling } from '#/navigation/replay/useReplayedPolling';
import { withSecondTry } from '#/services/http/withSecondTry';
import type { ReplayHeaders } from '#/services/replay/replayHeaders';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { inPlayActions } from '../model/inPlaySlice';

const TABS_POLLING_INTERVAL = 30_000;

/** What the live page asks the service for beside sports. */
export function useInPlaySections() {
  // On the web the casino section is left out whatever the flag says.
  const includeLiveCasino = useFeatureFlag(Flag.ZEPHRAS_ENABLE_LIVE_CASINO_TAB) && !isWeb;
  return { includeLiveCasino, includeRacing: useFeatureFlag(Flag.ZEP_ENABLE_LIVE_RACING_TAB) };
}

export interface InPlayOptions {
  eventTypeId?: number;
  includeTabs?: boolean;
  includeLiveCasino?: boolean;
  includeRacing?: boolean;
}

/** What the live page is recorded as. */
export const IN_PLAY_SOURCE = 'InPlay';

export function useInPlayRequest() {
  const { methods, runtimeEnv } = useDependencies();
  const sportsbookRegion = useStateSelector(getSportsbookRegion);
  const { getInPlayContent } = methods[HostType.SB_API];
  // The options are spread last, so a field given there would win over the key or region. The key
  // is read anew for each try.
  return (options: InPlayOptions, headers: ReplayHeaders | undefined) =>
    withSecondTry(() =>
      getInPlayContent.fetch({ apiKey: runtimeEnv.getApiKey(ApiKey.QUORVEL), sportsbookRegion, ...options }, headers),
    );
}

/** Asks which sports are on until there are any. */
export function useGetInPlayTabs() {
  const dispatch = useStoreDispatch();
  const sections = useInPlaySections();
  const request = useInPlayRequest();
  // Nothing sets this back to false, so it holds until the component unmounts.
  const [hasTabs, setHasTabs] = useState(false);
  // The last argument keeps the polling on only while no tabs have come.
  const { data, isErrored, makeManualRequest } = useReplayedPolling(
    IN_PLAY_SOURCE,
    (headers) => request({ includeTabs: true, ...sections }, headers),
    TABS_POLLING_INTERVAL,
    !hasTabs,
  );
  // State is set during rendering here, and the check of hasTabs keeps that from looping. An empty
  // list has length 0 and changes nothing, so polling goes on.
  if (data?.tabs?.tabs.tabRecords.length && !hasTabs) setHasTabs(true);

  const receive = useEffectEvent(
    (page: NonNullable<typeof data>) => void dispatch(inPlayActions.receiveInPlayTabs(page)),
  );
  // Depends on the data alone, so each new answer is dispatched once, including one without tabs.
  useEffect(() => {
    if (data) receive(data);
  }, [data]);
  // Tabs that have come are in the store in a moment. That there are none stays known while it is asked for again.
  return { isErrored, isLoading: hasTabs || (!data && !isErrored), retry: makeManualRequest };
}
