import type { Player, Side } from '../../world/worldTypes.ts';

/** From this batter on. The pitcher stands first in the list of players and doesn't bat. */
export function battingOrderFrom({ players }: Side, batterId: number): Player[] {
  const [, ...batters] = players;
  const place = batters.findIndex(({ playerId }) => playerId === batterId);
  return [...batters.slice(place), ...batters.slice(0, place)];
}
