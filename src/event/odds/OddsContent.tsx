import { AnalyticsTabsModuleKey } from '#/analytics';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { EventList } from '#/markets/list/EventList';
import { useMarketBlurbs } from '#/markets/list/marketBlurbs';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { useExpandedListItems } from '#/markets/list/useExpandedListItems';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { BETS_TAB_ID } from '../model/betsTab';
import { PillsOptions } from '../model/eventPageOptions';
import { getEventRecord } from '../model/eventRecordSelectors';
import { pillContents } from '../screen/pillContents';
import { EVENT_MARKET_DISPLAY_OPTIONS } from './eventMarketDisplayOptions';
import { Lifecycle } from './Lifecycle';

interface OddsContentProps {
  eventId: number;
  isInPlay: boolean;
  /** Of the latest document. */
  marketBlurbs: MarketBlurbs | undefined;
  hasTabFailed: boolean;
  retryTab(): void;
}

const noMarkets: string[] = [];
const isLoading = (rows: readonly ContentRow[]) =>
  rows.some(({ type }) => type === EventContentDisplayTypes.UnresolvedMarketName);

/** The tabs of a game's markets and, in front of them, the customer's bets on it. */
export function OddsContent({ eventId, isInPlay, marketBlurbs, hasTabFailed, retryTab }: OddsContentProps) {
  const selectedTab = useStateSelector((state) => getEventRecord(state, { eventId })?.selectedTab);
  const tab = useStateSelector((state) => {
    const record = getEventRecord(state, { eventId });
    return record?.displayDataPerPill[record.selectedTabName];
  });
  const settings = {
    ...useExpandedListItems(undefined),
    ...useToggleShowAllSelectionsAndIsMarketShowingAllSelections(),
    marketBlurbs: useMarketBlurbs(marketBlurbs),
    layoutConfig: EVENT_MARKET_DISPLAY_OPTIONS,
  };
  const BetsTab = pillContents[PillsOptions.MY_BETS];

  function drawTab() {
    if (selectedTab === BETS_TAB_ID) return BetsTab && <BetsTab eventId={eventId} />;
    if (tab && !isLoading(tab.listData)) return <EventList key={selectedTab} rows={tab.listData} settings={settings} />;
    return hasTabFailed ? <PageFailed onRetry={retryTab} /> : <MarketListSkeleton />;
  }
  return (
    <>
      <NativeTabBar
        contentKey="cache.eventRecords"
        contentId={eventId}
        analyticsModuleKey={AnalyticsTabsModuleKey.EVENT_TAB}
      />
      {drawTab()}
      <Lifecycle eventId={eventId} isInPlay={isInPlay} allMarketIds={tab?.allMarketIds ?? noMarkets} />
    </>
  );
}
