import type { GameRequest } from '../bridge/bridgeTypes';

/** What the page of a game is opened with. */
export function generateGameData(request: GameRequest | undefined) {
  if (!request) return undefined;
  const { quicklaunch, payloadGame } = request;
  return quicklaunch ? { quicklaunch } : { ...payloadGame };
}
