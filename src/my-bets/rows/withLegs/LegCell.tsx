import { use } from 'react';
import { MiddleShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import type { BoxProps } from '#/design-system/sportsbook/layout/Box';
import { SavedLegRemovalContext } from '../../saved/SavedLegRemoval';
import { MyBetsSavedSkeleton } from '../MyBetsSavedSkeleton';

/** The part of a bet's card that a leg takes. While one of them is being removed, placeholders stand in for all. */
export function LegCell({ betId, children, ...props }: Omit<BoxProps, 'marginBottom'> & { betId: string }) {
  const isChanging = use(SavedLegRemovalContext)?.changingBetIds.includes(betId);
  return (
    <MiddleShadowCell marginX="screenEdgeHalf" {...(!isChanging && props)}>
      {isChanging ? <MyBetsSavedSkeleton /> : children}
    </MiddleShadowCell>
  );
}
