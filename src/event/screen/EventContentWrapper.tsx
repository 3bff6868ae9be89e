import { Column } from '#/design-system/sportsbook/layout/Column';
import { EventPillsContent } from '../pills/EventPillsContent';
import { EventScoreboard } from './EventScoreboard';
import { useEventScreenContext } from './EventScreenContext';
import { pillContents } from './pillContents';

interface EventContentWrapperProps {
  eventId: number;
  eventTypeId: number;
}

export function EventContentWrapper({ eventId }: EventContentWrapperProps) {
  const { selectedPill } = useEventScreenContext();
  const Content = pillContents[selectedPill];
  return (
    <>
      <EventScoreboard eventId={eventId} />
      <EventPillsContent eventId={eventId} />
      <Column fill>{Content && <Content eventId={eventId} />}</Column>
    </>
  );
}
