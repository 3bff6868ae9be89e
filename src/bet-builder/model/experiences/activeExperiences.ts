import {
  array,
  boolean,
  type InferOutput,
  nullable,
  object,
  optional,
  picklist,
  safeParse,
  string,
  unknown,
} from 'valibot';
import { Status } from '#/services/betBuilder/experienceDocuments';

export const statusResponseSchema = picklist(Object.values(Status));
export const teamSideSchema = picklist(['HOME', 'AWAY']);

const activeExperiencesQueryResponseSchema = object({ getActiveExperiences: array(unknown()) });

const activeExperienceSchema = object({
  sportexCompetitionId: string(),
  hwm: string(),
  statusHwm: nullable(string()),
  sportexEventId: string(),
  eventId: string(),
  inPlay: boolean(),
  status: statusResponseSchema,
  competition: string(),
  competitionAssets: nullable(object({ logo: nullable(string()) })),
  eventName: string(),
  eventNameAbbr: string(),
  optionsDescriptions: nullable(
    object({
      teams: nullable(
        array(nullable(object({ side: teamSideSchema, assets: nullable(object({ teamLogo: nullable(string()) })) }))),
      ),
    }),
  ),
  startTime: string(),
  __typename: optional(string()),
});
type ActiveExperience = InferOutput<typeof activeExperienceSchema>;

/** A game that has a bet builder. Times are milliseconds since 1970, as text. */
export interface ActiveEvent {
  sportexEventId: string;
  hwm: string;
  statusHwm: string | null;
  sportexCompetitionId: string;
  status: Status;
  eventName: string;
  eventNameAbbreviation: string;
  eventStartTime: string;
  /** At the pricing service. */
  eventId: string;
  inPlay: boolean;
  homeTeamLogo: string | null;
  awayTeamLogo: string | null;
}

export interface ActiveCompetition {
  sportexCompetitionId: string;
  competitionName: string;
  competitionLogo: string | null;
  eventIds: string[];
}

export interface ActiveExperiences {
  competitions: Record<string, ActiveCompetition>;
  events: Record<string, ActiveEvent>;
  /** The earliest one. */
  firstEvent?: string;
}

function toActiveEvent(experience: ActiveExperience): ActiveEvent {
  const { sportexEventId, hwm, statusHwm, sportexCompetitionId, status, eventName, eventId, inPlay } = experience;
  const logoOf = (side: 'HOME' | 'AWAY') =>
    experience.optionsDescriptions?.teams?.find((team) => team?.side === side)?.assets?.teamLogo || null;
  return {
    sportexEventId,
    hwm,
    statusHwm,
    sportexCompetitionId,
    status,
    eventName,
    eventNameAbbreviation: experience.eventNameAbbr,
    eventStartTime: experience.startTime,
    eventId,
    inPlay,
    homeTeamLogo: logoOf('HOME'),
    awayTeamLogo: logoOf('AWAY'),
  };
}

const isEarlier = (one: ActiveEvent, other: ActiveEvent) =>
  Number(one.eventStartTime) - Number(other.eventStartTime) ||
  Number(one.sportexEventId) - Number(other.sportexEventId);

/** An entry that can't be used is left out. */
export function transformActiveExperiencesResponse(answer: unknown): ActiveExperiences {
  const list = safeParse(activeExperiencesQueryResponseSchema, answer);
  const transformed: ActiveExperiences = { competitions: {}, events: {} };
  if (!list.success) return transformed;
  for (const entry of list.output.getActiveExperiences) {
    const { success, output } = safeParse(activeExperienceSchema, entry);
    if (!success) continue;
    const event = toActiveEvent(output);
    transformed.events[event.sportexEventId] = event;
    const { sportexCompetitionId } = event;
    const eventIds = [...(transformed.competitions[sportexCompetitionId]?.eventIds ?? []), event.sportexEventId];
    transformed.competitions[sportexCompetitionId] = {
      sportexCompetitionId,
      competitionName: output.competition,
      competitionLogo: output.competitionAssets?.logo || null,
      eventIds,
    };
  }
  const [first] = Object.values(transformed.events).sort(isEarlier);
  return { ...transformed, firstEvent: first?.sportexEventId };
}
