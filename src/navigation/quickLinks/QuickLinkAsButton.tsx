import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { BaseButton, type BaseButtonProps } from '#/design-system/sportsbook/buttons/BaseButton';
import {
  buttonContainer,
  disabledLink,
  usePressedFlag,
  type ButtonMargins,
} from '#/design-system/sportsbook/buttons/pressWrapper';
import { QuickLink, type QuickLinkProps } from './QuickLink';

interface QuickLinkAsButtonProps
  extends
    BaseButtonProps,
    ButtonMargins,
    Pick<QuickLinkProps, 'quickLink' | 'source' | 'accessibilityLabel' | 'onInteraction' | 'analyticsHandler'>,
    Pick<BoxStyleProps, 'alignSelf'> {
  /** `fill` of the touch area; `fill` itself is the drawn button's. */
  fillParent?: boolean;
}

/** Follows a quick link. */
export function QuickLinkAsButton({
  quickLink,
  source,
  accessibilityLabel,
  onInteraction,
  analyticsHandler,
  alignSelf,
  fillParent,
  liveScoreCounter,
  title,
  fill,
  width,
  ...button
}: QuickLinkAsButtonProps) {
  const { pressed, pressEnds } = usePressedFlag();
  const container = { ...buttonContainer(button), minHeight: button.minHeight, alignSelf, width, fill: fillParent };
  if (button.disabled) {
    return (
      <Row {...container} {...disabledLink} accessibilityLabel={accessibilityLabel}>
        <BaseButton {...button} />
      </Row>
    );
  }
  return (
    <QuickLink
      {...container}
      {...pressEnds}
      {...{ quickLink, source, accessibilityLabel, onInteraction, analyticsHandler }}
    >
      <BaseButton {...button} {...{ liveScoreCounter, title, fill, width }} pressed={pressed} />
    </QuickLink>
  );
}
