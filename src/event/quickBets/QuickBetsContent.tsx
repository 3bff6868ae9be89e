/*
 * Shows the quick bets of one game, from the request to the list. QuickBetsContent asks for the
 * document and chooses between the tabs, a failure and a skeleton. Once there is a document,
 * useQuickBetsView works out the chosen tab, its filter and the wanted markets, and these feed the
 * pills, the filter bar, the banner and QuickBetsList. The list's key joins the tab's title and
 * the filter's index, so a change of either starts a new list.
 */
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { GameScoreboard } from '#/live/scores/GameScoreboard';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import type { QuickBetsDocument } from '#/services/documents/live/quickBets';
import { MinuteFilterBar } from './controls/MinuteFilterBar';
import { NewFloatingBanner } from './controls/NewFloatingBanner';
import { Pills } from './controls/Pills';
import { useNewBanner } from './controls/useNewBanner';
import { QuickBetsList } from './QuickBetsList';
import { useGetQuickBets } from './useGetQuickBets';
import { useQuickBetsView } from './useQuickBetsView';

interface QuickBetsContentProps {
  eventId: number;
  /** Not where the page has one. */
  showScoreboard?: boolean;
  /** The page around it scrolls. */
  isWithinPage?: boolean;
}

/**
 * Stands in when no tab is selected, as with a document without tabs. The list then has no rows
 * and shows its empty state.
 */
const noTab = { title: '', markets: [] };
/** Within a page it is as high as its rows, but leaves room to say that there are none. */
const withinPage = { minHeight: 320 };

interface QuickBetsTabsProps extends Required<Pick<QuickBetsContentProps, 'eventId' | 'isWithinPage'>> {
  document: QuickBetsDocument;
}

/**
 * A component of its own because its hooks need a document: they first run when one has arrived,
 * and QuickBetsContent can't call them conditionally.
 */
function QuickBetsTabs({ eventId, document, isWithinPage }: QuickBetsTabsProps) {
  const { tabs, tabIndex, selectTab, filters, filterIndex, onSelectedFilter, selectedTab, marketIds, view } =
    useQuickBetsView(eventId, document);
  // Showings are counted for a competition and tab together, under a key such as MLB_Batter Up, so
  // the banner of one tab doesn't use up that of another.
  const banner = useNewBanner({ competition: document.comp, tabTitle: view.pillText });
  return (
    <>
      <Pills items={tabs} selectedTabId={tabIndex} onSelect={selectTab} />
      {filters.length > 0 && (
        <MinuteFilterBar filters={filters} selectedIndex={filterIndex} onSelectedFilter={onSelectedFilter} />
      )}
      {banner.showNewBanner && banner.bannerTitle && banner.bannerSubtitle && (
        <NewFloatingBanner
          title={banner.bannerTitle}
          description={banner.bannerSubtitle}
          onPress={banner.dismissBanner}
        />
      )}
      <QuickBetsList
        listKey={`${view.pillText} ${filterIndex}`}
        selectedTab={selectedTab ?? noTab}
        marketIds={marketIds}
        view={view}
        isWithinPage={isWithinPage}
      />
    </>
  );
}

/** What can be bet on in a game at a moment's notice: above all what happens next. */
export function QuickBetsContent({ eventId, showScoreboard = false, isWithinPage = false }: QuickBetsContentProps) {
  const { data, hasFailed, retry } = useGetQuickBets(eventId);
  function drawContent() {
    // Data is looked at before the failure, so as long as the hook still gives a document, a
    // failed request doesn't replace the bets with an error page.
    if (data) return <QuickBetsTabs eventId={eventId} document={data} isWithinPage={isWithinPage} />;
    return hasFailed ? <PageFailed onRetry={() => void retry()} /> : <MarketListSkeleton />;
  }
  return (
    <Column {...(isWithinPage ? withinPage : { fill: true })} backgroundColor="screen">
      {showScoreboard && <GameScoreboard eventId={eventId} />}
      {drawContent()}
    </Column>
  );
}
