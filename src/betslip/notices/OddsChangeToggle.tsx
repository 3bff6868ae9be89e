/*
 * Renders a labelled switch whose value belongs to the owner: it passes on the wanted value and
 * shows the new state once `checked` comes back changed.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { HiddenTouchArea } from '#/design-system/accessibility/HiddenTouchArea';
import { Switch } from '#/design-system/sportsbook/inputs/Switch';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface OddsChangeToggleProps {
  checked: boolean;
  /** Gets the wanted value. The owner decides. */
  onToggle(isChecked: boolean): void;
  title?: string;
}

/** Whether bets are placed at other odds than the customer has seen. */
export function OddsChangeToggle({
  checked,
  onToggle,
  title = LocalisedString('betslip.betSlipContainer.oddsChange.toggleLabel'),
}: OddsChangeToggleProps) {
  // The touch area has to negate `checked` itself, while the switch hands over its new value. The
  // visible text is hidden from screen readers, since the switch already has it as its label.
  return (
    <Row
      height={44}
      alignChildren="center"
      gap="siblingSpace"
      paddingX="screenEdge"
      borderTopWidth={1}
      borderColor="internal"
      backgroundColor="content"
    >
      <HiddenTouchArea onPress={() => onToggle(!checked)} />
      <Switch checked={checked} onValueChange={onToggle} accessibilityLabel={title} />
      <Row shrink interactionEnabled={false} accessibilityHideChildren>
        <Text>{title}</Text>
      </Row>
    </Row>
  );
}
