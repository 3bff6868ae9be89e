import { getLiveRecord } from '#/live/model/liveRecordSelectors';
import type { PlayerPropStat } from '#/services/documents/live/liveStatsDocument';
import type { RootState } from '#/store/storeTypes';

interface BackedPlayer {
  marketId?: string;
  selectionId?: number;
}

/** What a service says of the players of an event. */
interface PlayerStats {
  playerProps?: Readonly<Record<string, PlayerPropStat>>;
  selections?: unknown;
}

type SelectionStats = Readonly<Record<string, Readonly<Record<string, number | null | undefined>> | undefined>>;

/**
 * What the player of a bet has done so far, in the figure that the bet is on: null before there is one, nothing for bets
 * on anything else.
 */
export function readCurrentStat(
  stats: PlayerStats | undefined,
  { marketId = '', selectionId = 0 }: BackedPlayer,
): number | null | undefined {
  const stat = stats?.playerProps?.[marketId];
  if (stat?.type === 'MARKET') return stat.current;
  return stat && (stats?.selections as SelectionStats | undefined)?.[selectionId]?.[stat.dataFrom];
}

export const getCurrentStat = (state: RootState, { eventId, ...player }: BackedPlayer & { eventId?: number }) =>
  readCurrentStat(getLiveRecord(state, { eventId }), player);
