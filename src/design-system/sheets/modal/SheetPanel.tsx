import type { ReactNode } from 'react';
import { Column } from '../../sportsbook/layout/Column';
import { useSafeInsets } from '../useSafeInsets';

interface SheetPanelProps {
  /** Keeps screen readers from what lies behind the sheet. */
  accessibilityViewIsModal?: boolean;
  children: ReactNode;
}

/** The ground that the content of a `BottomSheetModal` stands on, down to the edge of the phone. */
export function SheetPanel(props: SheetPanelProps) {
  const { bottom } = useSafeInsets();
  return (
    <Column
      shrink
      backgroundColor="modal"
      borderTopRadius="bottomSheet"
      paddingBottom={bottom}
      overflow="hidden"
      {...props}
    />
  );
}
