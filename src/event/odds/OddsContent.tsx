/*
 * Draws an event's tab bar and, under it, the content of the selected tab. The selected id is read
 * from the event's record in the store, while the failure flag and the retry come from the
 * screen's context. KeptViews receives that id together with `drawTab`, which turns an id into
 * either the bets tab or a markets tab.
 */
import { AnalyticsTabsModuleKey } from '#/analytics';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { KeptViews } from '#/navigation/frame/KeptViews';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { useStateSelector } from '#/store/useStateSelector';
import { BETS_TAB_ID } from '../model/betsTab';
import { getEventRecord } from '../model/eventRecordSelectors';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { MarketsTab } from './MarketsTab';

/**
 * The loader picks the named export out of the imported module, because `lazyPart` is to be given
 * the component itself.
 */
const EventBetsTab = lazyPart(async () => (await import('../bets/EventBetsTab')).EventBetsTab);

/** The tabs of a game's markets and, in front of them, the customer's bets on it. */
export function OddsContent({ eventId }: { eventId: number }) {
  const { isInPlay, hasTabFailed, retryTab } = useEventScreenContext();
  const selectedTab = useStateSelector((state) => getEventRecord(state, { eventId })?.selectedTab ?? '');

  function drawTab(tabId: string) {
    if (tabId === BETS_TAB_ID) {
      return (
        <EventBetsTab eventId={eventId} footerComponent={<WrapperForResponsibleGamingMessageAndFooterMessage />} />
      );
    }
    // The context has a single failure flag with no tab id, so it is tied to the selected tab
    // here: with "a" selected and failed, a drawn "b" still gets `false`.
    return (
      <MarketsTab
        eventId={eventId}
        tabId={tabId}
        isInPlay={isInPlay}
        hasFailed={hasTabFailed && tabId === selectedTab}
        retry={retryTab}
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
      <KeptViews selectedId={selectedTab} draw={drawTab} />
    </>
  );
}
