interface DynamicPageRequest {
  supportedEventTypeIds: readonly number[] | undefined;
  /** Once there is such a list, it decides alone; "*" stands for every competition. */
  supportedCompetitionIds: readonly (number | string)[] | undefined;
  eventTypeId: number | undefined;
  competitionId: number | undefined;
}

/** Whether the gateway lays out the odds of an event. */
export function isDynamicEventPageSupported(request: DynamicPageRequest): boolean {
  const { supportedEventTypeIds, supportedCompetitionIds, eventTypeId, competitionId } = request;
  if (supportedCompetitionIds && competitionId !== undefined) {
    return supportedCompetitionIds.includes('*') || supportedCompetitionIds.includes(competitionId);
  }
  return eventTypeId !== undefined && supportedEventTypeIds?.includes(eventTypeId) === true;
}
