import { MiddleShadowCell, TopShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import type { BoxProps } from '#/design-system/sportsbook/layout/Box';

/** The first part of a bet's card, unless the banner of a bet that won is. */
export function BetCell({ isBelowBanner, ...props }: Omit<BoxProps, 'marginBottom'> & { isBelowBanner: boolean }) {
  const Cell = isBelowBanner ? MiddleShadowCell : TopShadowCell;
  return <Cell marginX="screenEdgeHalf" {...props} />;
}
