import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { DEFAULT_PLAYER_IMAGE_SRC } from '#/content-components/players/defaultPlayerImage';
import { ItemPosition, PlayerImage } from '#/content-components/players/PlayerImage';
import type { PlayerCardPlayer } from '#/services/documents/live/playerProps';
import type { PlayerCardTeam } from '../modal/playerRecords';
import { getPlayerImageUrl, getPlayerJersey, getTeamLogoUrl } from './playerPictures';

interface PlayerInfoHeadshotProps {
  player: PlayerCardPlayer;
  team: PlayerCardTeam | undefined;
}

export const PlayerInfoHeadshot = ({ player, team }: PlayerInfoHeadshotProps) => (
  <PlayerImage
    size={60}
    playerImageUrl={getPlayerImageUrl(player)}
    fallbackUrl={DEFAULT_PLAYER_IMAGE_SRC}
    additionalContent={[{ additionalImageUrl: getTeamLogoUrl(player, team), position: ItemPosition.SouthEast }]}
    additonalImageSize={30}
    additionalImageInternalSize={24}
    additonalImageTopValue={28}
    jerseyEnabled={useFeatureFlag(Flag.BRINDY_PLAYER_JERSEY_NUMBER)}
    jersey={getPlayerJersey(player, team)}
  />
);
