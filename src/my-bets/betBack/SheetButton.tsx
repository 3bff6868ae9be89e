import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';

/** The buttons at the foot of a sheet share its width. */
export const SheetButton = (props: Pick<ButtonProps, 'type' | 'text' | 'subText' | 'disabled' | 'onInteraction'>) => (
  <Button {...buttonInRow} minHeight={52} paddingX="smaller" subTextFontSize="tinycopy" {...props} />
);
