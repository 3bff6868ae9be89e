import { Flag } from '#/config/flags/flag';
import type { RootState } from '#/store/storeTypes';
import { getActiveExperiences, getChapiExperience } from '../model/selectors/eventSelectors';

/** What analytics tell of a selection's game; any of it may be unknown. */
export interface EventInfo {
  sport?: string;
  competitionName?: string;
  eventName?: string;
  eventId?: number;
  /** ISO 8601. */
  eventStartTime?: string;
}

/** From milliseconds since 1970, as text. */
function toIsoText(startTime: string | undefined): string | undefined {
  const date = new Date(startTime === undefined ? NaN : Number(startTime));
  return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
}

function getChapiEventAnalyticDetails(state: RootState, eventId: string): EventInfo {
  const experience = getChapiExperience(state, eventId);
  if (!experience) return {};
  const { competitionName, eventName, startTime } = experience;
  return { competitionName, eventName, eventId: Number(eventId), eventStartTime: toIsoText(startTime) };
}

function getActiveEventAnalyticDetails(state: RootState, eventId: string): EventInfo {
  const { events, competitions } = getActiveExperiences(state);
  const event = events[eventId];
  return {
    competitionName: competitions[event?.sportexCompetitionId ?? '']?.competitionName,
    eventName: event?.eventName,
    eventId: Number(eventId),
    eventStartTime: toIsoText(event?.eventStartTime),
  };
}

function getKnownEventDetails({ cache: { cmsContent }, static: { eventTypes } }: RootState, eventId: string) {
  const event = cmsContent.events[Number(eventId)];
  return {
    sport: eventTypes[event?.eventTypeId ?? '']?.name,
    competitionName: cmsContent.competitions[event?.competitionId ?? '']?.name,
    eventName: event?.name,
    eventId: Number(eventId),
    eventStartTime: event?.openDate,
  };
}

/** Each kind of bet builder knows its games from another place. */
export function getEventInfo(state: RootState, eventId: string | number | undefined): EventInfo {
  if (eventId === undefined || eventId === '') return {};
  const id = String(eventId);
  if (QVFeatureFlags.get(Flag.ZEP_USE_CHAPI)) return getChapiEventAnalyticDetails(state, id);
  if (QVFeatureFlags.get(Flag.ZEP_OBP_ENABLE_GLOBAL_BETSLIP)) return getActiveEventAnalyticDetails(state, id);
  return getKnownEventDetails(state, id);
}
