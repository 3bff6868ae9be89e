import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';
import type { getFacetSearchEventHeaderData } from '#/services/search/facetDocuments';
import { receiveCompetitionRecords, receiveFacetSearchEvents } from '#/store/content/contentActions';
import type { ById, EventRecord } from '#/store/content/contentRecords';
import { useShownIds } from '#/store/content/shownIds';
import type { AppThunk } from '#/store/storeTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';

const POLLING_DELAY_IN_MS = 60_000;
/** A page must not stand without its title for a minute, only because the network was away for a moment. */
const DELAY_WITHOUT_ANSWER_IN_MS = 4_000;

/** An event without a date is as old as can be. */
const openTimeOf = ({ openDate }: EventRecord) => (openDate ? Date.parse(openDate) : 1);

export function getSortedEvents(events: ById<EventRecord>): EventRecord[] {
  return Object.values(events)
    .filter((event) => event !== undefined)
    .sort((first, second) => openTimeOf(first) - openTimeOf(second));
}

type Games = ReturnType<typeof getFacetSearchEventHeaderData>;

/** Links to the games need the competition with its sport, of which a page that was opened by a link knows nothing. */
const receiveGames =
  (competitionId: number, games: Games): AppThunk =>
  (dispatch, getState) => {
    const known = Object.values(getState().cache.cmsContent.events);
    const eventTypeId = known.find((event) => event?.competitionId === competitionId && event.eventTypeId)?.eventTypeId;
    const competition = { competitionId, name: games.competitionName || undefined, eventTypeId };
    dispatch(receiveCompetitionRecords({ competitions: { [competitionId]: competition } }));
    dispatch(receiveFacetSearchEvents(games));
  };

interface EventToEventRequest {
  competitionId: number;
  enabled?: boolean;
}

/** The events of a competition, for the way from one to the next; nothing until the first answer. */
export function useEventToEventRequest({ competitionId, enabled = true }: EventToEventRequest) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const isOnScreen = useHostScreenIsActive();
  const [isKnown, setIsKnown] = useState(false);
  // The title of a game's page and the cards of the other games share the answer.
  const { data } = useQueryAPI<Games>(
    {
      queryKey: `GAMES_OF_COMPETITION-${competitionId}`,
      request: () => methods[HostType.MGA].getEventPageHeaderData.fetch({ competitionId }),
      staleTime: POLLING_DELAY_IN_MS,
      refetchInterval: ({ state }) => isOnScreen && (state.data ? POLLING_DELAY_IN_MS : DELAY_WITHOUT_ANSWER_IN_MS),
    },
    // Who comes back to the page after a while doesn't wait a minute for games that have begun meanwhile.
    enabled && (isOnScreen || !isKnown),
  );
  if (isKnown !== Boolean(data)) setIsKnown(Boolean(data));
  useEffect(() => {
    if (data) dispatch(receiveGames(competitionId, data));
  }, [data, competitionId, dispatch]);
  useShownIds(() => Object.keys(data?.events ?? {}));
  return data && { ...data, sortedEvents: getSortedEvents(data.events) };
}

export type EventToEventData = NonNullable<ReturnType<typeof useEventToEventRequest>>;
