import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';

interface PlayerLegProps {
  /** On the upper edge of the choice. */
  picture: ReactNode;
  children: ReactNode;
}

/** One side of a matchup: the player, and the choice that this player comes out on top. */
export const PlayerLeg = ({ picture, children }: PlayerLegProps) => (
  <Column fill>
    {children}
    <Column absolute top={0} alignSelf="center">
      {picture}
    </Column>
  </Column>
);
