import type { ReactNode } from 'react';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Column } from '#/design-system/sportsbook/layout/Column';

/**
 * At the foot of a betslip: the button ends above the system's own bar. Android counts its keyboard from the upper edge of
 * that bar: a betslip that stands on the keyboard has this padding behind it.
 */
export function PlaceBetButtonFrame({ children }: { children: ReactNode }) {
  const { bottom } = useSafeInsets();
  return (
    <Column borderTopWidth={1} borderColor="default" backgroundColor="content" paddingBottom={bottom}>
      {children}
    </Column>
  );
}
