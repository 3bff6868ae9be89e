import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

/** The part of a screen's navigator that closes the screen. */
export interface ScreenCloser {
  pop(): void;
}

export interface HeaderDoneButtonProps {
  navigation: ScreenCloser;
  textOverride?: string;
  accessibilityLabel?: string;
  onInteraction?: () => void;
  textColor?: TextColor;
  isBold?: boolean;
}

export const createHeaderDoneButtonOnInteraction = (navigation: ScreenCloser) => () => navigation.pop();

/** The right-hand button in the header of a modal screen. */
export function HeaderDoneButton({
  navigation,
  textOverride = QVLocalisedString('modal.doneButton.title'),
  accessibilityLabel = QVLocalisedString('modal.closeButton.label'),
  onInteraction = createHeaderDoneButtonOnInteraction(navigation),
  textColor = 'copyDarkBackground',
  isBold = true,
}: HeaderDoneButtonProps) {
  return (
    <Touchable
      effect="opacity"
      backgroundColor="transparent"
      minHeight={44}
      minWidth={44}
      alignChildren="center"
      contentPosition="center"
      marginRight="screenEdge"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onInteraction={onInteraction}
    >
      <Text fontSize="subheading" fontVariation={isBold ? 'bold' : 'default'} color={textColor}>
        {textOverride}
      </Text>
    </Touchable>
  );
}
