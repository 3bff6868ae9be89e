import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';

/** The buttons at the foot of a sheet share its width. */
export const SheetButton = (props: Pick<ButtonProps, 'type' | 'text' | 'subText' | 'disabled' | 'onInteraction'>) => (
  <Button
    minHeight={52}
    fill
    containerFill
    marginLeft={0}
    marginRight={0}
    marginTop={0}
    marginBottom={0}
    paddingX="smaller"
    subTextFontSize="tinycopy"
    {...props}
  />
);
