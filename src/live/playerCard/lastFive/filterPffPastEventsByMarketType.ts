import type { PlayerPastEvent } from '#/services/documents/live/playerProps';

/** The games with what the player did in them that markets of this type count; none if there is nothing of it at all. */
export function filterPffPastEventsByMarketType(
  marketType: string | undefined,
  pastEvents: readonly PlayerPastEvent[] = [],
): PlayerPastEvent[] {
  const filtered = pastEvents.map((event) => ({
    ...event,
    performances: (event.performances ?? []).filter(
      ({ marketTypes }) => marketType !== undefined && marketTypes?.includes(marketType),
    ),
  }));
  return filtered.some(({ performances }) => performances.length > 0) ? filtered : [];
}
