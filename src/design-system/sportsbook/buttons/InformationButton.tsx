/*
 * Draws an information icon of 17 in a 44 by 44 touch area; the caller supplies the label, since
 * no text is shown.
 */
import { Icon } from '../icons/Icon';
import { Touchable } from '../press/Touchable';

interface InformationButtonProps {
  accessibilityLabel: string;
  testID?: string;
  onInteraction(): void;
}

/** Beside what it explains. */
export const InformationButton = (props: InformationButtonProps) => (
  <Touchable
    width={44}
    height={44}
    alignChildren="center"
    contentPosition="center"
    accessibilityRole="button"
    {...props}
  >
    <Icon name="information" size={17} fill="link" />
  </Touchable>
);
