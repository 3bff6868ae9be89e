/*
 * Draws the inside of one option for both QuickLinkOption and TouchableOption. It holds no state
 * and handles no press: the ids passed in decide how it looks.
 */
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '../../sportsbook/icons/Icon';
import { Row } from '../../sportsbook/layout/Row';
import { Text } from '../../sportsbook/text/Text';
import type { OptionProps } from './optionProps';

/** Its text and, on the current choice, a tick. */
export function OptionRow({ button: { id, text }, hoverId, defaultDialogID }: OptionProps) {
  const { siblingSpace } = useStyleTheme().spacing;
  // The same test as in hoverPropsOf, which then paints the background primary: a tick that stayed
  // primary would vanish on it.
  const isHovered = hoverId === id;
  return (
    <Row fill alignChildren="center" contentDistribution="space-between" minHeight={44} paddingX="base">
      <Text shrink color={isHovered ? 'copyDarkBackground' : 'heading'}>
        {text}
      </Text>
      {defaultDialogID === id && (
        <Row maxHeight={2 * siblingSpace}>
          <Icon name="tick" size={siblingSpace} fill={isHovered ? 'copyDarkBackground' : 'primary'} />
        </Row>
      )}
    </Row>
  );
}
