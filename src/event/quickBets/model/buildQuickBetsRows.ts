import type { QuickBetsTab } from '#/services/documents/live/quickBets';
import { getQuickBetsRow } from './getQuickBetsRow';
import { getRowFeatures, type RowFeaturesContext } from './getRowFeatures';
import type { QuickBetsRow } from './rowRecords';

interface ListRequest extends Pick<RowFeaturesContext, 'competition' | 'quickBetsMLBFlag' | 'sgmMarketIds'> {
  selectedTab: QuickBetsTab;
  isShowMoreSelectionsExpanded: (key: string) => boolean;
  toggleShowMoreSelections: (key: string) => void;
}

/** A tab as one flat list. */
export function buildQuickBetsRows(request: ListRequest): QuickBetsRow[] {
  const { selectedTab, isShowMoreSelectionsExpanded, toggleShowMoreSelections } = request;
  const seenAggregateKeys = new Set<string>();
  return selectedTab.markets.flatMap((market, index) =>
    getQuickBetsRow({
      market,
      isShowMoreSelectionsExpanded: isShowMoreSelectionsExpanded(market.key),
      toggleShowMoreSelections: () => toggleShowMoreSelections(market.key),
      rowFeatures: getRowFeatures(market, { ...request, index, seenAggregateKeys }),
    }),
  );
}
