/*
 * Chooses between skeleton, failure page and list for the menu of sports, from what the static
 * slice holds. Once there are sports they stay on screen whatever the loading state, so a failed
 * renewal takes nothing away. The list gets the popular links as its header and its rows from
 * buildAllSportsListContent, and its ref is shared with the hook that scrolls it to the top.
 */
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { RouteNames } from '#/config/routes/routeNames';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { List } from '#/design-system/sportsbook/lists/List';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import useEnableNavScrollListToTop from '#/navigation/tabs/useEnableNavScrollListToTop';
import { createGetPopularBetting } from '#/store/static/sidebarLinks';
import { staticActions } from '#/store/static/staticSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { AllSportsSkeleton } from './AllSportsSkeleton';
import { buildAllSportsListContent, type SideBarRow } from './allSportsList';
import { allSportsRowRenderer } from './allSportsRowRenderer';
import { AllSportsSearchBar } from './AllSportsSearchBar';
import { PopularSportsList } from './PopularSportsList';

const ownRoutes = [RouteNames.ALL_SPORTS];

/** The sportsbook's menu. */
export default function AllSportsContent() {
  const dispatch = useStoreDispatch();
  const list = useRef<FlatList<SideBarRow>>(null);
  useEnableNavScrollListToTop(list, ownRoutes);
  // React calls the creator once, on mounting, so this menu keeps one selector of its own through
  // all its renders.
  const [getPopularBetting] = useState(createGetPopularBetting);
  const popularSports = useStateSelector(getPopularBetting);
  const { allSportsItems, QUICK_LINKS, dataLoading, networkError } = useStateSelector((state) => state.static);
  // Tells only that a banner is configured. Its row stays in the list even when the banner draws
  // nothing because its picture failed.
  const hasBanner = useConfig().config.static?.allSportsBanner !== undefined;
  // What is known stays in sight, also when it can't be renewed.
  if (allSportsItems.length === 0 && dataLoading) return <AllSportsSkeleton />;
  // Comes after the check for loading, so a retry shows the skeleton even while the old error is
  // still set. With no sports, no loading and no error the list is drawn all the same, with
  // whatever else it has.
  if (allSportsItems.length === 0 && networkError) {
    return <FailedPage onRetry={() => dispatch(staticActions.askForNavData())} />;
  }
  return (
    <Column fill backgroundColor="screen">
      <AllSportsSearchBar />
      <List
        items={buildAllSportsListContent(allSportsItems, hasBanner, QUICK_LINKS)}
        listRef={list}
        keyExtractor={({ key }) => key}
        getItemType={({ rowType }) => rowType}
        itemRenderer={allSportsRowRenderer}
        headerComponent={<PopularSportsList popularSports={popularSports} />}
        useFlashList
        fill
      />
    </Column>
  );
}
