import { Column } from '#/design-system/sportsbook/layout/Column';
import { KeptViews } from '#/navigation/frame/KeptViews';
import { EventBetsLoader } from '../bets/EventBetsLoader';
import { EventPillsContent } from '../pills/EventPillsContent';
import { useEventScreenContext } from './EventScreenContext';
import { EventScoreboard } from './EventScoreboard';
import { pillContents } from './pillContents';

/** The score stays while the customer goes from pill to pill. */
export function EventContentWrapper({ eventId }: { eventId: number }) {
  const { selectedPill, isFinished } = useEventScreenContext();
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
      <EventScoreboard eventId={eventId} isFinished={isFinished} />
      <EventPillsContent eventId={eventId} />
      <KeptViews selectedId={selectedPill} draw={drawContent} />
    </>
  );
}
