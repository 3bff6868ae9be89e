import type { RootState } from '../storeTypes';

type Id = number | string | undefined;

const getEvent = (state: RootState, eventId: Id) => (eventId ? state.cache.cmsContent.events[eventId] : undefined);

export const getEventName = (state: RootState, eventId: Id) => getEvent(state, eventId)?.name;
export const getEventStartTime = (state: RootState, eventId: Id) => getEvent(state, eventId)?.openDate;
export const getCompetitionName = (state: RootState, competitionId: Id) =>
  competitionId ? state.cache.cmsContent.competitions[competitionId]?.name : undefined;
/** What customers here call the sport. */
export const getSportName = (state: RootState, eventTypeId: Id) =>
  eventTypeId ? state.static.eventTypes[eventTypeId]?.mappedName : undefined;
