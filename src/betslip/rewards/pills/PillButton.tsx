/*
 * Builds a pill in which the content and the action word share one Touchable, so a press on either
 * runs the same handler. The label and the handler go to the Touchable, and the remaining pill
 * props pass through to CTAPill. The children fill the row and wrap when they run out of width,
 * which keeps the action word at the end.
 */
import type { ReactNode } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { CTAPill, type PillProps } from './CTAPill';

export interface PillButtonProps extends PillProps {
  /**
   * Labels the Touchable as a whole, so it has to carry what the children and the action word
   * show.
   */
  accessibilityLabel: string;
  onTapTouchable: () => void;
}

/** A pill that is one button, with the word for what a press does at its end. */
export const PillButton = ({
  action,
  accessibilityLabel,
  onTapTouchable,
  children,
  ...pill
}: PillButtonProps & { action: string; children: ReactNode }) => (
  <CTAPill {...pill}>
    <Touchable
      fill
      direction="row"
      minHeight={39}
      alignChildren="center"
      gap="siblingSpace"
      hitSlop={{ top: 3, bottom: 3 }}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onInteraction={onTapTouchable}
    >
      <Row fill alignChildren="center" gap="smaller" flexWrap="wrap" paddingY="smaller">
        {children}
      </Row>
      <Text fontSize="smallcopy" color="link" paddingRight="smaller" testID="multiple-rewards-drawer-button-text">
        {action}
      </Text>
    </Touchable>
  </CTAPill>
);
