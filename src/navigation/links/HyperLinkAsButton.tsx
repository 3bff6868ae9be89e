import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { BaseButton, type BaseButtonProps } from '#/design-system/sportsbook/buttons/BaseButton';
import {
  buttonContainer,
  disabledLink,
  usePressedFlag,
  type ButtonMargins,
} from '#/design-system/sportsbook/buttons/pressWrapper';
import { HyperLink, type HyperLinkProps } from './HyperLink';

export interface HyperLinkAsButtonProps
  extends
    BaseButtonProps,
    ButtonMargins,
    Pick<HyperLinkProps, 'href' | 'target' | 'accessibilityLabel' | 'onInteraction' | 'analyticsHandler'>,
    Pick<BoxStyleProps, 'alignSelf'> {
  containerFill?: boolean;
}

/** Opens a web address. */
export function HyperLinkAsButton({
  href,
  target,
  accessibilityLabel,
  onInteraction,
  analyticsHandler,
  alignSelf,
  containerFill,
  ...button
}: HyperLinkAsButtonProps) {
  const { pressed, pressEnds } = usePressedFlag();
  const container = { ...buttonContainer(button), minHeight: button.minHeight, alignSelf, fill: containerFill };
  if (button.disabled) {
    return (
      <Row {...container} {...disabledLink} accessibilityLabel={accessibilityLabel}>
        <BaseButton {...button} />
      </Row>
    );
  }
  const link = { href, title: button.title, target, accessibilityLabel, onInteraction, analyticsHandler };
  return (
    <HyperLink {...container} {...link} {...pressEnds}>
      <BaseButton {...button} pressed={pressed} />
    </HyperLink>
  );
}
