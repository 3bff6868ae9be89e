/*
 * Shows the live page: a tab bar with the content of the selected tab below it. The list of tabs
 * is fetched by useGetInPlayTabs and read back from the store, where the selected tab is kept as
 * well. Pulse items take another path: they stay in local state and go down as props, while the
 * store only hears the title of their tab. The selected id then decides between pulse, live
 * casino, racing and an ordinary sport.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { PulseHeader } from '#/content-components/pulse/PulseHeader';
import { PulseCardsOrigins, PulseHeaderSize, type PulseItem } from '#/content-components/pulse/pulseTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { PULSE_PAGE_TYPES } from '#/event/pulse/pulseItems';
import { usePulseData } from '#/event/pulse/usePulseData';
import { ListEmptyComponent } from '#/markets/list/ListEmptyComponent';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { useTabOfLink } from '#/navigation/contentTabs/useTabOfLink';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { getHasLiveSports, inPlayActions } from '../model/inPlaySlice';
import { LiveCasinoContent } from './casinoAndRacing/LiveCasinoContent';
import { LiveCasinoGamesContent } from './casinoAndRacing/LiveCasinoGamesContent';
import { RacingContent } from './casinoAndRacing/RacingContent';
import { SportInPlayContent } from './SportInPlayContent';
import { useGetInPlayTabs } from './useGetInPlayTabs';

/** Recommended bets on what is on have a tab of their own, as long as there are any. */
function usePulseTab(): readonly PulseItem[] {
  const dispatch = useStoreDispatch();
  const enabled = useFeatureFlag(Flag.QYT_PULSE_LIVE_NOW);
  const [items, setItems] = useState<readonly PulseItem[]>([]);
  usePulseData({
    pageType: PULSE_PAGE_TYPES.live,
    location: RouteNames.LIVE,
    enabled,
    // Each load replaces the items as a whole, so an empty answer also takes the title away.
    onLoadData: (pulse) => setItems(pulse.items),
  });
  // No items means an undefined title, which is dispatched like any other value.
  const title = items.length > 0 ? QVLocalisedString('app.tabs.pulse') : undefined;
  const tellTab = useEffectEvent((tab: string | undefined) => dispatch(inPlayActions.receivePulseTab(tab)));
  // Only a changed title is dispatched. Going from three items to five keeps the same title, so
  // the store hears nothing and the new items reach the page through the return value alone.
  useEffect(() => void tellTab(title), [title]);
  return items;
}

const LivePulseContent = ({ pulseItems }: { pulseItems: readonly PulseItem[] }) => (
  <PulseHeader
    listKey={`${EventTypeId.PULSE}-LIVE`}
    items={pulseItems}
    backgroundColor="transparent"
    layoutConfig={{
      header: PulseHeaderSize.LARGE,
      isCardListVertical: true,
      origin: PulseCardsOrigins.LIVE_EVENTS,
    }}
  />
);

function LiveContentBody({ tabId, pulseItems }: { tabId: string; pulseItems: readonly PulseItem[] }) {
  const hasCasinoList = useFeatureFlag(Flag.DRUMO_USE_CASINO_GAMES_UM_FOR_CASINO_LIVE);
  const eventTypeId = Number(tabId);
  // The empty id needs its own check, because Number('') is 0 and not NaN. An id that isn't
  // numeric, such as 'abc', is caught by the second check.
  if (!tabId || Number.isNaN(eventTypeId)) return <ListEmptyComponent />;
  if (eventTypeId === EventTypeId.PULSE) return <LivePulseContent pulseItems={pulseItems} />;
  if (eventTypeId === EventTypeId.LIVE_CASINO) {
    return hasCasinoList ? <LiveCasinoGamesContent /> : <LiveCasinoContent />;
  }
  if (eventTypeId === EventTypeId.RACING) return <RacingContent />;
  // The key mounts a new component for each sport, so no polling answer or other local state of
  // the last sport carries over to the next.
  return <SportInPlayContent key={eventTypeId} eventTypeId={eventTypeId} />;
}

/** A tab for each sport that is on. */
export function LiveContent() {
  const { isErrored, isLoading, retry } = useGetInPlayTabs();
  const pulseItems = usePulseTab();
  useTabOfLink('cache.inPlay');
  const hasSports = useStateSelector(({ cache }) => getHasLiveSports(cache.inPlay));
  const hasTabs = useStateSelector(({ cache }) => cache.inPlay.tabs.tabRecords.length > 0);
  const selectedTab = useStateSelector(({ cache }) => cache.inPlay.selectedTab);
  // Failure and loading take over the page only while no sport is known. Once there are some, a
  // later failed request leaves the tabs in place.
  if (!hasSports && isErrored) return <FailedPage onRetry={() => void retry()} />;
  // An answer without tabs ends the loading, so the page goes on to the empty list below instead
  // of staying a skeleton.
  if (!hasSports && isLoading) return <MarketListSkeleton />;
  return (
    <Column fill backgroundColor="screen">
      <NativeTabBar contentKey="cache.inPlay" analyticsModuleKey={AnalyticsTabsModuleKey.LIVE_TAB} />
      {hasTabs ? <LiveContentBody tabId={selectedTab} pulseItems={pulseItems} /> : <ListEmptyComponent />}
    </Column>
  );
}
