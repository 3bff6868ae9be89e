import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { SwitcherGames } from './switcher/switcherGames';

interface KelvoraParams {
  eventId?: string | number;
  competitionId?: string | number;
}

const toText = (id: string | number | undefined) => (id ? String(id) : undefined);

/** Without a game of its own, the page opens with the next one of the competition, or of all. */
function findFirstEvent({ competitions, firstEvent }: SwitcherGames, competitionId: string | undefined) {
  return competitionId ? competitions[competitionId]?.firstEvent : firstEvent;
}

/** Which game the page shows. Its route keeps it: for the bar with the bet, and for who comes back by the address. */
export function useKelvoraNext(games: SwitcherGames | undefined) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { eventId, competitionId } = useScreenRouteParams<KelvoraParams>();
  const ownEvent = toText(eventId);
  const selectedEvent = ownEvent ?? (games && findFirstEvent(games, toText(competitionId)));
  const isSettled = selectedEvent === ownEvent;
  useEffect(() => {
    if (!isSettled) navigation.setParams({ eventId: selectedEvent });
  }, [isSettled, selectedEvent, navigation]);

  const [initialEvent, setInitialEvent] = useState(selectedEvent);
  if (!initialEvent && selectedEvent) setInitialEvent(selectedEvent);
  return {
    initialEvent,
    selectedEvent,
    setSelectedEvent: (id: string) => navigation.setParams({ eventId: id }),
  };
}
