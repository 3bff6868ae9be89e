import { AnalyticsTabsModuleKey } from '#/analytics';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { EventList } from '#/markets/list/EventList';
import { useMarketBlurbs } from '#/markets/list/marketBlurbs';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import { getInitialExpandedMarketNames, useToggleHeaderIdExpansion } from '#/markets/list/useToggleHeaderIdExpansion';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { BETS_TAB_ID } from '../model/betsTab';
import { PillsOptions } from '../model/eventPageOptions';
import { getEventRecord } from '../model/eventRecordSelectors';
import { usePulseWithEventPage } from '../pulse/usePulseWithEventPage';
import { pillContents } from '../screen/pillContents';
import { drawEventRow } from './drawEventRow';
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
const noRows: ContentRow[] = [];
const isLoading = (rows: readonly ContentRow[]) =>
  rows.some(({ type }) => type === EventContentDisplayTypes.UnresolvedMarketName);

/** The tabs of a game's markets and, in front of them, the customer's bets on it. */
export function OddsContent({ eventId, isInPlay, marketBlurbs, hasTabFailed, retryTab }: OddsContentProps) {
  const selectedTab = useStateSelector((state) => getEventRecord(state, { eventId })?.selectedTab);
  const tab = useStateSelector((state) => {
    const record = getEventRecord(state, { eventId });
    return record?.displayDataPerPill[record.selectedTabName];
  });
  const rows = tab?.listData ?? noRows;
  usePulseWithEventPage(eventId, rows);
  const settings = {
    ...useToggleHeaderIdExpansion(rows, getInitialExpandedMarketNames),
    ...useToggleShowAllSelectionsAndIsMarketShowingAllSelections(),
    marketBlurbs: useMarketBlurbs(marketBlurbs),
    layoutConfig: EVENT_MARKET_DISPLAY_OPTIONS,
    drawFeatureRow: drawEventRow,
  };
  const BetsTab = pillContents[PillsOptions.MY_BETS];

  function drawTab() {
    if (selectedTab === BETS_TAB_ID) return BetsTab && <BetsTab eventId={eventId} />;
    if (!tab || isLoading(rows)) return hasTabFailed ? <PageFailed onRetry={retryTab} /> : <MarketListSkeleton />;
    return (
      <EventList
        key={selectedTab}
        rows={rows}
        settings={settings}
        footerComponent={<WrapperForResponsibleGamingMessageAndFooterMessage />}
      />
    );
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
