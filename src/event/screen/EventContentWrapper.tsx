import { Column } from '#/design-system/sportsbook/layout/Column';
import { EventPillsContent } from '../pills/EventPillsContent';
import { useEventScreenContext } from './EventScreenContext';
import { EventScoreboard } from './EventScoreboard';
import { pillContents } from './pillContents';

/** The score stays while the customer goes from pill to pill. */
export function EventContentWrapper({ eventId }: { eventId: number }) {
  const { selectedPill, isFinished } = useEventScreenContext();
  const Content = pillContents[selectedPill];
  return (
    <>
      <EventScoreboard eventId={eventId} isFinished={isFinished} />
      <EventPillsContent eventId={eventId} />
      <Column fill>{Content && <Content eventId={eventId} />}</Column>
    </>
  );
}
