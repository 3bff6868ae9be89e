import type { ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { MARKET_HEADER_SIZE } from '../model/rowSizes';

interface ExpandableHeaderBaseProps {
  label: string;
  isExpanded: boolean;
  /** Gets the state to move to. */
  onPress: (isExpanded: boolean) => void;
  hideArrow?: boolean;
  showBottomBorder?: boolean;
  children: ReactNode;
}

/** A header that opens and closes what stands below it, wherever it is pressed. */
export const ExpandableHeaderBase = ({
  label,
  isExpanded,
  onPress,
  hideArrow = false,
  showBottomBorder = false,
  children,
}: ExpandableHeaderBaseProps) => (
  <Touchable
    direction="row"
    alignChildren="center"
    minHeight={MARKET_HEADER_SIZE}
    paddingRight="screenEdge"
    backgroundColor="content"
    borderBottomWidth={showBottomBorder ? 1 : 0}
    borderBottomColor="liveSubtle"
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityState={{ expanded: isExpanded }}
    testID="ExpandableHeaderTouchable"
    onInteraction={() => onPress(!isExpanded)}
  >
    <Column fill>{children}</Column>
    {!hideArrow && (
      <Icon name={isExpanded ? 'contractArrow' : 'expandArrow'} size={16} fill="link" testID="ExpandableHeaderIcon" />
    )}
  </Touchable>
);
