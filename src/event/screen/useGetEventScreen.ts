import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isFrozen, useFreezeForReplay, useReplayHeaders } from '#/navigation/replay';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { EventPageDocument } from '#/services/documents/live/eventPage';

const SOURCE = 'NewEventPageInitialState';

/** The document that an event's page begins with. */
export function useGetEventScreen({ eventId }: { eventId: number }) {
  const { methods } = useDependencies();
  const { data, isErrored, isLoading, makeRequest, cancelRequest } = useAPI<EventPageDocument>();
  const replayHeaders = useReplayHeaders(SOURCE);
  const isHeld = isFrozen(useFreezeForReplay(SOURCE));

  const load = () => makeRequest(() => methods[HostType.QVX_API].getEventPage.fetch(eventId, replayHeaders.current()));
  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    if (isHeld) return undefined;
    void loadFirst();
    return cancelRequest;
  }, [eventId, isHeld, cancelRequest]);

  return { data, isErrored, isLoading, retry: () => void load() };
}
