import { useEffect, useEffectEvent } from 'react';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { useBatchStreamingEligibility } from '#/content-components/streaming/useStreamingEligibility';
import type { CardDisplay } from '#/services/documents/records/cardRecords';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { inPlayActions } from '../model/inPlaySlice';
import { keepEligible } from './keepEligible';

const listEventIds = (displays: readonly CardDisplay[]) => [
  ...new Set(displays.flatMap(({ rows = [] }) => rows.flatMap(({ eventId }) => eventId ?? []))),
];

/**
 * Under the tab of games to watch, those that the customer may watch where they are; nothing until that is known. The
 * tab tells how many they are. Other tabs show what they have.
 */
export function useWatchLiveEligibility(displays: readonly CardDisplay[] | undefined, eventTypeId: number) {
  const dispatch = useStoreDispatch();
  const isWatchLive = eventTypeId === EventTypeId.WATCH_LIVE;
  const isFiltered = isWatchLive && displays !== undefined;
  const { isChecked, eligibleIds, isErrored, retry } = useBatchStreamingEligibility(
    isFiltered ? listEventIds(displays) : [],
  );
  // Without any game nobody is asked.
  const isKnown = eligibleIds !== undefined || displays?.length === 0;
  const watchable =
    isFiltered && isChecked ? (isKnown ? keepEligible(displays, eligibleIds ?? []) : undefined) : displays;

  const count = isWatchLive && watchable ? listEventIds(watchable).length : undefined;
  const tellCount = useEffectEvent((games: number) => dispatch(inPlayActions.receiveWatchLiveCount(games)));
  useEffect(() => {
    if (count !== undefined) tellCount(count);
  }, [count]);
  return { displays: watchable, isErrored, retry };
}
