import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { BETS_TAB_ID } from '#/event/model/betsTab';
import { getEventRecord } from '#/event/model/eventRecordSelectors';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { EventLayout } from '#/services/documents/pages/eventLayout';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { eventContentReceived, eventUnmount } from '#/store/content/contentActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

const pollTimes: Readonly<Partial<Record<number, number>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: 60_000,
  [EventTypeId.TENNIS]: 30_000,
};
/** How long the layout of a game's markets stays as it is; prices and scores come by themselves. */
export const pollTimeForEventType = (eventTypeId: number) => pollTimes[eventTypeId] ?? 120_000;

interface EventProps {
  eventId: number;
  eventTypeId: number;
}

/** Keeps the selected tab of the event's page current while the page is in front. */
export function useEventContent({ eventId, eventTypeId }: EventProps) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const { tab: routeTab } = useScreenRouteParams<{ tab?: string }>();
  const record = useStateSelector((state) => getEventRecord(state, { eventId }));
  // The customer's own bets are no document of the event.
  const tabName = record?.selectedTab === BETS_TAB_ID ? undefined : record?.selectedTabName;
  const tab = formatStringToSafePathComponent(tabName ?? routeTab ?? '') || undefined;

  const { data, isErrored, isLoading, makeManualRequest } = usePollingAPI(
    () => methods[HostType.SB_API].getEventPageData.fetch({ _ak: runtimeEnv.getApiKey(ApiKey.QUORVEL), eventId, tab }),
    pollTimeForEventType(eventTypeId),
  );

  const isFirst = useRef(true);
  const receive = useEffectEvent((document: EventLayout) => {
    const options = isFirst.current ? { selectedTabName: routeTab, incrementMountCount: true } : {};
    isFirst.current = false;
    dispatch(eventContentReceived(options)(document));
  });
  useEffect(() => {
    if (data) receive(data);
  }, [data]);
  const leave = useEffectEvent(() => {
    if (!isFirst.current) dispatch(eventUnmount({ eventId }));
  });
  useEffect(() => () => leave(), []);

  // A tab that the last document didn't bring is asked for at once.
  const asked = useRef(tab);
  const askForTab = useEffectEvent(() => void makeManualRequest());
  useEffect(() => {
    if (asked.current === tab) return;
    const isKnown = asked.current !== undefined;
    asked.current = tab;
    if (isKnown) askForTab();
  }, [tab]);

  return { record, marketBlurbs: data?.marketBlurbs, isErrored, isLoading, retry: makeManualRequest };
}
