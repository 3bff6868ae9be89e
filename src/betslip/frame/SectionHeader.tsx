/*
 * Draws a title row and, when folding is given, two ways to fold the section: a touch area in the
 * title's part of the row and an arrow button at its end. Both call the same toggle, while the
 * fold state stays with the caller and comes back as isExpanded. Without folding, the row is just
 * the title and its children.
 */
import type { ReactNode } from 'react';
import { HiddenTouchArea } from '#/design-system/accessibility/HiddenTouchArea';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

/**
 * A minimum for both the row and the arrow's touch area, so a larger title can still make the row
 * grow.
 */
const DEFAULT_ROW_HEIGHT = 44;

interface SectionHeaderProps {
  title: string;
  /** Of a section that folds. */
  folding?: {
    /**
     * Undefined counts as folded: the arrow points down and the button reads out expandLabel.
     */
    isExpanded: boolean | undefined;
    toggle(): void;
    /** What a press does, in words. */
    expandLabel: string;
    closeLabel: string;
    hint?: string;
    testID?: string;
  };
  testID?: string;
  /** Beside the title. */
  children?: ReactNode;
}

/** The title of a betslip's section. A press on it does what its arrow does. */
export const SectionHeader = ({ title, folding, testID, children }: SectionHeaderProps) => (
  <Row
    minHeight={DEFAULT_ROW_HEIGHT}
    backgroundColor="content"
    alignChildren="center"
    paddingLeft="screenEdge"
    testID={testID}
  >
    <Row fill alignChildren="center">
      <Text fontSize="subheading" fontVariation="bold" accessibilityRole="header">
        {title}
      </Text>
      {folding && <HiddenTouchArea onPress={folding.toggle} />}
      {children}
    </Row>
    {folding && (
      <Touchable
        width={44}
        minHeight={DEFAULT_ROW_HEIGHT}
        alignChildren="center"
        contentPosition="center"
        accessibilityRole="button"
        accessibilityLabel={folding.isExpanded ? folding.closeLabel : folding.expandLabel}
        accessibilityHint={folding.hint}
        testID={folding.testID}
        onInteraction={folding.toggle}
      >
        <Icon name={folding.isExpanded ? 'arrowUp' : 'arrowDown'} height={20} width={36} fill="link" />
      </Touchable>
    )}
  </Row>
);
