/*
 * Draws one option as a list item that is pressable as a whole. A press hands the button to
 * onSelect, if there is one, while hoverPropsOf reports pointer and focus to the parent, whose
 * hoverId then colours the option.
 */
import { Row } from '../../sportsbook/layout/Row';
import { Touchable } from '../../sportsbook/press/Touchable';
import { hoverPropsOf, type OptionProps } from './optionProps';
import { OptionRow } from './OptionRow';

/** An option of a list on a web page. */
export function TouchableOption({ accessibilityLabel, ...props }: OptionProps & { accessibilityLabel?: string }) {
  const { button, defaultDialogID, onSelect } = props;
  return (
    <Row type="li" width="100%" aria-current={defaultDialogID === button.id}>
      <Touchable
        fill
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onInteraction={() => onSelect?.(button)}
        {...hoverPropsOf(props)}
      >
        <OptionRow {...props} />
      </Touchable>
    </Row>
  );
}
