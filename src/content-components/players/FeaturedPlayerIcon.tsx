/*
 * Draws one player as a button, with the picture above a name of at most two lines. The props
 * picked from `PlayerImageProps` are gathered by the rest parameter and handed on to
 * `PlayerImage`, while the picture, jersey and team logo are read from the player. A press gives
 * back the very object that came in.
 */
import { roomForText } from '#/config/theme/textScale';
import { BodyText, Touchable } from '#/design-system/talvora';
import type { TextProps } from '#/design-system/talvora/text/Text';
import { ItemPosition, type Jersey, PlayerImage, type PlayerImageProps } from './PlayerImage';

export interface FeaturedPlayer {
  id: string;
  name: string;
  image?: string;
  teamLogo?: string;
  jersey?: Jersey;
}

/**
 * The picked names have to match those of `PlayerImageProps` letter for letter.
 */
interface FeaturedPlayerIconProps<Player extends FeaturedPlayer> extends Pick<
  PlayerImageProps,
  | 'size'
  | 'jerseyEnabled'
  | 'additonalImageSize'
  | 'additionalImageInternalSize'
  | 'additonalImageLeftValue'
  | 'additonalImageTopValue'
> {
  player: Player;
  onPlayerPress: (player: Player) => void;
  playerNameSize?: TextProps['fontSize'];
}

/**
 * At 60 a team logo gets a frame of 60 / 2 = 30, placed 30 from the left and the top, unless the
 * caller overrides these.
 */
const SIZE = 60;

/** A player to go to: the headshot over the name. */
export const FeaturedPlayerIcon = <Player extends FeaturedPlayer>({
  player,
  onPlayerPress,
  playerNameSize = 'labelMedium',
  size = SIZE,
  ...image
}: FeaturedPlayerIconProps<Player>) => (
  <Touchable
    width={roomForText(81)}
    alignItems="center"
    accessibilityRole="button"
    accessibilityLabel={player.name}
    testID="featured-player-icon"
    onPress={() => onPlayerPress(player)}
  >
    <PlayerImage
      {...image}
      size={size}
      playerImageUrl={player.image}
      jersey={player.jersey}
      additionalContent={[
        { additionalImageUrl: player.teamLogo, position: ItemPosition.SouthEast, largeAdditionalImage: true },
      ]}
      playerBorderColour="borderActive"
      dataTestID="featured-player-image"
    />
    <BodyText
      color="contentDefault"
      fontSize={playerNameSize}
      lineHeight="labelSmall"
      textAlign="center"
      mt="space1"
      width={roomForText(72)}
      numberOfLines={2}
      textBreakStrategy="simple"
      android_hyphenationFrequency="none"
    >
      {player.name}
    </BodyText>
  </Touchable>
);
