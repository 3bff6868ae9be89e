/*
 * Polls the service for one sport and lists its games by competition. Answers don't go straight to
 * the screen: useGetInPlayContent dispatches them, and the component reads the sport's record from
 * the store. Its displays then pass through the eligibility check and the tennis sorting before
 * they become a card list. Content that is already stored therefore outlives a failed request, and
 * the skeleton or failure page appears only while there are no displays at all.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useIsFocused } from '@react-navigation/native';
import { AVB_EVENT } from '#/services/documents/content';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { DisplayMarketHeaderTitle } from '#/markets/model/layout/displayOptions';
import { useReplayedPolling } from '#/navigation/replay/useReplayedPolling';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useMarketBlurbs } from '#/markets/list/marketBlurbs';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { ContentList, pageLayoutConfig } from '../managed/ContentList';
import { buildInPlayCardList } from '../model/cards/displayCards';
import { inPlayActions } from '../model/inPlaySlice';
import { IN_PLAY_SOURCE, type InPlayOptions, useInPlayRequest, useInPlaySections } from './useGetInPlayTabs';
import { useSortDelayedTennisEvents } from './useSortDelayedTennisEvents';
import { useWatchLiveEligibility } from './useWatchLiveEligibility';

/**
 * In milliseconds, so twice a minute.
 */
const SPORT_POLLING_INTERVAL = 30_000;

/** Tells the streams which sport the customer follows. */
function useInterestedLiveSport(eventTypeId: number) {
  const dispatch = useStoreDispatch();
  const routeKey = useScreenRouteKey();
  const isFocused = useIsFocused();
  // The sport is registered under the route's key only while the screen has focus. Losing focus,
  // unmounting or changing sport runs the cleanup first, so a screen leaves no stale entry behind
  // and removes none but its own.
  useEffect(() => {
    if (!isFocused) return undefined;
    dispatch(interestedPollingDataActions.addLiveSport({ [routeKey]: eventTypeId }));
    return () => void dispatch(interestedPollingDataActions.removeLiveSport([routeKey]));
  }, [dispatch, isFocused, routeKey, eventTypeId]);
}

/** Keeps what a tab shows current. */
export function useGetInPlayContent(eventTypeId: number, options: Omit<InPlayOptions, 'eventTypeId'> = {}) {
  const dispatch = useStoreDispatch();
  const request = useInPlayRequest();
  const answer = useReplayedPolling(
    IN_PLAY_SOURCE,
    (headers) => request({ eventTypeId, ...options }, headers),
    SPORT_POLLING_INTERVAL,
  );
  const { data, isErrored } = answer;
  // As an effect event this sees the latest eventTypeId and dispatch without making the effect
  // below run again when they change. The id is written after the spread so that it wins over one
  // in the page.
  const tell = useEffectEvent((page: typeof data) =>
    dispatch(
      page
        ? inPlayActions.receiveInPlayContent({ ...page, eventTypeId })
        : inPlayActions.receiveInPlayContentError(eventTypeId),
    ),
  );
  useEffect(() => {
    // Before the first answer there is neither data nor an error, and nothing is dispatched. An
    // error goes before data that may still be held from an earlier request.
    if (data || isErrored) tell(isErrored ? undefined : data);
  }, [data, isErrored]);
  return answer;
}

/** Each competition's name stands above its games already. */
const layoutConfig = { ...pageLayoutConfig, displayMarketHeaderTitle: DisplayMarketHeaderTitle.Hide };

/** The games of one sport that are on, by competition. */
export function SportInPlayContent({ eventTypeId }: { eventTypeId: number }) {
  const { isLoading, makeManualRequest } = useGetInPlayContent(eventTypeId, {
    includeTabs: true,
    ...useInPlaySections(),
  });
  useInterestedLiveSport(eventTypeId);
  // Taking the store itself subscribes to nothing: a change in cmsContent alone doesn't render the
  // list again.
  const store = useStore<RootState>();
  const record = useStateSelector(({ cache }) => cache.inPlay.records[eventTypeId]);
  const marketBlurbs = useMarketBlurbs(record?.marketBlurbs);
  // Three cases follow: a card with displays gives those, known cards without it give an empty
  // array, and a record that has no cards yet gives undefined.
  const card = record?.cards?.[AVB_EVENT];
  // A sport whose last game is over may have no card any more.
  const listed = card && 'display' in card ? card.display : record?.cards && [];
  const watchable = useWatchLiveEligibility(listed, eventTypeId);
  const displays = useSortDelayedTennisEvents(watchable.displays, eventTypeId);
  // An empty array is truthy and goes on to the list. Only undefined, which means not known yet,
  // ends up here.
  if (!displays) {
    if (watchable.isErrored) return <FailedPage onRetry={() => void watchable.retry()} />;
    // The recorded error may outlast the request that caused it, so it counts only when nothing is
    // loading. Otherwise the skeleton shows.
    const hasFailed = record?.networkError && !isLoading;
    return hasFailed ? <FailedPage onRetry={() => void makeManualRequest()} /> : <MarketListSkeleton />;
  }
  // The rows name what the cache holds; its prices are no business of theirs.
  const { markets, events, competitions } = store.getState().cache.cmsContent;
  return (
    <ContentList
      content={buildInPlayCardList(displays, { markets, events, competitions, marketBlurbs })}
      uniqueKey={`LIVE-${eventTypeId}`}
      marketBlurbs={marketBlurbs}
      settings={{ layoutConfig }}
    />
  );
}
