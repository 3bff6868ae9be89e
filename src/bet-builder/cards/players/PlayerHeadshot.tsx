import { ItemPosition, PlayerImage } from '#/content-components/players/PlayerImage';
import { COMPACT_BOX_LEG_HEIGHT, IMAGE_BOX_SIZE } from '../../model/cards/cardSizes';

/** In points: the picture, the disc on its edge and the team's logo in that. */
const sizes = {
  tile: { playerImageSize: 32, teamBoxSize: 20, teamLogoSize: 16 },
  touchdowns: { playerImageSize: 40, teamBoxSize: 24, teamLogoSize: 16 },
  compact: { playerImageSize: COMPACT_BOX_LEG_HEIGHT, teamBoxSize: 24, teamLogoSize: 20 },
  default: { playerImageSize: IMAGE_BOX_SIZE, teamBoxSize: 30, teamLogoSize: 20 },
};

export interface PlayerPictures {
  playerImage?: string;
  teamImage?: string;
}

interface PlayerHeadshotProps extends PlayerPictures {
  size?: keyof typeof sizes;
  isActive?: boolean;
}

/** A player with the team's logo over the right edge. The name beside it tells a screen reader enough. */
export function PlayerHeadshot({ playerImage, teamImage, size = 'default', isActive }: PlayerHeadshotProps) {
  const { playerImageSize, teamBoxSize, teamLogoSize } = sizes[size];
  return (
    <PlayerImage
      playerImageUrl={playerImage || undefined}
      size={playerImageSize}
      playerBorderColour={isActive ? 'borderBrand' : 'borderDefault'}
      groundColour="backgroundBase"
      additionalContent={[{ additionalImageUrl: teamImage, position: ItemPosition.SouthEast }]}
      additonalImageSize={teamBoxSize}
      additionalImageInternalSize={teamLogoSize}
      additonalImageLeftValue={playerImageSize - teamBoxSize / 2}
      additonalImageTopValue={playerImageSize - teamBoxSize + 1}
    />
  );
}
