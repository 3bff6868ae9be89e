export interface PlayerCardParams {
  eventId: number | string;
  selectionId: number | string;
  playerId?: number | string | null;
  playerName: string;
  competitionName: string;
  /** Of the market in which the customer has pressed the player. */
  marketType?: string;
  module?: string;
}

/** What the player-props modal draws from, whatever the link that opened it left out. */
export function getSafeModalProps(params: Partial<PlayerCardParams>): PlayerCardParams {
  const { eventId, selectionId, competitionName, playerName, playerId, module } = params;
  if (eventId && selectionId && competitionName && playerName) {
    return { ...params, eventId, selectionId, competitionName, playerName };
  }
  const { marketType } = params;
  return {
    eventId: eventId || 0,
    selectionId: selectionId || 0,
    competitionName: competitionName || '',
    playerName: playerName || '',
    playerId: playerId ?? null,
    module: module || '',
    marketType,
  };
}
