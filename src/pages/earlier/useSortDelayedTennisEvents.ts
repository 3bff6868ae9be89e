/*
 * Moves delayed tennis matches down a list of competitions. The hook passes the feature flag and
 * event type to a store selector and turns the ids it gets back into numbers for the pure sorting
 * function. Without such ids the displays are returned as they came.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useOwnSelector } from '#/store/useOwnSelector';
import { createGetDelayedTennisEventIds } from '#/live/model/liveRecordSelectors';
import type { CardDisplay } from '#/services/documents/records/cardRecords';

/**
 * Both filters keep the given order: [1, 2, 3] with 2 as last becomes [1, 3, 2].
 */
const inOrder = <Item>(items: readonly Item[], isLast: (item: Item) => boolean) => [
  ...items.filter((item) => !isLast(item)),
  ...items.filter(isLast),
];

/** Matches in rain delay go below those in play, and competitions with no others below the rest. */
export function getSortedLayoutData(competitions: readonly CardDisplay[], delayedEventIds: readonly number[]) {
  const isDelayed = ({ eventId }: { eventId?: number }) => eventId !== undefined && delayedEventIds.includes(eventId);
  // A competition without rows also goes to the end, since every holds for an empty list.
  return inOrder(competitions, ({ rows = [] }) => rows.every(isDelayed)).map((competition) => ({
    ...competition,
    rows: inOrder(competition.rows ?? [], isDelayed),
  }));
}

export function useSortDelayedTennisEvents(displays: readonly CardDisplay[] | undefined, eventTypeId: number) {
  const shouldSortDelayedTennisEventIds = useFeatureFlag(Flag.TOSCO_BRINDY_TENNIS_EVENT_SORTING);
  const delayed = useOwnSelector(createGetDelayedTennisEventIds, { eventTypeId, shouldSortDelayedTennisEventIds });
  return displays && delayed.length > 0 ? getSortedLayoutData(displays, delayed.map(Number)) : displays;
}
