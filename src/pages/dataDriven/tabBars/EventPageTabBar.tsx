/*
 * Draws the tab bar of an event's page by handing BaseTabBarComponent its own way to draw a tab.
 * The event's id comes from the route's eventName; the store tells whether the event is in play
 * and which tab lies behind the bets tab while that one is selected. Ordinary tabs go to drawTab
 * with a wrapped press, and the one whose metadata asks for MyBetsTab goes to that component,
 * together with a way out.
 */
import { BETS_TAB_ID } from '#/event/model/betsTab';
import { eventContentActions } from '#/event/model/content/eventContentSlice';
import { getEventInPlayByEventId } from '#/event/model/eventPlaySelectors';
import { getEventRecord } from '#/event/model/eventRecordSelectors';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';
import { useStateSelector } from '#/store/useStateSelector';
import type { ListPlace } from '../components/componentEntry';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import { BaseTabBarComponent } from './BaseTabBarComponent';
import { MyBetsTab } from './MyBetsTab';
import type { TabBarItemProps } from './pageTabBars';
import { findSelectedTab } from '../screenState/findSelectedItem';
import { type DrawTab, drawTab } from './TabStrip';

/** The tabs of a game's odds. The service lays them out anew when the game begins. */
export function EventPageTabBar({
  endpoint = '',
  retryDelay = 10_000,
  maxRequestRetryAttempts = 2,
  id: _id,
  ...props
}: TabBarItemProps & ListPlace) {
  const { eventName = '' } = useScreenRouteParams<{ eventName?: string }>();
  // A name that yields no id gives 0, so the hooks below still run, on event 0.
  const eventId = eventIdFromEventNameURLPart(eventName) ?? 0;
  const isInPlay = useStateSelector((state) => getEventInPlayByEventId(state, eventId));
  /** Only while the customer's own bets are open. */
  const tabBehindBets = useStateSelector((state) => {
    const record = getEventRecord(state, { eventId });
    return record?.selectedTab === BETS_TAB_ID ? record.defaultTab : undefined;
  });
  const { tabs = [] } = useDduiScreenContext().state.tabBarData ?? {};

  const draw: DrawTab = (tab, press, isSelected, pressTab) => {
    if (tab.metadata?.conditionalTabComponentToRender !== 'MyBetsTab') {
      const open = () => {
        // The record has to let go of the bets tab first. MyBetsTab follows a change of
        // selectedTab to BETS_TAB_ID, so if the record kept that value, a later link to the bets
        // would bring no change to follow.
        if (tabBehindBets) props.dispatch(eventContentActions.selectTab({ id: tabBehindBets, eventId }));
        press();
      };
      // Only the customer's own bets are counted here.
      return drawTab({ ...tab, count: undefined }, open, isSelected, pressTab);
    }
    const leave = () => pressTab(findSelectedTab(tabs, {}) ?? '');
    return <MyBetsTab tab={tab} press={press} isSelected={isSelected} leave={leave} />;
  };
  // The key turns from 'false' to 'true' when the game begins, which makes React mount the bar
  // anew with fresh local state.
  return (
    <BaseTabBarComponent
      {...props}
      key={String(isInPlay)}
      isInPlay={isInPlay}
      endpoint={endpoint}
      draw={draw}
      testID="event-page-tab-bar"
      shouldFetchAllTabs
      includeSelectedTabContent
      maxRequestRetryAttempts={maxRequestRetryAttempts}
      retryDelayInMs={retryDelay}
    />
  );
}
