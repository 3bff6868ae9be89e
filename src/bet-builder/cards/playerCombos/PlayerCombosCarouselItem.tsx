/*
 * Draws one tile with a player's picture, short name and median line, which works as a checkbox.
 * It holds no state: isSelected sets the colours and the checked state, and a tap only calls
 * onToggle.
 */
import { roomForText } from '#/config/theme/textScale';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PlayerHeadshot, type PlayerPictures } from '../players/PlayerHeadshot';

/**
 * A tile grows with its content between these two widths. Beyond the upper one the name, limited
 * to a single line, is cut off.
 */
const MIN_CARD_WIDTH = 88;
const MAX_CARD_WIDTH = 120;
/**
 * Goes through roomForText and then serves as a minimum, so a tile may still become taller than
 * this.
 */
const PLAYER_CARD_HEIGHT = 98;

interface PlayerCombosCarouselItemProps {
  name: string;
  shortName?: string;
  pictures: PlayerPictures;
  /**
   * Both shown on the tile and read out in its label.
   */
  medianLine: number;
  isSelected: boolean;
  onToggle(): void;
  /** From 1. */
  position: number;
  /**
   * Read out together with the position, since a screen reader user can't see how long the strip
   * is.
   */
  total: number;
}

/** A player who can be added to a combo, with the line that is as likely to be passed as missed. */
export function PlayerCombosCarouselItem(props: PlayerCombosCarouselItemProps) {
  // Without a short name the full one is shown. The accessibility label uses the full name in
  // either case.
  const { name, shortName = name, pictures, medianLine, isSelected, onToggle, position, total } = props;
  return (
    <Touchable
      minWidth={MIN_CARD_WIDTH}
      maxWidth={MAX_CARD_WIDTH}
      minHeight={roomForText(PLAYER_CARD_HEIGHT)}
      paddingX="siblingSpace"
      gap="smaller"
      alignChildren="center"
      contentPosition="center"
      borderWidth={1}
      borderRadius={8}
      borderColor={isSelected ? 'primary' : 'default'}
      backgroundColor={isSelected ? 'accent' : 'content'}
      onInteraction={onToggle}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={QVLocalisedString('obp.accessibility.playerCarouselItem.label', {
        playerDescription: name,
        lineValue: medianLine,
        currentPlayerPosition: position,
        totalPlayers: total,
      })}
    >
      <PlayerHeadshot {...pictures} size="tile" />
      <Text numberOfLines={1}>{shortName}</Text>
      <Text fontSize="smallcopy" color="subCopy" textTransform="uppercase">
        {QVLocalisedString('obp.cards.playerCombos.line.label', { lineValue: medianLine })}
      </Text>
    </Touchable>
  );
}
