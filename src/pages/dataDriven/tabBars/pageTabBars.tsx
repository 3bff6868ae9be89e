import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { useStateSelector } from '#/store/useStateSelector';
import { getPersonalizationKeys } from '../../model/personalizationSlice';
import type { ListPlace } from '../components/componentEntry';
import { ContentRoutes } from '../screenState/pageVocabulary';
import { BaseTabBarComponent } from './BaseTabBarComponent';
import { EventPageTabBar } from './EventPageTabBar';
import { homeTabsRequest } from './homeTabsRequest';
import { SportPageSubLevelTabBar } from './SportPageSubLevelTabBar';
import { SportPageTopLevelTabBar } from './SportPageTopLevelTabBar';
import { onTabClickWithDetails } from './tabPresses';

/** Seconds. */
export const POLLING_INTERVAL = 60;

export interface TabBarItemProps {
  id?: string;
  endpoint?: string;
  pollingInterval: number;
  /** Milliseconds. */
  retryDelay?: number;
  maxRequestRetryAttempts?: number;
}
type Props = TabBarItemProps & ListPlace;

const loadsAllTabs = { shouldFetchAllTabs: true, shouldUseTabDetailsForInitialLoad: true };
const usualRetries = { maxRequestRetryAttempts: 2, retryDelayInMs: 10_000 };

function HomepageTabBarComponent({ retryDelay, maxRequestRetryAttempts, endpoint, id: _id, ...props }: Props) {
  const request = homeTabsRequest(
    useStateSelector(getPersonalizationKeys),
    useFeatureFlag(Flag.TUSKO_TABS_REMOVE_INITIAL_CONTENT),
  );
  return (
    <BaseTabBarComponent
      {...props}
      {...loadsAllTabs}
      {...request}
      testID="homepage-tab-bar"
      endpoint={endpoint || request.endpoint}
      shouldEnrichTabBarResponseWithContextualRewardAnnotation={useFeatureFlag(
        Flag.FEZZA_H20_CONTEXTUAL_REWARDS_TAGGING,
      )}
      onPress={onTabClickWithDetails}
      maxRequestRetryAttempts={maxRequestRetryAttempts ?? usualRetries.maxRequestRetryAttempts}
      retryDelayInMs={retryDelay ?? usualRetries.retryDelayInMs}
    />
  );
}

const LiveNowTabBarComponent = ({ retryDelay = 2000, maxRequestRetryAttempts = 2, endpoint, ...props }: Props) => (
  <BaseTabBarComponent
    {...props}
    {...loadsAllTabs}
    id={undefined}
    hasPlacesOfService
    testID="live-now-tab-bar"
    endpoint={endpoint || ContentRoutes.LIVENOW_TAB_BAR}
    includeSelectedTabContent={false}
    onPress={onTabClickWithDetails}
    maxRequestRetryAttempts={maxRequestRetryAttempts}
    retryDelayInMs={retryDelay}
  />
);

const CompetitionPageTabBarComponent = ({ endpoint, ...props }: Props) => (
  <BaseTabBarComponent
    {...props}
    {...loadsAllTabs}
    {...usualRetries}
    endpoint={endpoint || ContentRoutes.CUSTOM_CMS_PAGE_TAB_BAR}
    includeSelectedTabContent={false}
    onPress={onTabClickWithDetails}
  />
);

const PassTheLegTabBarComponent = ({ endpoint, ...props }: Props) => (
  <BaseTabBarComponent
    {...props}
    {...loadsAllTabs}
    {...usualRetries}
    endpoint={endpoint || ContentRoutes.PASS_THE_LEG_TAB_BAR}
    includeSelectedTabContent
    paddingTop="space3"
  />
);

/** The tabs of a page, as its route has them. */
export function TabBarComponent(props: Props) {
  switch (props.routeName) {
    case RouteNames.HOME:
    case RouteNames.H2_0:
      return <HomepageTabBarComponent {...props} />;
    case RouteNames.EVENT:
      return <EventPageTabBar {...props} />;
    case RouteNames.SPORT:
      return <SportPageSubLevelTabBar {...props} />;
    case RouteNames.LIVE:
      return <LiveNowTabBarComponent {...props} />;
    case RouteNames.CUSTOM_CMS_PAGE:
      return <CompetitionPageTabBarComponent {...props} />;
    case RouteNames.PASS_THE_LEG:
      return <PassTheLegTabBarComponent {...props} />;
    default:
      return null;
  }
}

/** A bar above other tabs, which only a sport's page has. */
export const SimpleTabBarComponent = (props: ListPlace & { id: string; pollingInterval: number }) =>
  props.routeName === RouteNames.SPORT ? <SportPageTopLevelTabBar {...props} /> : null;
