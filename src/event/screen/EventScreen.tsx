import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { ListEmptyComponent } from '#/markets/list/EventList';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventRecord } from '../model/eventRecordSelectors';
import { EventContentWrapper } from './EventContentWrapper';
import { EventScreenProvider } from './EventScreenProvider';
import { useGetEventScreen } from './useGetEventScreen';

interface EventScreenProps {
  eventId: number;
  eventTypeId: number;
}

/** A game: its score, its pills and, under the odds, its tabs of markets. */
export function EventScreen({ eventId, eventTypeId }: EventScreenProps) {
  const { data, isErrored, retry } = useGetEventScreen({ eventId });
  return (
    <EventScreenProvider eventId={eventId} initialState={data}>
      <EventScreenContent
        eventId={eventId}
        eventTypeId={eventTypeId}
        isAnswered={data !== undefined}
        isErrored={isErrored}
        retry={retry}
      />
    </EventScreenProvider>
  );
}

interface EventScreenContentProps extends EventScreenProps {
  isAnswered: boolean;
  isErrored: boolean;
  retry(): void;
}

/** What an earlier visit has left is shown at once, whatever becomes of the document. */
function EventScreenContent({ eventId, eventTypeId, isAnswered, isErrored, retry }: EventScreenContentProps) {
  const hasContent = useStateSelector((state) => Boolean(getEventRecord(state, { eventId })?.defaultTab));
  if (hasContent) return <EventContentWrapper eventId={eventId} eventTypeId={eventTypeId} />;
  if (isErrored) return <PageFailed onRetry={retry} />;
  return isAnswered ? <ListEmptyComponent /> : <MarketListSkeleton />;
}
