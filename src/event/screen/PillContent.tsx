import { Column } from '#/design-system/sportsbook/layout/Column';
import { KeptViews } from '#/navigation/frame/KeptViews';
import { useEventScreenContext } from './EventScreenContext';
import { pillContents } from './pillContents';

/** Below the score: the odds of a game, or what is told about it. */
export function PillContent({ eventId }: { eventId: number }) {
  const { selectedPill } = useEventScreenContext();
  function drawContent(pill: string) {
    const Content = pillContents.get(pill);
    return (
      Content && (
        <Column fill>
          <Content eventId={eventId} />
        </Column>
      )
    );
  }
  return <KeptViews selectedId={selectedPill} draw={drawContent} />;
}
