import { EventStatus } from '#/live/model/eventStatus';
import { useGetEventStatus } from '#/live/scores/useGetEventStatus';
import { useStateSelector } from '#/store/useStateSelector';
import {
  getEventInPlayByEventId,
  getIsEventAhead,
  getIsEventFinishedByMarkets,
  getIsEventFinishedByScore,
} from '../model/eventPlaySelectors';
import { getEventRecord } from '../model/eventRecordSelectors';

const untilTheEnd: readonly (string | undefined)[] = [EventStatus.NOT_STARTED, EventStatus.SCHEDULED, EventStatus.LIVE];

/** Whether a game is on or over. One that opens without markets may be over, or have none yet: its status tells. */
export function useEventPhase(eventId: number) {
  const { data } = useGetEventStatus(eventId);
  const status = data?.status?.toLowerCase();
  const isAhead = useStateSelector((state) => getIsEventAhead(state, eventId));
  const isGoingOn = status ? untilTheEnd.includes(status) : isAhead;
  const allMarketIds = useStateSelector((state) => getEventRecord(state, { eventId })?.allMarketIds);
  const isFinishedByScore = useStateSelector((state) => getIsEventFinishedByScore(state, eventId));
  const isFinished =
    isFinishedByScore || getIsEventFinishedByMarkets(allMarketIds) || (allMarketIds?.length === 0 && !isGoingOn);
  const isInPlay = useStateSelector((state) => getEventInPlayByEventId(state, eventId)) && !isFinished;
  return { status, isInPlay, isFinished };
}
