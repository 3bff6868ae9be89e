import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { createRefreshLoop, type RefreshLoop } from '#/services/http/createRefreshLoop';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { eventContentReceived } from '#/store/content/contentActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BETS_TAB_ID } from '../model/betsTab';
import { getEventRecord } from '../model/eventRecordSelectors';
import { waitForTab } from './tabWaits';

interface TabRequest {
  eventId: number;
  eventTypeId: number;
  isInPlay: boolean;
}

/** Asks for the selected tab of an event's page when it is opened and, during the game, again and again. */
export function useSelectedTab({ eventId, eventTypeId, isInPlay }: TabRequest) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const isInFront = useHostScreenIsActive();
  const tab = useStateSelector((state) => {
    const record = getEventRecord(state, { eventId });
    // The customer's own bets are no document of the event.
    return record?.selectedTab === BETS_TAB_ID ? '' : formatStringToSafePathComponent(record?.selectedTabName ?? '');
  });
  const [isErrored, setIsErrored] = useState(false);
  const loop = useRef<RefreshLoop>(undefined);

  async function refresh() {
    const _ak = runtimeEnv.getApiKey(ApiKey.QUORVEL);
    try {
      const document = await methods[HostType.SB_API].getEventPageData.fetch({ _ak, eventId, tab }).promise;
      dispatch(eventContentReceived({ preventBetsTab: isInPlay })(document));
      setIsErrored(false);
    } catch (error) {
      setIsErrored(true);
      throw error;
    }
  }

  const start = useEffectEvent(() => {
    const started = createRefreshLoop({
      refresh,
      waitInMs: (failures) => waitForTab(failures, isInPlay, eventTypeId),
      isImmediate: true,
    });
    if (isInFront) started.resume();
    return started;
  });
  useEffect(() => {
    if (!tab) return undefined;
    const started = start();
    loop.current = started;
    return () => started.end();
  }, [tab, isInPlay, eventId]);
  useEffect(() => {
    if (isInFront) loop.current?.resume();
    else loop.current?.pause();
  }, [isInFront]);

  return { isErrored, retry: () => loop.current?.refreshNow() };
}
