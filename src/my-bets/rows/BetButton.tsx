import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';

/** On narrower phones the text needs the whole button. */
const WIDTH_FOR_ICONS = 360;

type BetButtonProps = Pick<
  ButtonProps,
  'type' | 'text' | 'title' | 'children' | 'icon' | 'disabled' | 'onInteraction' | 'testID'
>;

/** What can be done with a bet: a button of a row at the foot of its card, which the buttons share. */
export function BetButton({ icon, ...props }: BetButtonProps) {
  const hasRoom = useDisplayDimensions().width >= WIDTH_FOR_ICONS;
  return (
    <Button
      {...buttonInRow}
      type="tertiary"
      paddingX="smaller"
      numberOfLinesText={2}
      icon={hasRoom ? icon : undefined}
      {...props}
    />
  );
}
