import type { RouteParams } from './routerTypes';

/** What the player-props modal draws from, whatever the link that opened it left out. */
export function getSafeModalProps(params: RouteParams): RouteParams {
  const { eventId, selectionId, competitionName, playerName, playerId, module } = params;
  if (eventId && selectionId && competitionName && playerName) return params;
  const { closeElement, onClose, asModal, marketType } = params;
  return {
    eventId: eventId || 0,
    selectionId: selectionId || 0,
    competitionName: competitionName || '',
    playerName: playerName || '',
    playerId: playerId ?? null,
    module: module || '',
    closeElement,
    onClose,
    asModal,
    marketType,
  };
}
