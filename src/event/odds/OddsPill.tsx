import { useEventScreenContext } from '../screen/EventScreenContext';
import { EventFinishedState } from './EventFinishedState';
import { OddsContent } from './OddsContent';

export function OddsPill({ eventId }: { eventId: number }) {
  const { isFinished, isInPlay, marketBlurbs, hasTabFailed, retryTab } = useEventScreenContext();
  if (isFinished) return <EventFinishedState />;
  return (
    <OddsContent
      eventId={eventId}
      isInPlay={isInPlay}
      marketBlurbs={marketBlurbs}
      hasTabFailed={hasTabFailed}
      retryTab={retryTab}
    />
  );
}
