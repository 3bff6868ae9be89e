import type { MarketLayout } from '../layout/layoutRecords';

/** What "show all" goes by: the row above a group of markets, or the market's own row where it stands alone. */
export const getShowAllCurrentId = (layout: MarketLayout): string =>
  'parentItemId' in layout ? layout.parentItemId : layout.id;
