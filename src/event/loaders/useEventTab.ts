import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { useManualReplayRequest, useReplay } from '#/navigation/replay/replayHooks';
import { isNotFound } from '#/services/http/answers';
import { createRefreshLoop, type RefreshLoop } from '#/services/http/createRefreshLoop';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { eventContentReceived } from '#/store/content/contentActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BETS_TAB_ID } from '../model/betsTab';
import { getEventRecord } from '../model/eventRecordSelectors';
import { tabTrimmer } from './tabTrimmer';
import { waitForTab } from './tabWaits';

const SOURCE = 'EventPage';

interface EventTabRequest {
  eventId: number;
  eventTypeId: number;
  isInPlay: boolean;
  isFinished: boolean;
  /** As the live service has it: it also knows of the end of a game whose other tabs still hold markets. */
  status: string | undefined;
}

/**
 * The name by which the service knows the tab to ask for. The customer's own bets are no document of the event: behind
 * them the first tab stays current, which also tells when the game is over.
 */
function useAskedTabName(eventId: number) {
  return useStateSelector((state) => {
    const { selectedTab, selectedTabName = '', defaultTab, tabs } = getEventRecord(state, { eventId }) ?? {};
    if (selectedTab !== BETS_TAB_ID) return tabTrimmer(selectedTabName);
    return tabTrimmer(tabs?.tabRecords.find(({ id }) => id === defaultTab)?.title ?? '');
  });
}

/**
 * Keeps the selected tab of an event's page current while the page is in front: asks for it when it is opened, when the
 * game begins or ends and, during the game, again and again.
 */
export function useEventTab({ eventId, eventTypeId, isInPlay, isFinished, status }: EventTabRequest) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const isInFront = useHostScreenIsActive();
  const tab = useAskedTabName(eventId);
  const { headers, state: replayState, isHeld } = useReplay(SOURCE);
  const [failedTab, setFailedTab] = useState<string>();
  const [isMissing, setIsMissing] = useState(false);
  const isGone = useRef(false);
  const loop = useRef<RefreshLoop>(undefined);

  async function ask(isPoll: boolean) {
    const parameters = { _ak: runtimeEnv.getApiKey(ApiKey.QUORVEL), eventId, tab };
    const { getEventPageData } = methods[HostType.SB_API];
    try {
      const document = await getEventPageData.fetch(parameters, headers.current(tab)).promise;
      if (isGone.current) return;
      dispatch(eventContentReceived({ preventBetsTab: isPoll && isInPlay })(document));
      setIsMissing(false);
      setFailedTab((failed) => (failed === tab ? undefined : failed));
    } catch (error) {
      setFailedTab(tab);
      if (isNotFound(error)) setIsMissing(true);
      throw error;
    }
  }

  const start = useEffectEvent(() => {
    let isOpened = false;
    const started = createRefreshLoop({
      async refresh() {
        await ask(isOpened);
        isOpened = true;
      },
      waitInMs: (failures) => waitForTab(failures, isInPlay, eventTypeId),
      isImmediate: true,
    });
    if (isInFront) started.resume();
    return started;
  });
  useEffect(() => {
    if (!tab || isHeld) return undefined;
    const started = start();
    loop.current = started;
    return () => started.end();
  }, [tab, isHeld, isInPlay, eventId]);

  useEffect(() => {
    if (isInFront) loop.current?.resume();
    else loop.current?.pause();
  }, [isInFront]);

  useManualReplayRequest(() => loop.current?.refreshNow(), headers, replayState);

  const known = useRef(status);
  useEffect(() => {
    if (known.current && status !== known.current) loop.current?.refreshNow();
    known.current = status;
  }, [status]);

  useEffect(() => {
    isGone.current = false;
    return () => void (isGone.current = true);
  }, []);

  return {
    // A game that the service no longer knows is over.
    isInPlay: isInPlay && !isMissing,
    isFinished: isFinished || isMissing,
    hasTabFailed: failedTab !== undefined && failedTab === tab,
    retryTab: () => loop.current?.refreshNow(),
  };
}
