import { EventSeparatorType, getMarketLayoutSeparator } from '#/markets/model/layout/eventNames';
import { type EventSwitcherAnswer, Status } from '#/services/betBuilder/experienceDocuments';
import type { ActiveEvent, ActiveExperiences } from '../../model/experiences/activeExperiences';

/** A game that the customer can change to. */
export interface SwitcherEvent {
  id: string;
  competitionId: string;
  /** In full, where the service tells it. */
  eventName?: string;
  /** "DUN @ PAL" */
  eventNameAbbreviation: string;
  /** ISO 8601. */
  startTime?: string;
  /** In the order of the names. */
  leftTeamLogo?: string;
  rightTeamLogo?: string;
}

export interface SwitcherCompetition {
  competitionId: string;
  competitionName: string;
  competitionLogo?: string;
  eventIds: readonly string[];
  /** With which the competition opens. */
  firstEvent?: string;
}

/** All games that have a bet builder, whichever service told of them. */
export interface SwitcherGames {
  competitions: Readonly<Record<string, SwitcherCompetition>>;
  events: Readonly<Record<string, SwitcherEvent>>;
  /** The next one to start. */
  firstEvent?: string;
}

const mapValues = <Value, Result>(record: Readonly<Record<string, Value>>, map: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));

export const readSwitcherAnswer = ({ competitions, events, firstEvent }: EventSwitcherAnswer) => ({
  competitions: mapValues(competitions, ({ competitionId, logo, ...competition }): SwitcherCompetition => ({
    ...competition,
    competitionId: String(competitionId),
    competitionLogo: logo,
    firstEvent: competition.eventIds[0],
  })),
  events: mapValues(events, ({ id, competitionId, eventNameAbbr, startTime, assets }): SwitcherEvent => ({
    id,
    competitionId: String(competitionId),
    eventNameAbbreviation: eventNameAbbr,
    startTime: typeof startTime === 'number' ? toIsoText(startTime) : startTime,
    ...assets,
  })),
  firstEvent,
});

/** From milliseconds since 1970, also as text. */
function toIsoText(startTime: string | number): string | undefined {
  const date = new Date(Number(startTime));
  return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
}

/** There, nothing can be built on a game that has begun. */
const isOpen = (event: ActiveEvent | undefined) => event?.status === Status.Active && !event.inPlay;

export function readActiveExperiences({ competitions, events, firstEvent }: ActiveExperiences): SwitcherGames {
  const startOf = ({ eventStartTime }: ActiveEvent) => Number(eventStartTime);
  const [nextEvent] = Object.values(events)
    .filter(isOpen)
    .sort((one, other) => startOf(one) - startOf(other));
  return {
    competitions: mapValues(competitions, ({ sportexCompetitionId, competitionName, competitionLogo, eventIds }) => ({
      competitionId: sportexCompetitionId,
      competitionName,
      competitionLogo: competitionLogo ?? undefined,
      eventIds,
      firstEvent: eventIds.find((id) => isOpen(events[id])) ?? eventIds[0],
    })),
    events: mapValues(events, (event) => {
      const logos = [event.awayTeamLogo ?? undefined, event.homeTeamLogo ?? undefined];
      const isHomeFirst = getMarketLayoutSeparator(event.eventNameAbbreviation) === EventSeparatorType.VS;
      const [leftTeamLogo, rightTeamLogo] = isHomeFirst ? logos.toReversed() : logos;
      return {
        id: event.sportexEventId,
        competitionId: event.sportexCompetitionId,
        eventName: event.eventName,
        eventNameAbbreviation: event.eventNameAbbreviation,
        startTime: toIsoText(event.eventStartTime),
        leftTeamLogo,
        rightTeamLogo,
      };
    }),
    firstEvent: nextEvent?.sportexEventId ?? firstEvent,
  };
}

/** The game that the customer last chose in a competition, and where its tab stood. */
export interface RememberedSelection {
  selectedEventDetail: SwitcherEvent;
  indexForSelectedEvent: number;
}

/**
 * The tabs of a competition. The game that the customer came from leads them, and a chosen game that isn't offered any
 * more keeps its place until another one is chosen.
 */
export function sortAndEnrichEventSwitcherEvents({
  eventIds,
  events,
  remembered,
  launchedFrom,
}: {
  eventIds: readonly string[];
  events: SwitcherGames['events'];
  remembered?: RememberedSelection;
  launchedFrom?: string;
}): SwitcherEvent[] {
  const offered = eventIds.flatMap((id) => events[id] ?? []);
  if (launchedFrom === undefined || offered.length === 0) return offered;
  const isFirst = ({ id }: SwitcherEvent) => id === launchedFrom;
  const inOrder = [...offered.filter(isFirst), ...offered.filter((event) => !isFirst(event))];
  const selected = remembered?.selectedEventDetail;
  if (!selected || inOrder.some(({ id }) => id === selected.id)) return inOrder;
  return inOrder.toSpliced(isFirst(selected) ? 0 : remembered.indexForSelectedEvent, 0, selected);
}
