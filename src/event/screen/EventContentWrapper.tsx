/*
 * Lays out the content of an event's page: a header with score, media and pills, and below it what
 * the selected pill shows. Phase and pill come from EventScreenContext, the event's type and
 * competition from the store. Watching is the one state kept here; EventMedia reports it and the
 * default scoreboard reacts to it.
 */
import { useState } from 'react';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useLogEventContentLoaded } from '../analytics/useLogEventContentLoaded';
import { EventPageTitle } from '../header/EventPageTitle';
import { LiveRecordLoader } from '../loaders/LiveRecordLoader';
import { EventMedia } from '../media/EventMedia';
import { useNewEventHeader } from '../media/useNewEventHeader';
import { isLongTailSport } from './isNewEventPage';
import { EventPillsContent } from '../pills/EventPillsContent';
import { DefaultScoreboard } from '../scoreboard/DefaultScoreboard';
import { Scoreboard } from '../scoreboard/Scoreboard';
import { useEventScreenContext } from './EventScreenContext';
import { HeaderAndContent } from './HeaderAndContent';
import { PillContent } from './PillContent';

/** The score stays while the customer goes from pill to pill. */
export function EventContentWrapper({ eventId }: { eventId: number }) {
  const { selectedPill, isInPlay, isFinished } = useEventScreenContext();
  // Until the event is in the store, both values are undefined.
  const { eventTypeId, competitionId } = useStateSelector((state) => getEventCMSContent(state, { eventId })) ?? {};
  const { isNewEventHeader } = useNewEventHeader(competitionId);
  // Set by EventMedia through onWatch; while it is true, the default scoreboard goes without its
  // carousel.
  const [isWatching, setIsWatching] = useState(false);
  useLogEventContentLoaded(eventId, isInPlay, true);
  // An unknown event type gets the default scoreboard and no media, as EventMedia needs the type.
  // The pills give way in one case: a game in play whose competition has the new header.
  return (
    <>
      <EventPageTitle eventId={eventId} pill={selectedPill} />
      {isInPlay && <LiveRecordLoader eventId={eventId} />}
      <HeaderAndContent
        header={
          <>
            {eventTypeId === undefined || isLongTailSport(eventTypeId) ? (
              <DefaultScoreboard eventId={eventId} isFinished={isFinished} hasCarousel={!isWatching && !isFinished} />
            ) : (
              <Scoreboard eventId={eventId} />
            )}
            {isInPlay && eventTypeId !== undefined && (
              <EventMedia
                eventId={eventId}
                eventTypeId={eventTypeId}
                competitionId={competitionId}
                onWatch={setIsWatching}
              />
            )}
            {!(isInPlay && isNewEventHeader) && <EventPillsContent eventId={eventId} />}
          </>
        }
      >
        <PillContent eventId={eventId} />
      </HeaderAndContent>
    </>
  );
}
