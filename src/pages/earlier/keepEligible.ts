import type { CardDisplay } from '#/services/documents/records/cardRecords';

/** A competition whose games are all left out goes with them. */
export function keepEligible(displays: readonly CardDisplay[], eligibleIds: readonly number[]): CardDisplay[] {
  return displays
    .map(({ rows = [], ...display }) => ({
      ...display,
      rows: rows.filter(({ eventId }) => eventId !== undefined && eligibleIds.includes(eventId)),
    }))
    .filter(({ rows }) => rows.length > 0);
}
