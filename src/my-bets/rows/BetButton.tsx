import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';

/** What can be done with a bet: a button of a row at the foot of its card, which the buttons share. */
export const BetButton = (props: Pick<ButtonProps, 'text' | 'icon' | 'disabled' | 'onInteraction' | 'testID'>) => (
  <Button
    type="tertiary"
    minHeight={44}
    fill
    containerFill
    marginLeft={0}
    marginRight={0}
    marginTop={0}
    marginBottom={0}
    paddingX="smaller"
    {...props}
  />
);
