import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';

/** What can be done with a bet: a button of a row at the foot of its card, which the buttons share. */
export const BetButton = (
  props: Pick<ButtonProps, 'type' | 'text' | 'title' | 'children' | 'icon' | 'disabled' | 'onInteraction' | 'testID'>,
) => <Button {...buttonInRow} type="tertiary" paddingX="smaller" numberOfLinesText={2} {...props} />;
