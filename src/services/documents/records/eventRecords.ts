/*
 * Copies events and competitions into fresh records for the store. Events keep a fixed set of
 * members, while competitions are copied whole. An event's sport must be filled in before it comes
 * here, since only baseball names are searched for pitchers.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { ById, CompetitionRecord, EventRecord } from '#/store/content/contentRecords';
import { mapRecords } from './marketRecords';

interface EventName {
  name?: string;
  awayPitcherName?: string;
  homePitcherName?: string;
}

/** "Boston (A. Smith)" */
function seperatePitcherName(text: string) {
  // "Boston (A. Smith)" splits into "Boston " and "A. Smith)", then into "A. Smith" and one empty
  // remainder. A second opening bracket, or no closing one, gives undefined.
  const [team = '', rest = '', ...more] = text.split('(');
  const [pitcher = '', ...afterBracket] = rest.split(')');
  if (more.length > 0 || afterBracket.length !== 1) return undefined;
  return { team: team.trim(), pitcher: pitcher.trim() };
}

/** Baseball games may carry their pitchers in the name: they are shown apart. */
function pitcherNamesRemovedFromEventName(name: string | undefined, eventTypeId?: number): EventName {
  const sides = eventTypeId === EventTypeId.BASEBALL ? (name?.split(' @ ') ?? []) : [];
  const [away, home] = sides.map(seperatePitcherName);
  // All or nothing: if either side lacks a pitcher, the name stays whole.
  if (sides.length !== 2 || !away?.pitcher || !home?.pitcher) return { name };
  return { name: `${away.team} @ ${home.team}`, awayPitcherName: away.pitcher, homePitcherName: home.pitcher };
}

/**
 * Pitchers come from the name alone, so an event that has been through here once would lose them
 * on a second pass.
 */
export function toEventDetails(event: EventRecord, splitName = pitcherNamesRemovedFromEventName): EventRecord {
  const { name, awayPitcherName, homePitcherName } = splitName(event.name, event.eventTypeId);
  return {
    eventId: event.eventId,
    competitionId: event.competitionId,
    eventTypeId: event.eventTypeId,
    name,
    openDate: event.openDate,
    primaryMarketId: event.primaryMarketId,
    videoAvailable: event.videoAvailable ?? false,
    awayPitcherName,
    homePitcherName,
    inPlay: event.inPlay,
  };
}

/** By event id. */
export const toEventRecords = (events: ById<EventRecord> = {}): ById<EventRecord> =>
  mapRecords(events, (event) => toEventDetails(event));

/** By competition id; what a source has added travels along. */
export const toCompetitionRecords = (competitions: ById<CompetitionRecord> = {}): ById<CompetitionRecord> =>
  mapRecords(competitions, (competition) => ({ ...competition }));
