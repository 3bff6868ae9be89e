import type { ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { MARKET_HEADER_SIZE } from '../model/rowSizes';

interface ExpandableHeaderBaseProps {
  label: string;
  isExpanded: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A header that opens and closes what stands below it, wherever it is pressed. */
export const ExpandableHeaderBase = ({ label, isExpanded, onPress, children }: ExpandableHeaderBaseProps) => (
  <Touchable
    direction="row"
    alignChildren="center"
    minHeight={MARKET_HEADER_SIZE}
    paddingRight="screenEdge"
    backgroundColor="content"
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityState={{ expanded: isExpanded }}
    testID="ExpandableHeaderTouchable"
    onInteraction={onPress}
  >
    <Column fill>{children}</Column>
    <Icon name={isExpanded ? 'contractArrow' : 'expandArrow'} size={16} fill="link" testID="ExpandableHeaderIcon" />
  </Touchable>
);
