import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { QuickBetsDocument } from '#/services/documents/live/quickBets';
import { useStateSelector } from '#/store/useStateSelector';
import { logQuickBetsAnalytics } from './logQuickBetsAnalytics';
import { listMarketIdsWithoutPrices } from './model/quickBetsSelectors';
import { filterTabsByMarketWithPrices, getFilteredTabs } from './model/tabFilters';

const noTabs: NonNullable<QuickBetsDocument['tabs']> = [];

/**
 * The tab and the filter that the customer has chosen. Both are followed by name, as every answer may bring other ones;
 * where the chosen one has gone, the first takes its place.
 */
export function useQuickBetsView(eventId: number, { tabs = noTabs, comp }: QuickBetsDocument) {
  const { analytics } = useDependencies();
  const [chosenTitle, setChosenTitle] = useState<string>();
  const [chosenFilterKey, setChosenFilterKey] = useState<string>();

  const tabIndex = Math.max(
    tabs.findIndex(({ title }) => title === chosenTitle),
    0,
  );
  const { title, filters = [] } = tabs[tabIndex] ?? {};
  const filterIndex = Math.max(
    filters.findIndex(({ key }) => key === chosenFilterKey),
    0,
  );
  // Prices move all the time: only those of the tab on screen are looked at.
  const tabOnScreen = tabs.slice(tabIndex, tabIndex + 1);
  const filteredTabs = getFilteredTabs(tabOnScreen, filterIndex);
  const withoutPrices = useStateSelector((state) => listMarketIdsWithoutPrices(state, tabOnScreen), shallowEqual);
  const [selectedTab] = filterTabsByMarketWithPrices(filteredTabs, withoutPrices);
  const view = { eventId, competition: comp, pillText: title };

  return {
    tabs,
    tabIndex,
    filters,
    filterIndex,
    view,
    selectedTab,
    /** Those still without a price, too: they show once it has come. */
    marketIds: filteredTabs[0]?.markets.map(({ marketId }) => marketId) ?? [],
    selectTab(index: number) {
      const pillText = tabs[index]?.title;
      setChosenTitle(pillText);
      setChosenFilterKey(undefined);
      logQuickBetsAnalytics(analytics, EventNames.QUICK_BETS_PILL_SELECTED, { ...view, pillText }, { tabIndex: index });
    },
    onSelectedFilter(filterKey: string) {
      setChosenFilterKey(filterKey);
      const filter = filters.find(({ key }) => key === filterKey);
      if (!filter) return;
      logQuickBetsAnalytics(analytics, EventNames.QUICK_BETS_FILTER_APPLIED, view, {
        tabIndex,
        filter: { name: 'minute_filter', value: filter.label },
      });
    },
  };
}
