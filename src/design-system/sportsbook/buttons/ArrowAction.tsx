import type { ReactNode } from 'react';
import type { AccessibilityState } from 'react-native';
import { Icon } from '../icons/Icon';
import { Row } from '../layout/Row';
import { Touchable } from '../press/Touchable';

interface ArrowActionProps {
  children?: ReactNode;
  expanded: boolean;
  /** Gets the new state. */
  toggleSection: (isExpanded: boolean) => void;
  accessibilityLabel?: string;
  accessibilityState?: AccessibilityState;
}

/** A row over the full width that opens and closes the section below it. */
export function ArrowAction({
  children,
  expanded,
  toggleSection,
  accessibilityLabel,
  accessibilityState = { expanded },
}: ArrowActionProps) {
  return (
    <Touchable
      direction="row"
      alignChildren="center"
      minHeight={44}
      backgroundColor="content"
      paddingX="screenEdge"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={accessibilityState}
      testID="ArrowAction"
      onInteraction={() => toggleSection(!expanded)}
    >
      {children}
      <Row width={9} height={5} marginLeft="auto">
        <Icon
          name={expanded ? 'contractArrow' : 'expandArrow'}
          width={9}
          height={5}
          fill="link"
          testID="ArrowActionIcon"
        />
      </Row>
    </Touchable>
  );
}
