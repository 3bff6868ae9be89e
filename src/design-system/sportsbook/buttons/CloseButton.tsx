/*
 * Draws a cross centred in a 44 by 44 touch area that fades when pressed. The caller's props are
 * spread last, so they can replace the size, the effect or the localised label.
 */
import { Icon } from '../icons/Icon';
import { Touchable, type TouchableProps } from '../press/Touchable';
import type { TextColor } from '../styles/styleProps';

interface CloseButtonProps extends Omit<TouchableProps, 'children'> {
  /**
   * Goes to the icon alone, as a name among the theme's text colours.
   */
  color?: TextColor;
  /** Of the cross. */
  iconSize?: number;
}

/** The cross at the corner of what it closes. */
export const CloseButton = ({ color = 'copy', iconSize = 24, ...props }: CloseButtonProps) => (
  <Touchable
    effect="opacity"
    width={44}
    height={44}
    alignChildren="center"
    contentPosition="center"
    accessibilityRole="button"
    accessibilityLabel={QVLocalisedString('modal.closeButton.label')}
    {...props}
  >
    <Icon name="cross" size={iconSize} fill={color} />
  </Touchable>
);
