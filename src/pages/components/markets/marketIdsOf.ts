import type { MarketLayoutItem } from './MarketLayoutComponent';

/** The markets whose prices stand in these items. */
export const marketIdsOf = (items: readonly object[]): string[] => [
  ...new Set(
    items.flatMap((item) =>
      ((item as Partial<MarketLayoutItem>).marketGrid ?? []).flat().flatMap((cell) => cell?.marketId ?? []),
    ),
  ),
];
