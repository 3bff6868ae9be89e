import type { RootState } from '#/store/storeTypes';

interface BackedPlayer {
  eventId?: number;
  marketId?: string;
  selectionId?: number;
}

type SelectionStats = Readonly<Record<string, Readonly<Record<string, number | undefined>> | undefined>>;

/** What the player of a bet has done so far, in the figure that the bet is on; nothing for bets on anything else. */
export function getCurrentStat(
  { liveStats }: RootState,
  { eventId = 0, marketId = '', selectionId = 0 }: BackedPlayer,
) {
  const record = liveStats.records[eventId];
  const stat = record?.playerProps?.[marketId];
  if (stat?.type === 'MARKET') return stat.current;
  return stat && (record?.selections as SelectionStats | undefined)?.[selectionId]?.[stat.dataFrom];
}
