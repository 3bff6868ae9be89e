/*
 * Draws one row in a list of players: picture, name and tick, which together act as a radio
 * button. The size of the picture depends on the room on the screen, which is read through a hook
 * during rendering. The row must therefore be used as a component and not called as a plain
 * function.
 */
import { roomForText } from '#/config/theme/textScale';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useHasRoomForPictures } from '../frame/useHasRoomForPictures';
import { PlayerHeadshot, type PlayerPictures } from './PlayerHeadshot';

interface PlayerOptionProps {
  name: string;
  /**
   * Only the player's own picture is passed on to the headshot, not the team's logo.
   */
  pictures: PlayerPictures;
  /**
   * Besides the colours this sets the tick, which turns transparent instead of vanishing, so that
   * the name keeps the same width.
   */
  isSelected: boolean;
  onSelect(): void;
}

/** On a narrower screen the two columns of players need the room for their names. */
const ROOM_FOR_LARGE_PICTURES = 360;

/** A player to choose from. */
export const PlayerOption = ({ name, pictures, isSelected, onSelect }: PlayerOptionProps) => (
  <Touchable
    direction="row"
    width="100%"
    minHeight={roomForText(60)}
    alignChildren="center"
    gap="smaller"
    paddingY="smaller"
    borderBottomWidth={1}
    borderBottomColor="internal"
    onInteraction={onSelect}
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected }}
    accessibilityLabel={name}
  >
    <PlayerHeadshot
      playerImage={pictures.playerImage}
      size={useHasRoomForPictures(ROOM_FOR_LARGE_PICTURES) ? 'default' : 'compact'}
      isActive={isSelected}
    />
    <Text fill color={isSelected ? 'link' : 'copy'} fontVariation={isSelected ? '700' : '400'} numberOfLines={3}>
      {name}
    </Text>
    <Icon name="tick" width={16} height={16} fill={isSelected ? 'link' : 'transparent'} />
  </Touchable>
);
