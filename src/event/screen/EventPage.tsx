/*
 * Shows one event's scoreboard, tab bar and the markets of the selected tab, all driven by the
 * event's record. useEventContent supplies that record, and the page goes from skeleton or failure
 * to the finished state or the full list, depending on what it holds. While the full page is
 * mounted, two lifecycle handlers register the markets, and for a live game the event itself, as
 * being of interest.
 */
import { AnalyticsTabsModuleKey } from '#/analytics';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import {
  InterestedLiveEventIdsLifecycleHandler,
  InterestedMarketsLifecycleHandler,
} from '#/content-components/interest/InterestedIds';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { EventList } from '#/markets/list/EventList';
import { useMarketBlurbs } from '#/markets/list/marketBlurbs';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { useExpandedListItems } from '#/markets/list/useExpandedListItems';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import {
  CompetitorNavigationEnabled,
  DisplayEventDate,
  DisplayLiveStats,
  DisplayMarketHeaderTitle,
} from '#/markets/model/layout/displayOptions';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { RouteNames } from '#/config/routes/routeNames';
import { useStateSelector } from '#/store/useStateSelector';
import { EventScoreboard } from './EventScoreboard';
import { useEventContent } from './useEventContent';
import { useEventMarketUpdates } from './useEventMarketUpdates';

interface EventPageProps {
  eventId: number;
  eventTypeId: number;
}

/**
 * One shared array, so a tab without rows passes the same reference on each render instead of a
 * new empty list.
 */
const noRows: ContentRow[] = [];
/** The page itself says which game it is about. */
const eventLayoutConfig = {
  ...defaultMarketLayoutDisplayConfig,
  displayLiveStats: DisplayLiveStats.WithStats,
  displayWithDate: DisplayEventDate.NoDate,
  enableCompetitorNavigation: CompetitorNavigationEnabled.Disabled,
  displayMarketHeaderTitle: DisplayMarketHeaderTitle.Hide,
};

/** Once its last market has closed, a game is over for who bets. */
function useIsEventFinished(allMarketIds: readonly string[] | undefined) {
  // Undefined means that the record hasn't come yet, and an empty list that no market is left.
  // Without this distinction a page that is still loading would show as finished.
  const isLoaded = allMarketIds !== undefined;
  return isLoaded && allMarketIds.length === 0;
}

const EventFinishedState = ({ eventId }: { eventId: number }) => (
  <>
    <EventScoreboard eventId={eventId} isEventFinished />
    <ScreenEmptyState
      statusCode="404"
      titleCopy="emptyState.eventFinishedState.eventFinishedTitle"
      subtitleCopy="emptyState.eventFinishedState.eventFinishedSubTitle"
      buttonCopy="emptyState.eventFinishedState.eventFinishedBackButton"
      buttonRouteName={RouteNames.HOME}
    />
  </>
);

/** A game's score, its tabs and their markets. */
export function EventPage({ eventId, eventTypeId }: EventPageProps) {
  const { record, marketBlurbs, isErrored, retry } = useEventContent({ eventId, eventTypeId });
  useEventMarketUpdates(eventId);
  const isAskedForBySelections = useFeatureFlag(Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS);
  // An event that is not in the store yet counts as not live.
  const isLive = useStateSelector(({ cache }) => cache.cmsContent.events[eventId]?.inPlay ?? false);
  // Hooks are called inside this object, so it has to be built above the early returns, even
  // though just the full page uses it.
  const settings = {
    ...useExpandedListItems(undefined),
    ...useToggleShowAllSelectionsAndIsMarketShowingAllSelections(),
    marketBlurbs: useMarketBlurbs(marketBlurbs),
    layoutConfig: eventLayoutConfig,
  };
  const isFinished = useIsEventFinished(record?.allMarketIds);
  // An error matters as long as there is no record; once there is one, a failed request doesn't
  // take the page away.
  if (!record) return isErrored ? <PageFailed onRetry={() => void retry()} /> : <MarketListSkeleton />;
  if (isFinished) return <EventFinishedState eventId={eventId} />;
  // The record may have no entry under the selected name; the list then gets noRows.
  const tab = record.displayDataPerPill[record.selectedTabName];
  // The key makes React mount a new list when the tab changes, so state inside the list doesn't
  // carry over from one tab to the next. The two handlers use different unique keys, for event 7
  // these are "7" and "7-scoreboard", which keeps their registrations apart.
  return (
    <>
      <EventScoreboard eventId={eventId} />
      <NativeTabBar
        contentKey="cache.eventRecords"
        contentId={eventId}
        analyticsModuleKey={AnalyticsTabsModuleKey.EVENT_TAB}
      />
      <EventList key={record.selectedTab} rows={tab?.listData ?? noRows} settings={settings} />
      <InterestedMarketsLifecycleHandler
        uniqueKey={String(eventId)}
        idsToFetch={record.allMarketIds}
        disabledInterestedIdsFetch={isAskedForBySelections}
      />
      {isLive && <InterestedLiveEventIdsLifecycleHandler uniqueKey={`${eventId}-scoreboard`} idsToFetch={[eventId]} />}
    </>
  );
}
