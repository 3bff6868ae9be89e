import { useState } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { SwitcherGames } from './switcher/switcherGames';

interface KelvoraParams {
  eventId?: string | number;
  competitionId?: string | number;
}

const toText = (id: string | number | undefined) => (id ? String(id) : undefined);

/** Without a game of its own, the page opens with the next one of the competition, or of all. */
function findFirstEvent({ competitions, firstEvent }: SwitcherGames, competitionId: string | undefined) {
  return competitionId ? competitions[competitionId]?.eventIds[0] : firstEvent;
}

/** Which game the page shows. It stays until the customer changes to another one. */
export function useKelvoraNext(games: SwitcherGames | undefined) {
  const { eventId, competitionId } = useScreenRouteParams<KelvoraParams>();
  const [initialEvent, setInitialEvent] = useState(toText(eventId));
  const [selectedEvent, setSelectedEvent] = useState(initialEvent);
  const firstEvent = games && !selectedEvent ? findFirstEvent(games, toText(competitionId)) : undefined;
  if (firstEvent) {
    setInitialEvent(firstEvent);
    setSelectedEvent(firstEvent);
  }
  return { initialEvent, selectedEvent, setSelectedEvent };
}
