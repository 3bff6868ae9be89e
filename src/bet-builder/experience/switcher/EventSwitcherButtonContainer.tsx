import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { roomForText } from '#/config/theme/textScale';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';

interface EventSwitcherButtonContainerProps extends Pick<ViewProps, 'onLayout'> {
  isHighlighted: boolean;
  onInteraction(): void;
  accessibilityLabel: string;
  hasMarginLeft?: boolean;
  testID?: string;
  children: ReactNode;
}

/** What all buttons of the event switcher look like. */
export const EventSwitcherButtonContainer = ({
  isHighlighted,
  hasMarginLeft = false,
  children,
  ...button
}: EventSwitcherButtonContainerProps) => (
  <Touchable
    direction="row"
    gap="smaller"
    alignChildren="center"
    minHeight={roomForText(44)}
    paddingX="siblingSpace"
    marginRight="siblingSpace"
    marginLeft={hasMarginLeft ? 'siblingSpace' : undefined}
    borderWidth={1}
    borderRadius="default"
    borderColor="default"
    backgroundColor={isHighlighted ? 'primary' : 'content'}
    effect="opacity"
    accessibilityRole="button"
    {...button}
  >
    {children}
  </Touchable>
);
