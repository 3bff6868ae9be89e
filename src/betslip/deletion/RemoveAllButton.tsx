/*
 * Draws a pressable row with a delete icon and a text in the error colour, between two full-width
 * dividers. It holds no state and reads no store, so the caller supplies the wording and the
 * action.
 */
import { RowDivider } from '#/design-system/sportsbook';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface RemoveAllButtonProps {
  text: string;
  /**
   * Runs directly on the press; no question is asked here first, so an owner that wants a
   * confirmation has to ask for it.
   */
  onPress: () => void;
  marginBottom?: number;
}

/** Ends the list of a betslip with the way to empty it. What that means is the owner's. */
export const RemoveAllButton = ({ text, onPress, marginBottom }: RemoveAllButtonProps) => (
  <Column marginBottom={marginBottom} backgroundColor="plain">
    <RowDivider fullWidth />
    <Touchable
      direction="row"
      effect="opacity"
      accessibilityRole="button"
      minHeight={49}
      alignChildren="center"
      contentPosition="center"
      gap="siblingSpace"
      onInteraction={onPress}
    >
      <Icon name="Delete" size={17} fill="error" />
      <Text color="error">{text}</Text>
    </Touchable>
    <RowDivider fullWidth />
  </Column>
);
