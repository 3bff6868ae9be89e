import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useManualReplayRequest, useReplay } from '#/navigation/replay/replayHooks';
import { useFirstDocument } from '#/services/http/hooks/useFirstDocument';

const SOURCE = 'NewEventPageInitialState';

/** The document that an event's page begins with. */
export function useGetEventScreen({ eventId }: { eventId: number }) {
  const { methods } = useDependencies();
  const { headers, state, isHeld } = useReplay(SOURCE);
  const document = useFirstDocument(
    () => methods[HostType.QVX_API].getEventPage.fetch(eventId, headers.current()),
    !isHeld,
  );
  useManualReplayRequest(document.retry, headers, state);
  return document;
}
