import type { BuilderCard, ExperienceMeta, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { CardType } from '../../model/cards/cardTypes';
import { getPlayerMeta } from './playerMeta';

/** Which of a card's players: the first or only one, or the opponent. */
export type PlayerSide = 'participants' | 'participantsVersus';

/** Somebody must be left to take the player's place. */
export const canSwapPlayer = ({ type, availableOptions }: BuilderCard): boolean =>
  (availableOptions?.participants?.length ?? 0) > (type === CardType.HeadToHead ? 2 : 1);

export const selectPlayer = (side: PlayerSide, playerId: string): SelectedOptions => ({
  [side]: [{ id: playerId, type: 'PLAYER' }],
});

/** Who can stand on one side of a card, by team. Nobody plays against himself. */
export function getPlayerOptionsByTeam(
  { availableOptions, selectedOptions }: BuilderCard,
  meta: ExperienceMeta | undefined,
  selectedPlayerId: string | undefined,
) {
  const { participants: [first] = [], participantsVersus: [second] = [] } = selectedOptions ?? {};
  const taken = [first?.id, second?.id];
  const offered = (availableOptions?.participants ?? [])
    .filter(({ id }) => id === selectedPlayerId || !taken.includes(id))
    .flatMap(({ id }) => {
      const { player, team, pictures } = getPlayerMeta(meta?.options.participants, id);
      return player && team ? [{ id, name: player.description, teamId: team.id, pictures }] : [];
    });
  return Object.values(meta?.options.participants.teams ?? {})
    .map((team) => ({ team, players: offered.filter(({ teamId }) => teamId === team.id) }))
    .filter(({ players }) => players.length > 0);
}
