import { getEventInPlayByEventId } from '#/event/model/eventPlaySelectors';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';
import { useStateSelector } from '#/store/useStateSelector';
import type { ListPlace } from '../components/componentEntry';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import { BaseTabBarComponent } from './BaseTabBarComponent';
import { MyBetsTab } from './MyBetsTab';
import type { TabBarItemProps } from './pageTabBars';
import { findSelectedTab } from './tabBarLoading';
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
  const isInPlay = useStateSelector((state) =>
    getEventInPlayByEventId(state, eventIdFromEventNameURLPart(eventName) ?? 0),
  );
  const { tabs = [] } = useDduiScreenContext().state.tabBarData ?? {};

  const draw: DrawTab = (tab, press, isSelected, pressTab) => {
    if (tab.metadata?.conditionalTabComponentToRender !== 'MyBetsTab') return drawTab(tab, press, isSelected, pressTab);
    const leave = () => pressTab(findSelectedTab(tabs, {}) ?? '');
    return <MyBetsTab tab={tab} press={press} isSelected={isSelected} leave={leave} />;
  };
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
