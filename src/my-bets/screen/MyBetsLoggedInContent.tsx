import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStillWaiting } from '#/services/http/hooks/useStillWaiting';
import { useStateSelector } from '#/store/useStateSelector';
import { BetBackRedemption } from '../betBack/BetBackRedemption';
import { StateFilter } from '../listOptions/StateFilter';
import { ViewRacingBets } from '../listOptions/ViewRacingBets';
import { areCashoutQuotesAwaited } from '../model/cashoutSelectors';
import { createGetBetsWithStaticRows } from '../model/myBetsRowSelectors';
import { getMyBetsState, type ListedStateKey } from '../model/myBetsSlice';
import { MyBetsRowKinds, MyBetsStateKey, MyBetsTab } from '../model/myBetsVocabulary';
import { BetsList } from '../rows/BetsList';
import { myBetsRowRender } from '../rows/myBetsRowRender';
import { FoldableBets } from '../rows/withLegs/FoldableBets';
import { LoadingFooter } from './LoadingFooter';
import { MyBetsEmptyState } from './MyBetsEmptyState';
import { MyBetsFailed } from './MyBetsFailed';
import { MyBetsSkeleton } from './MyBetsSkeleton';

/** More than a screen of any phone shows. */
const ENOUGH_BETS = 10;

/**
 * Loads on while there is too little to look at, however few bets of a page a filter lets through. Gives what to call
 * when the customer gets to the last one.
 */
function useEnoughBets(shownBets: number, canLoadMore: boolean, requestMoreBets: () => void) {
  const [wantedBets, setWantedBets] = useState(ENOUGH_BETS);
  const isShort = canLoadMore && shownBets < wantedBets;
  const loadOn = useEffectEvent(requestMoreBets);
  useEffect(() => {
    if (isShort) loadOn();
  }, [isShort]);
  return () => setWantedBets(shownBets + ENOUGH_BETS);
}

interface MyBetsLoggedInContentProps {
  myBetsStateKey: ListedStateKey;
  isSettled: boolean;
  myBetsLoading: boolean;
  /** Older bets than those on screen. */
  isLoadingMore: boolean;
  myBetsError: boolean;
  myBetsErrorStatus: number | undefined;
  requestMoreBets: () => void;
  onSee: (betIds: readonly string[]) => void;
}

/** The bets of a tab, older ones as the customer gets to them. */
export function MyBetsLoggedInContent({
  myBetsStateKey,
  isSettled,
  myBetsLoading,
  isLoadingMore,
  myBetsError,
  myBetsErrorStatus,
  requestMoreBets,
  onSee,
}: MyBetsLoggedInContentProps) {
  const selectedTab = isSettled ? MyBetsTab.SETTLED : MyBetsTab.ACTIVE;
  const [getRows] = useState(createGetBetsWithStaticRows);
  const rows = useStateSelector((state) => getRows(state, { myBetsStateKey, selectedTab }));
  const moreAvailable = useStateSelector(
    (state) => getMyBetsState(state, { myBetsStateKey })[isSettled ? 'settledBets' : 'activeBets'].moreAvailable,
  );

  const areQuotesAwaited = useStateSelector((state) => !isSettled && areCashoutQuotesAwaited(state));
  const isAwaitingQuotes = useStillWaiting(areQuotesAwaited ? 'quotes' : undefined);
  const shownBets = rows.filter(({ kind }) => kind === MyBetsRowKinds.BetDetailsRow).length;
  const canLoadMore = moreAvailable && !myBetsLoading && !myBetsError && !areQuotesAwaited;
  const wantMoreBets = useEnoughBets(shownBets, canLoadMore, requestMoreBets);

  const hasRows = rows.length > 0;
  // A slow phone takes a while to draw the first bets: whoever presses something meanwhile doesn't wait for them.
  const isListDrawn = useDeferredValue(hasRows);

  if (!hasRows) {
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
        <ViewRacingBets marginTop="screenEdgeHalf" />
        <MyBetsEmptyState tabTitle={isSettled ? 'Settled' : 'Open'} />
      </>
    );
  }
  if (!isListDrawn) return <MyBetsSkeleton />;
  return (
    <BetBackRedemption>
      <FoldableBets rows={rows}>
        {(items) => (
          <BetsList
            items={items}
            itemRenderer={myBetsRowRender}
            onEndReached={wantMoreBets}
            onSee={onSee}
            footerComponent={
              <LoadingFooter
                showLoading={isLoadingMore || isAwaitingQuotes}
                error={myBetsError}
                isFilteredOut={shownBets === 0}
                requestMoreBets={requestMoreBets}
              />
            }
            testID="my-bets-list"
          />
        )}
      </FoldableBets>
    </BetBackRedemption>
  );
}
