import { type AnalyticsTabsModuleKey, useRenderTracking } from '#/analytics';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { type ContentKey, getTabRecords, selectTabForContent } from './contentWithTabs';
import { TabBar, type TabBarLook } from './TabBar';
import { useSelectedTab } from './useSelectedTab';

interface NativeTabBarProps extends TabBarLook {
  contentKey: ContentKey;
  /** Where there is one of the kind for each page: the event, the sport, the competition's name. */
  contentId?: string | number;
  analyticsModuleKey: AnalyticsTabsModuleKey;
  shouldUpdateRoute?: boolean;
}

/** The tabs of a page whose content is in the store. */
export function NativeTabBar({
  contentKey,
  contentId = '',
  analyticsModuleKey,
  shouldUpdateRoute = true,
  ...look
}: NativeTabBarProps) {
  useRenderTracking('NativeTabBar');
  const dispatch = useStoreDispatch();
  const id = String(contentId);
  const { read, selectTab } = selectTabForContent[contentKey];
  const content = useStateSelector((state) => read(state, id));
  const tabs = getTabRecords(content);
  const selectedTabId = content?.selectedTab;
  const press = useSelectedTab({
    tabs,
    selectedTabId,
    selectTab: (tabId) => dispatch(selectTab(tabId, id)),
    analyticsModuleKey,
    shouldUpdateRoute,
  });
  return <TabBar {...look} tabs={tabs} selectedTabId={selectedTabId} selectTab={press} areLinks={shouldUpdateRoute} />;
}
