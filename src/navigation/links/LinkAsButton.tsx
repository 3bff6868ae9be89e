import { BaseButton, type BaseButtonProps } from '#/design-system/sportsbook/buttons/BaseButton';
import { buttonContainer, usePressedFlag, type ButtonMargins } from '#/design-system/sportsbook/buttons/pressWrapper';
import { Link, type LinkProps } from './Link';

export interface LinkAsButtonProps
  extends BaseButtonProps, ButtonMargins, Omit<LinkProps, keyof BaseButtonProps | keyof ButtonMargins> {}

/** Opens a route of the app. */
export function LinkAsButton(props: LinkAsButtonProps) {
  const { pressed, pressEnds } = usePressedFlag(props);
  const { type: _type, paddingX: _paddingX, paddingY: _paddingY, testID: _testID, ...link } = props;
  return (
    <Link {...link} {...buttonContainer(props)} {...pressEnds}>
      <BaseButton {...props} pressed={pressed} />
    </Link>
  );
}
