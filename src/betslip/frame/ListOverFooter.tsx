import { type ReactNode, useState } from 'react';
import { useKeyboardHeight } from '#/design-system/sheets/useKeyboardHeight';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Measure } from '#/design-system/sportsbook/layout/Measure';

interface ListOverFooterProps {
  /** Gets the height of what lies over its end. */
  children(footerHeight: number): ReactNode;
  /** Stays above the keyboard. */
  footer: ReactNode;
}

/** A list of bets, and below it what places them. */
export function ListOverFooter({ children, footer }: ListOverFooterProps) {
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <Column fill backgroundColor="screen">
      {children(footerHeight)}
      <Column absolute left={0} right={0} bottom={useKeyboardHeight(true)}>
        <Measure onLayout={({ height }) => setFooterHeight(height)}>{footer}</Measure>
      </Column>
    </Column>
  );
}
