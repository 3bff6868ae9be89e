import { Column } from '#/design-system/sportsbook/layout/Column';
import { KeptViews } from '#/navigation/frame/KeptViews';
import { EventBetsLoader } from '../bets/EventBetsLoader';
import { getEventTypeId } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { isLongTailSport } from '../model/isNewEventPage';
import { EventPillsContent } from '../pills/EventPillsContent';
import { DefaultScoreboard } from '../scoreboard/DefaultScoreboard';
import { Scoreboard } from '../scoreboard/Scoreboard';
import { useEventScreenContext } from './EventScreenContext';

import { pillContents } from './pillContents';

/** The score stays while the customer goes from pill to pill. */
export function EventContentWrapper({ eventId }: { eventId: number }) {
  const { selectedPill, isFinished } = useEventScreenContext();
  const eventTypeId = useStateSelector((state) => getEventTypeId(state, { eventId }));
  function drawContent(pill: string) {
    const Content = pillContents[pill];
    return (
      Content && (
        <Column fill>
          <Content eventId={eventId} />
        </Column>
      )
    );
  }
  return (
    <>
      <EventBetsLoader eventId={eventId} />
      {eventTypeId === undefined || isLongTailSport(eventTypeId) ? (
        <DefaultScoreboard eventId={eventId} isFinished={isFinished} />
      ) : (
        <Scoreboard eventId={eventId} />
      )}
      <EventPillsContent eventId={eventId} />
      <KeptViews selectedId={selectedPill} draw={drawContent} />
    </>
  );
}
