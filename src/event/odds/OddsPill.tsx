import { AnalyticsTabsModuleKey } from '#/analytics';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import {
  InterestedLiveEventIdsLifecycleHandler,
  InterestedMarketsLifecycleHandler,
} from '#/content-components/interest/InterestedIds';
import { EventList } from '#/markets/list/EventList';
import { useMarketBlurbs } from '#/markets/list/marketBlurbs';
import { useExpandedListItems } from '#/markets/list/useExpandedListItems';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { getEventTypeId } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useSelectedTab } from '../loaders/useSelectedTab';
import { getEventRecord } from '../model/eventRecordSelectors';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { useEventMarketUpdates } from '../screen/useEventMarketUpdates';
import { EVENT_MARKET_DISPLAY_OPTIONS } from './eventMarketDisplayOptions';

const noRows: ContentRow[] = [];
const noMarkets: string[] = [];

/** The tabs of a game's markets. */
export function OddsPill({ eventId }: { eventId: number }) {
  const { isInPlay } = useEventScreenContext();
  const record = useStateSelector((state) => getEventRecord(state, { eventId }));
  const eventTypeId = useStateSelector((state) => getEventTypeId(state, { eventId }));
  useEventMarketUpdates(eventId);
  useSelectedTab({ eventId, eventTypeId, isInPlay });
  const isAskedForBySelections = useFeatureFlag(Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS);
  const settings = {
    ...useExpandedListItems(undefined),
    ...useToggleShowAllSelectionsAndIsMarketShowingAllSelections(),
    marketBlurbs: useMarketBlurbs(undefined),
    layoutConfig: EVENT_MARKET_DISPLAY_OPTIONS,
  };
  const tab = record?.displayDataPerPill[record.selectedTabName];
  return (
    <>
      <NativeTabBar
        contentKey="cache.eventRecords"
        contentId={eventId}
        analyticsModuleKey={AnalyticsTabsModuleKey.EVENT_TAB}
      />
      <EventList key={record?.selectedTab} rows={tab?.listData ?? noRows} settings={settings} />
      <InterestedMarketsLifecycleHandler
        uniqueKey={String(eventId)}
        idsToFetch={tab?.allMarketIds ?? noMarkets}
        disabledInterestedIdsFetch={isAskedForBySelections}
      />
      {isInPlay && (
        <InterestedLiveEventIdsLifecycleHandler uniqueKey={`${eventId}-scoreboard`} idsToFetch={[eventId]} />
      )}
    </>
  );
}
