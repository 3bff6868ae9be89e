import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { EventStatus, useGetEventStatus } from '../scores/useGetEventStatus';
import { EventSportScoreboard } from './EventSportScoreboard';

/** Who plays, and how it stands: for a view that follows a game on its own. */
export function GameScoreboard({ eventId }: { eventId: number | string }) {
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const status = useGetEventStatus(eventId).data?.status?.toLowerCase();
  const inPlay = status === EventStatus.LIVE;
  return (
    <EventSportScoreboard
      eventId={Number(eventId)}
      inPlay={inPlay}
      isEventFinished={status === FINISHED}
      primaryMarketId={event?.primaryMarketId}
      showBackgroundColor
      showBottomBorder
    />
  );
}

const FINISHED = 'finished';
