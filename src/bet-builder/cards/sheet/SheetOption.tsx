/*
 * Draws one choice of a sheet as a row over the full width, announced as a radio button and
 * coloured as a link when selected. A press is reported also when it is selected; what follows is
 * up to the owner.
 */
import { roomForText } from '#/config/theme/textScale';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface SheetOptionProps {
  label: string;
  isSelected: boolean;
  onSelect(): void;
}

/** A line of a sheet to choose from. */
export const SheetOption = ({ label, isSelected, onSelect }: SheetOptionProps) => (
  <Touchable
    width="100%"
    minHeight={roomForText(44)}
    contentPosition="center"
    paddingX="screenEdge"
    paddingY="base"
    borderBottomWidth={1}
    borderBottomColor="internal"
    onInteraction={onSelect}
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected }}
    accessibilityLabel={label}
  >
    <Text color={isSelected ? 'link' : 'copy'}>{label}</Text>
  </Touchable>
);
