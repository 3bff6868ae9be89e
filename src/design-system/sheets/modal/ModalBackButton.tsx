import { Icon } from '../../sportsbook/icons/Icon';
import { Touchable, type TouchableProps } from '../../sportsbook/press/Touchable';
import { Text } from '../../sportsbook/text/Text';

/** The way back at the leading edge of a modal's header. */
export function ModalBackButton(props: TouchableProps) {
  return (
    <Touchable
      effect="opacity"
      direction="row"
      minWidth={44}
      minHeight={44}
      alignChildren="center"
      gap="smaller"
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('accessibility.navigateBack')}
      {...props}
    >
      <Icon name="arrowLeft" height={18} fill="link" />
      <Text color="link">{QVLocalisedString('modal.backButton.title')}</Text>
    </Touchable>
  );
}
