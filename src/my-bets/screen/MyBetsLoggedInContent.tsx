import { useState } from 'react';
import { InterestedLiveEventIdsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useRetryOnline } from '#/navigation/frame/useRetryOnline';
import { useStateSelector } from '#/store/useStateSelector';
import { BetBackRedemption } from '../betBack/BetBackRedemption';
import { createGetBetsWithStaticRows } from '../model/myBetsRowSelectors';
import { getMyBetsState, type ListedStateKey } from '../model/myBetsSlice';
import { StateFilter } from '../listOptions/StateFilter';
import { MyBetsStateKey, MyBetsTab } from '../model/myBetsVocabulary';
import { BetsList } from '../rows/BetsList';
import { myBetsRowRender } from '../rows/myBetsRowRender';
import { LoadingFooter } from './LoadingFooter';
import { MyBetsEmptyState } from './MyBetsEmptyState';
import { MyBetsFailed } from './MyBetsFailed';
import { MyBetsSkeleton } from './MyBetsSkeleton';

interface MyBetsLoggedInContentProps {
  myBetsStateKey: ListedStateKey;
  isSettled: boolean;
  myBetsLoading: boolean;
  myBetsError: boolean;
  myBetsErrorStatus: number | undefined;
  requestMoreBets: () => void;
}

/** The bets of a tab, older ones as the customer gets to them. */
export function MyBetsLoggedInContent({
  myBetsStateKey,
  isSettled,
  myBetsLoading,
  myBetsError,
  myBetsErrorStatus,
  requestMoreBets,
}: MyBetsLoggedInContentProps) {
  const selectedTab = isSettled ? MyBetsTab.SETTLED : MyBetsTab.ACTIVE;
  const [getRows] = useState(createGetBetsWithStaticRows);
  const rows = useStateSelector((state) => getRows(state, { myBetsStateKey, selectedTab }));
  const { moreAvailable, allLiveEventIds } = useStateSelector(
    (state) => getMyBetsState(state, { myBetsStateKey })[isSettled ? 'settledBets' : 'activeBets'],
  );

  useRetryOnline(myBetsError, requestMoreBets);
  if (rows.length === 0) {
    if (myBetsLoading) return <MyBetsSkeleton />;
    if (myBetsError) return <MyBetsFailed status={myBetsErrorStatus} onRetry={requestMoreBets} />;
    return (
      <>
        {/* Who has moved finds their earlier bets. */}
        {myBetsStateKey === MyBetsStateKey.DEFAULT_STATE && (
          <Row contentPosition="end" paddingX="screenEdge">
            <StateFilter />
          </Row>
        )}
        <MyBetsEmptyState tabTitle={isSettled ? 'Settled' : 'Open'} />
      </>
    );
  }
  return (
    <BetBackRedemption>
      <BetsList
        items={rows}
        itemRenderer={myBetsRowRender}
        onEndReached={() => moreAvailable && !myBetsLoading && !myBetsError && requestMoreBets()}
        footerComponent={
          <LoadingFooter showLoading={myBetsLoading} error={myBetsError} requestMoreBets={requestMoreBets} />
        }
        testID="my-bets-list"
      />
      <InterestedLiveEventIdsLifecycleHandler
        uniqueKey={`my-bets-${myBetsStateKey}-${selectedTab}`}
        idsToFetch={allLiveEventIds}
      />
    </BetBackRedemption>
  );
}
