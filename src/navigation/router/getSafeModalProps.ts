import { readId } from '#/config/text/readId';

export interface PlayerCardParams {
  eventId: number;
  selectionId: number;
  playerId?: number | string | null;
  playerName: string;
  competitionName: string;
  /** Of the market in which the customer has pressed the player. */
  marketType?: string;
  module?: string;
}

/** As a link or an address has them. */
type GivenParams = Partial<Omit<PlayerCardParams, 'eventId' | 'selectionId'>> & {
  eventId?: number | string;
  selectionId?: number | string;
};

/** What the player-props modal draws from, whatever the link that opened it left out. */
export function getSafeModalProps(params: GivenParams): PlayerCardParams {
  const { competitionName, playerName, playerId, module, marketType } = params;
  const eventId = readId(params.eventId) ?? 0;
  const selectionId = readId(params.selectionId) ?? 0;
  if (eventId && selectionId && competitionName && playerName) {
    return { ...params, eventId, selectionId, competitionName, playerName };
  }
  return {
    eventId,
    selectionId,
    competitionName: competitionName || '',
    playerName: playerName || '',
    playerId: playerId ?? null,
    module: module || '',
    marketType,
  };
}
