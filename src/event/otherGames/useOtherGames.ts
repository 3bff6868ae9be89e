import type { EventRecord } from '#/store/content/contentRecords';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useEventToEventRequest } from '../header/useEventToEventRequest';

const MOST_GAMES = 6;

/** Games that are on come first, then the next to start. */
export function listOtherGames(events: readonly EventRecord[], eventId: number): EventRecord[] {
  const others = events.filter((event) => event.eventId !== eventId);
  const live = others.filter(({ inPlay }) => inPlay);
  return [...live, ...others.filter(({ inPlay }) => !inPlay)].slice(0, MOST_GAMES);
}

/** What else there is to bet on in a game's competition. */
export function useOtherGames(eventId: number) {
  const competitionId = useStateSelector((state) => getEventCMSContent(state, { eventId })?.competitionId);
  const eventList = useEventToEventRequest({ competitionId: competitionId ?? 0, enabled: competitionId !== undefined });
  return { eventList, games: listOtherGames(eventList?.sortedEvents ?? [], eventId) };
}
