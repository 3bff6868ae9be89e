/*
 * Draws one choice of a sheet as a pressable line that acts as a radio button. It keeps no state:
 * the owner says which one is selected and learns of a press through onSelect.
 */
import { roomForText } from '#/config/theme/textScale';
import { Icon } from '../../sportsbook/icons/Icon';
import { Touchable } from '../../sportsbook/press/Touchable';
import { Text } from '../../sportsbook/text/Text';

interface SheetOptionProps {
  label: string;
  /** What is read out, where the label alone doesn't tell enough. */
  accessibilityLabel?: string;
  /**
   * Sets colour, weight, tick and the checked state together, so that what is seen and what is
   * read out agree.
   */
  isSelected: boolean;
  /**
   * Called on a press of the selected line, too.
   */
  onSelect(): void;
}

/** A line of a sheet to choose from. */
export const SheetOption = ({ label, accessibilityLabel = label, isSelected, onSelect }: SheetOptionProps) => (
  <Touchable
    direction="row"
    width="100%"
    minHeight={roomForText(50)}
    alignChildren="center"
    gap="siblingSpace"
    paddingX="screenEdge"
    paddingY="base"
    borderBottomWidth={1}
    borderBottomColor="internal"
    effect="opacity"
    onInteraction={onSelect}
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected }}
    accessibilityLabel={accessibilityLabel}
  >
    <Text fill color={isSelected ? 'link' : 'copy'} fontVariation={isSelected ? 'bold' : 'default'}>
      {label}
    </Text>
    {isSelected && <Icon name="tick" size={10} fill="link" />}
  </Touchable>
);
