import { Icon } from '../../sportsbook/icons/Icon';
import { Touchable, type TouchableProps } from '../../sportsbook/press/Touchable';

/** The arrow at the leading edge of a modal's header. */
export function ModalBackButton(props: TouchableProps) {
  return (
    <Touchable
      effect="opacity"
      minWidth={44}
      minHeight={44}
      contentPosition="center"
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('modal.backButton.title')}
      {...props}
    >
      <Icon name="arrowLeft" height={18} fill="link" />
    </Touchable>
  );
}
