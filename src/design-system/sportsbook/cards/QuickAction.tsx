import type { ReactNode } from 'react';
import { Column } from '../layout/Column';

interface QuickActionProps {
  children?: ReactNode;
  showBorderRadius?: boolean;
}

/** A panel on top of a card; its side borders lie over the card's own. */
export function QuickAction({ children, showBorderRadius = true }: QuickActionProps) {
  return (
    <Column
      backgroundColor="content"
      borderColor="internal"
      borderTopWidth={1}
      borderLeftWidth={1}
      borderRightWidth={1}
      borderTopRadius={showBorderRadius ? 6 : 0}
      marginX={-1}
    >
      {children}
    </Column>
  );
}
