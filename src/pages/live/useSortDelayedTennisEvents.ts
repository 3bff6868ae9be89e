/*
 * Sorts tennis matches in rain delay to the end of their competition, and wholly delayed
 * competitions to the end of the list. The hook finds the delayed matches in the store's live
 * statistics, but only for tennis and with the flag on; otherwise the displays are returned
 * untouched.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { TennisStatus } from '#/services/statistics/sportDetails';
import type { CardDisplay } from '#/services/documents/records/cardRecords';
import { useStateSelector } from '#/store/useStateSelector';
import type { RootState } from '#/store/storeTypes';

const inOrder = <Item>(items: readonly Item[], isLast: (item: Item) => boolean) => [
  ...items.filter((item) => !isLast(item)),
  ...items.filter(isLast),
];

/** Matches in rain delay go below those in play, and competitions with no others below the rest. */
export function getSortedLayoutData(competitions: readonly CardDisplay[], delayedEventIds: readonly number[]) {
  const isDelayed = ({ eventId }: { eventId?: number }) => eventId !== undefined && delayedEventIds.includes(eventId);
  // With 5 and 6 delayed, a competition of 5 and 6 goes to the end, while one of 6 and 7 keeps its
  // place and lists 7 first.
  return inOrder(competitions, ({ rows = [] }) => rows.every(isDelayed)).map((competition) => ({
    ...competition,
    rows: inOrder(competition.rows ?? [], isDelayed),
  }));
}

/** As one text: a new score sorts nothing anew. */
const selectDelayedMatches = ({ liveStats }: RootState) =>
  Object.entries(liveStats.records)
    .filter(([, record]) => record.sportDetails?.status === TennisStatus.RAINDELAY)
    .map(([eventId]) => eventId)
    .join();

export function useSortDelayedTennisEvents(displays: readonly CardDisplay[] | undefined, eventTypeId: number) {
  const isOn = useFeatureFlag(Flag.TOSCO_BRINDY_TENNIS_EVENT_SORTING) && eventTypeId === EventTypeId.TENNIS;
  const delayed = useStateSelector((state) => (isOn ? selectDelayedMatches(state) : ''));
  // The records' keys are text and event ids are numbers, so '12,34' becomes [12, 34]; includes
  // would not match '12' with 12.
  return displays && delayed ? getSortedLayoutData(displays, delayed.split(',').map(Number)) : displays;
}
