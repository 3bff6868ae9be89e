import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { buttonRenderer } from './buttonRenderer';
import type { DialogConfig } from '../model/alertSlice';

/** Tells a customer who has waited long enough for the outcome of a bet, a cash out or the like that the app goes on finding out. */
export const UnansweredModal = ({ id, title, message, buttons }: DialogConfig) => (
  <Column fill alignChildren="center" contentPosition="center">
    <Column width="80%" padding="base" gap="siblingSpace" backgroundColor="plain" borderRadius={5}>
      <Text accessibilityRole="header" fontSize="title" fontVariation="bold" textAlign="center">
        {title}
      </Text>
      <Text textAlign="center">{message}</Text>
      {buttonRenderer(id, buttons, true)}
    </Column>
  </Column>
);
