import type { ParticipantsMeta } from '#/services/betBuilder/experienceDocuments';

/** "card:7:p9" is about the player p9. */
export const getPlayerIdOf = (subCardId: string): string | undefined => subCardId.split(':')[2];

export function getPlayerMeta(participants: ParticipantsMeta | undefined, playerId: string | undefined) {
  const player = participants?.players[playerId ?? ''];
  const team = participants?.teams[player?.teamId ?? ''];
  // Without a portrait the team's jersey stands for the player.
  return { player, team, pictures: { playerImage: player?.headshot || team?.jersey, teamImage: team?.logo } };
}
