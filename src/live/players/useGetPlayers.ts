import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import type { LivePlayersDocument } from '#/services/documents/live/players';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';

interface Outcome {
  eventId: number;
  /** Absent after a failure, until the next attempt succeeds. */
  data?: LivePlayersDocument;
}

/** Teams and players of a live event. They don't change while it is on. */
export function useGetPlayers(eventId: number | undefined) {
  const { methods } = useDependencies();
  const [outcome, setOutcome] = useState<Outcome>();
  useRequestFor(eventId === undefined ? undefined : String(eventId), {
    start: () => methods[HostType.QVX_API].getPlayers.fetch(eventId ?? ''),
    onSuccess: (data) => eventId && setOutcome({ eventId, data }),
    onFailure: () => eventId && setOutcome((known) => (known?.eventId === eventId ? known : { eventId })),
  });
  const current = outcome?.eventId === eventId ? outcome : undefined;
  const isSettled = current !== undefined;
  return {
    data: current?.data,
    isErrored: isSettled && !current.data,
    isLoading: Boolean(eventId) && !isSettled,
  };
}
