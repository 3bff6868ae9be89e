import type { ReactNode } from 'react';
import { useKeyboardHeight } from '#/design-system/sheets/useKeyboardHeight';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Column } from '#/design-system/sportsbook/layout/Column';

/** At the foot of a betslip: the button ends above the system's own bar, or above the keyboard that covers it. */
export function PlaceBetButtonFrame({ children }: { children: ReactNode }) {
  const { bottom } = useSafeInsets();
  const isOnKeyboard = useKeyboardHeight(true) > 0;
  return (
    <Column
      borderTopWidth={1}
      borderColor="default"
      backgroundColor="content"
      paddingBottom={isOnKeyboard ? 0 : bottom}
    >
      {children}
    </Column>
  );
}
