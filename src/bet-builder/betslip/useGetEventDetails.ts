import { shallowEqual } from 'react-redux';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Status } from '#/services/betBuilder/experienceDocuments';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventInfo } from '../analytics/getEventInfo';
import { getChapiExperience, getEventStatus } from '../model/selectors/eventSelectors';

/** What stands beside the selections of a game. Texts are empty as long as the game isn't known. */
export interface EventDetails {
  eventName: string;
  formattedEventTime: string;
  isLive: boolean;
}

function readEvent(state: RootState, eventId: string) {
  const { eventName = '', eventStartTime } = getEventInfo(state, eventId);
  const experience = getChapiExperience(state, eventId);
  // The last that is heard of a game may be that it is closed: its cards still say that it is played.
  const isClosed = getEventStatus(state, eventId)?.status === Status.Closed;
  return { eventId, eventName, eventStartTime, isLive: experience?.inPlay === true && !isClosed };
}
type EventRead = ReturnType<typeof readEvent>;

/** Clocks and prices of the games move all the time, what is read here hardly ever. */
const isSame = (former: readonly EventRead[], next: readonly EventRead[]) =>
  former.length === next.length && former.every((event, index) => shallowEqual(event, next[index]));

/** By event id. */
export function useGetEventDetails(eventIds: readonly string[]): Readonly<Record<string, EventDetails | undefined>> {
  const region = useStateSelector(getSportsbookRegion);
  const events = useStateSelector((state) => eventIds.map((eventId) => readEvent(state, eventId)), isSame);
  return Object.fromEntries(
    events.map(({ eventId, eventStartTime, ...event }) => {
      const formattedEventTime = eventStartTime ? formatAbsoluteDatesAbbreviated(eventStartTime, region) : '';
      return [eventId, { ...event, formattedEventTime }];
    }),
  );
}
