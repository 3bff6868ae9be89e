/*
 * Shows a button that asks for the betslip to be emptied, with a gap below it. Without
 * removeAllLegsProps the footer is null, so the gap goes along with the button. A press goes
 * straight to the caller's onPress; nothing is confirmed or removed here.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { BodyText, Box, Touchable } from '#/design-system/talvora';

const BUTTON_HEIGHT = 49;

interface RemoveAllLegsProps {
  onPress: () => void;
}

function RemoveAllLegs({ onPress }: RemoveAllLegsProps) {
  // One text serves as both the visible caption and the accessibility label, so the two can't
  // drift apart.
  const text = LocalisedString('betslip.betslip.removeAllSelections');
  return (
    <Touchable
      flexDirection="row"
      height={BUTTON_HEIGHT}
      alignItems="center"
      justifyContent="center"
      gap="space2"
      bg="backgroundSurface"
      borderTopWidth="borderWidthDefault"
      borderBottomWidth="borderWidthDefault"
      borderColor="borderSubtle"
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={onPress}
    >
      <TalvoraIcon iconName="GeneralDelete" size="sm" color="linkDestructiveBase" />
      <BodyText color="linkDestructiveBase">{text}</BodyText>
    </Touchable>
  );
}

/** Ends the list with the way to empty it. What that means is the owner's. */
export const ListFooter = ({ removeAllLegsProps }: { removeAllLegsProps?: RemoveAllLegsProps }) =>
  removeAllLegsProps ? (
    <Box pb="space2">
      <RemoveAllLegs {...removeAllLegsProps} />
    </Box>
  ) : null;
