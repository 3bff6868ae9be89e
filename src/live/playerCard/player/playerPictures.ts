import type { Jersey } from '#/content-components/players/PlayerImage';
import type { PlayerCardPlayer } from '#/services/documents/live/playerProps';
import type { PlayerCardTeam } from '../modal/playerRecords';

export const getPlayerImageUrl = ({ image, jerseyPng, jerseySvg }: PlayerCardPlayer) => image || jerseyPng || jerseySvg;

/** The number to write on the player's picture, where that is a jersey. */
export function getPlayerJersey(player: PlayerCardPlayer, team: PlayerCardTeam | undefined): Jersey | undefined {
  const { image, jerseyPng, jerseySvg, number = '' } = player;
  if (image || !(jerseyPng || jerseySvg) || !/^\d+$/.test(String(number))) return undefined;
  return { jerseyColor: team?.jerseyBg ?? 'dark', jerseyNumber: number, jerseyTextSize: 'sm' };
}

export const getTeamLogoUrl = ({ teamLogo, teamLogoSvg }: PlayerCardPlayer, team: PlayerCardTeam | undefined) =>
  teamLogo || teamLogoSvg || team?.logo || team?.logoSvg;
