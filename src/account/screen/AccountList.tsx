import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getIsUserSportsbookVIPUser, getSportsbookRegion } from '#/config/session/sessionSelectors';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Column, KeyboardAvoidingList, Row, RowDivider, SkeletonAnimatableView } from '#/design-system/sportsbook';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import useEnableNavScrollListToTop from '#/navigation/tabs/useEnableNavScrollListToTop';
import { areRewardsPending } from '#/rewards/model/rewardsSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { getAccountLinks, nativeLinksConfig } from '../links/nativeLinksConfig';
import { itemRenderer } from './itemRenderer';
import { createListModel } from './listModel';
import { getRowKey, type ListRow } from './listRows';

const rows = [1, 2, 3, 4, 5, 6, 7, 8];

/** What stands below the balance, before the customer's rewards are known. */
const AccountListSkeleton = () => (
  <Column backgroundColor="plain" testID="account-list-skeleton">
    {rows.map((row) => (
      <Column key={row}>
        <SkeletonAnimatableView>
          <Row minHeight={60} alignChildren="center" gap="small" paddingX="screenEdge">
            <Circle size={35} backgroundColor="skeletonContent" />
            <Column gap="siblingSpace">
              <SkeletonBar width={138} />
              <SkeletonBar width={85} height={4} />
            </Column>
          </Row>
        </SkeletonAnimatableView>
        <RowDivider />
      </Column>
    ))}
  </Column>
);

/** After that the customer gets to the rest of their account without them. */
const LONGEST_WAIT_IN_MS = 2_000;

/** What stands below the rewards would move under the finger when they come: it waits for them a while. */
function useAreRewardsAwaited(): boolean {
  const isPending = useStateSelector(areRewardsPending);
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), LONGEST_WAIT_IN_MS);
    return () => clearTimeout(timer);
  }, []);
  return isPending && !isOver;
}

function useListViewModelCreator(): ListRow[] {
  const region = useStateSelector(getSportsbookRegion);
  const isVIPCustomer = useStateSelector(getIsUserSportsbookVIPUser);
  const hasVIPLinks = useFeatureFlag(Flag.VESKO_VIP_ACCOUNT_LINKS);
  // A flag that changes alone, while the customer reads, must not move the rows.
  const subject = `${region} ${isVIPCustomer}`;
  const [shown, setShown] = useState({ subject, hasVIPLinks });
  if (shown.subject !== subject) setShown({ subject, hasVIPLinks });
  return createListModel({
    isVIP: isVIPCustomer && shown.hasVIPLinks,
    links: getAccountLinks(nativeLinksConfig, region),
    hasFooter: isNative,
  });
}

const ownRoutes = [RouteNames.ACCOUNT, RouteNames.ACCOUNT_SUMMARY];

export function AccountList() {
  const list = useRef<FlatList<ListRow>>(null);
  const rows = useListViewModelCreator();
  const isWaiting = useAreRewardsAwaited();
  useEnableNavScrollListToTop(list, ownRoutes);
  return (
    <KeyboardAvoidingList
      listRef={list}
      items={isWaiting ? rows.slice(0, 1) : rows}
      footerComponent={isWaiting ? AccountListSkeleton : null}
      itemRenderer={itemRenderer}
      keyExtractor={getRowKey}
      keyboardDismissMode="on-drag"
    />
  );
}
