import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useDeferredOf } from '#/config/rendering/useDeferredOf';
import { HostType } from '#/config/environment/hostTypes';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { useManualReplayRequest, useReplay } from '#/navigation/replay/replayHooks';
import { useFirstDocument } from '#/services/http/hooks/useFirstDocument';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventRecord } from '../model/eventRecordSelectors';
import { CustomEventPageRouteScreen } from '../odds/CustomEventPageRouteScreen';
import { EmptyEventPage } from './EmptyEventPage';
import { EventContentWrapper } from './EventContentWrapper';
import { EventPageSkeleton } from './EventPageSkeleton';
import { EventScreenProvider } from './EventScreenProvider';

const SOURCE = 'NewEventPageInitialState';

/** The document that an event's page begins with. */
function useGetEventScreen({ eventId }: { eventId: number }) {
  const { methods } = useDependencies();
  const { headers, state, isHeld } = useReplay(SOURCE);
  const document = useFirstDocument(
    () => methods[HostType.QVX_API].getEventPage.fetch(eventId, headers.current()),
    !isHeld,
  );
  useManualReplayRequest(document.retry, headers, state);
  return document;
}

interface EventScreenProps {
  eventId: number;
  eventTypeId: number;
}

/** A game: its score, its pills and, under the odds, its tabs of markets. */
export function EventScreen({ eventId, eventTypeId }: EventScreenProps) {
  const { data, isErrored, isMissing, retry } = useGetEventScreen({ eventId });
  // What an earlier visit has left is shown at once, whatever becomes of the document.
  const latestTab = useStateSelector((state) => getEventRecord(state, { eventId })?.defaultTab);
  // The page is drawn bit by bit behind its skeleton.
  const defaultTab = useDeferredOf(eventId, latestTab);

  function drawContent() {
    if (isMissing) return <CustomEventPageRouteScreen eventTypeId={eventTypeId} isOver />;
    if (defaultTab) return <EventContentWrapper eventId={eventId} />;
    if (defaultTab === undefined) return isErrored ? <PageFailed onRetry={retry} /> : <EventPageSkeleton />;
    return <EmptyEventPage eventTypeId={eventTypeId} onRefresh={retry} />;
  }
  return (
    <EventScreenProvider eventId={eventId} eventTypeId={eventTypeId} initialState={data}>
      {drawContent()}
    </EventScreenProvider>
  );
}
