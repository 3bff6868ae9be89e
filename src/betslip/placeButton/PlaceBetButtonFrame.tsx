import type { ReactNode } from 'react';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Column } from '#/design-system/sportsbook/layout/Column';

/** At the foot of a betslip: the button ends above the system's own bar. */
export function PlaceBetButtonFrame({ children }: { children: ReactNode }) {
  const { bottom } = useSafeInsets();
  return (
    <Column borderTopWidth={1} borderColor="default" backgroundColor="content" paddingBottom={bottom}>
      {children}
    </Column>
  );
}
