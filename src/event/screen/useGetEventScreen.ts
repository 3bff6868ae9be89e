import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isFrozen, useFreezeForReplay, useReplayHeaders } from '#/navigation/replay';
import { useFirstDocument } from '../loaders/useFirstDocument';

const SOURCE = 'NewEventPageInitialState';

/** The document that an event's page begins with. */
export function useGetEventScreen({ eventId }: { eventId: number }) {
  const { methods } = useDependencies();
  const replayHeaders = useReplayHeaders(SOURCE);
  const isHeld = isFrozen(useFreezeForReplay(SOURCE));
  return useFirstDocument(
    () => methods[HostType.QVX_API].getEventPage.fetch(eventId, replayHeaders.current()),
    !isHeld,
  );
}
