import { EventTypeId } from '#/config/sports/eventTypeId';

const sportsWithOwnRule: readonly number[] = [
  EventTypeId.BASEBALL,
  EventTypeId.AMERICAN_FOOTBALL,
  EventTypeId.BASKETBALL,
];

export function isLongTailSport(eventTypeId: number): boolean {
  return !sportsWithOwnRule.includes(eventTypeId);
}

interface SupportedCompetitions {
  supportedCompetitions?: readonly string[];
}

interface NewEventPageInput {
  params: { eventTypeName?: string; competitionName?: string };
  isBaseballFlagEnabled: boolean;
  americanFootballCompetitions?: SupportedCompetitions;
  basketballCompetitions?: SupportedCompetitions;
  isLongTailSportsFlagEnabled: boolean;
  eventTypeId?: number;
}

const isListed = (competition: string, { supportedCompetitions = [] }: SupportedCompetitions) =>
  supportedCompetitions.some((supported) => supported.toLowerCase() === competition.toLowerCase());

/** Whether an event opens in the new layout of the event page. */
export function isNewEventPage(input: NewEventPageInput): boolean {
  const { eventTypeName, competitionName } = input.params;
  const { eventTypeId, americanFootballCompetitions, basketballCompetitions } = input;
  if (!eventTypeName || !competitionName) return false;
  if (eventTypeId !== undefined && input.isLongTailSportsFlagEnabled && isLongTailSport(eventTypeId)) return true;
  if (eventTypeName === 'baseball') return input.isBaseballFlagEnabled;
  if (eventTypeName === 'football') {
    return americanFootballCompetitions !== undefined && isListed(competitionName, americanFootballCompetitions);
  }
  if (eventTypeName !== 'basketball' || !basketballCompetitions) return false;
  const isForAll = basketballCompetitions.supportedCompetitions?.includes('*') === true;
  return isForAll || isListed(competitionName, basketballCompetitions);
}
