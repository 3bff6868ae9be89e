import { type ReactNode, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { InterestedLiveEventIdsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { requestWallet } from '#/store/session/sessionActions';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { hasCashoutQuote } from '../model/cashoutSelectors';
import { myBetsDefaultStateRecordsActions, myBetsOtherStateRecordsActions } from '../model/myBetsActions';
import {
  activeBetsOf,
  getMyBetsState,
  getOtherStateModal,
  type ListedStateKey,
  settledBetsOf,
} from '../model/myBetsSlice';
import { MyBetsStateKey, MyBetsTab } from '../model/myBetsVocabulary';
import { betsAround } from './betsAround';
import { getNetworkErrorStatus } from './getNetworkErrorStatus';
import { MyBetsLoggedInContent } from './MyBetsLoggedInContent';
import { useBegunGames } from './useBegunGames';
import { useBetsPlacedMeanwhile } from './useBetsPlacedMeanwhile';
import { useGetBetBackTokens } from './useGetBetBackTokens';
import { useGetCashout, useGetCashoutDeprecated } from '../cashOut/useGetCashout';
import { useGetMyBets } from './useGetMyBets';
import { useNewestBet } from './useNewestBet';

const { DEFAULT_STATE, OTHER_STATE } = MyBetsStateKey;
const ownActive = activeBetsOf(myBetsDefaultStateRecordsActions);
const ownSettled = settledBetsOf(myBetsDefaultStateRecordsActions);
const otherActive = activeBetsOf(myBetsOtherStateRecordsActions);
const otherSettled = settledBetsOf(myBetsOtherStateRecordsActions);

interface SeenBets {
  seenBetIds: readonly string[];
  isLoading: boolean;
}

interface PagedBetsProps {
  myBetsStateKey: ListedStateKey;
  isSettled: boolean;
  /** What belongs to the bets that the customer sees. */
  children?: (list: SeenBets) => ReactNode;
}

const noBets: readonly string[] = [];

/** Shows a list page by page. */
function PagedBets({ myBetsStateKey, isSettled, children }: PagedBetsProps) {
  const dispatch = useStoreDispatch();
  const isOther = myBetsStateKey === OTHER_STATE;
  const [active, settled] = isOther ? [otherActive, otherSettled] : [ownActive, ownSettled];
  const actions = isSettled ? settled : active;
  const records = useStateSelector(
    (state) => getMyBetsState(state, { myBetsStateKey })[isSettled ? 'settledBets' : 'activeBets'],
  );
  const otherState = useStateSelector(getOtherStateModal);
  const [seenBetIds, setSeenBetIds] = useState(noBets);
  const list = {
    isSettled,
    ...(isOther && otherState && { otherState }),
    // The order is that of the customer's own open bets.
    ...(!isOther && !isSettled && { sortInstructions: records.sortInstructions }),
  };
  const { isLoading, isLoadingMore, hasFailed, error, askAgain } = useGetMyBets(list, records, actions, seenBetIds);

  const shownParts = betsAround(records.bets, seenBetIds).flatMap(({ legs }) => legs.flatMap(({ parts }) => parts));
  const shownEvents = new Set(shownParts.map(({ eventId }) => Number(eventId)));

  function requestMoreBets() {
    // After a failure the window stays where it is: no new question would follow from it.
    if (hasFailed) askAgain();
    else dispatch(actions.requestMore());
  }
  return (
    <>
      {children?.({ seenBetIds, isLoading })}
      <MyBetsLoggedInContent
        myBetsStateKey={myBetsStateKey}
        isSettled={isSettled}
        myBetsLoading={isLoading}
        isLoadingMore={isLoadingMore}
        myBetsError={hasFailed}
        myBetsErrorStatus={getNetworkErrorStatus(error)}
        requestMoreBets={requestMoreBets}
        onSee={(betIds) => setSeenBetIds((former) => (shallowEqual(former, betIds) ? former : betIds))}
      />
      <InterestedLiveEventIdsLifecycleHandler
        uniqueKey={`my-bets-${myBetsStateKey}-${isSettled ? MyBetsTab.SETTLED : MyBetsTab.ACTIVE}`}
        idsToFetch={records.allLiveEventIds.filter((eventId) => shownEvents.has(eventId))}
      />
    </>
  );
}

interface ShownBets {
  betIds: readonly string[];
}
function CashoutQuotes({ betIds }: ShownBets) {
  useGetCashout(betIds);
  return null;
}
function EligibleCashoutQuotes({ betIds }: ShownBets) {
  useGetCashoutDeprecated(betIds);
  return null;
}

const listOpen = (bets: readonly MyBetDetails[]) =>
  bets.filter(({ isSettled }) => !isSettled).map(({ betId }) => betId);

const getEventIdsAhead = (state: RootState) =>
  getMyBetsState(state)
    .activeBets.bets.flatMap(({ legs }) => legs.flatMap(({ parts }) => parts))
    .flatMap(({ eventId, inPlay }) => (eventId === undefined || inPlay ? [] : [eventId]));

/** What can be done with open bets is kept current while they are on screen. */
function OpenBetsOffers({ seenBetIds, isLoading }: SeenBets) {
  const dispatch = useStoreDispatch();
  const shown = useStateSelector(
    (state) => listOpen(betsAround(getMyBetsState(state).activeBets.bets, seenBetIds)),
    shallowEqual,
  );
  // The filter wants to know of each bet whether it can be cashed out.
  const unquoted = useStateSelector(
    (state) => listOpen(getMyBetsState(state).activeBets.bets).filter((betId) => !hasCashoutQuote(state, betId)),
    shallowEqual,
  );
  const renewList = () => void dispatch(ownActive.outdate(seenBetIds.at(-1)));
  useBetsPlacedMeanwhile(renewList);
  useNewestBet(false, isLoading, () => {
    renewList();
    dispatch(requestWallet(true));
  });
  useGetBetBackTokens(shown, useStateSelector(getEventIdsAhead, shallowEqual));
  useBegunGames();
  const quotesListedBets = useFeatureFlag(Flag.QUELTS_MY_BETS_CASHOUT_DEPRECATE_GET_ELIGIBLE_BETS);
  const Quotes = quotesListedBets ? CashoutQuotes : EligibleCashoutQuotes;
  return <Quotes betIds={[...new Set([...shown, ...unquoted])]} />;
}

function BetsSettledMeanwhile({ seenBetIds, isLoading }: SeenBets) {
  const dispatch = useStoreDispatch();
  useNewestBet(true, isLoading, (bet) => {
    dispatch(ownSettled.outdate(seenBetIds.at(-1)));
    dispatch(myBetsDefaultStateRecordsActions.activeBetsClosed([bet]));
  });
  return null;
}

export const MyBetsActiveTab = () => (
  <PagedBets myBetsStateKey={DEFAULT_STATE} isSettled={false}>
    {(list) => <OpenBetsOffers {...list} />}
  </PagedBets>
);
export const MyBetsSettledTab = () => (
  <PagedBets myBetsStateKey={DEFAULT_STATE} isSettled>
    {(list) => <BetsSettledMeanwhile {...list} />}
  </PagedBets>
);
export const MyBetsOtherStateActive = () => <PagedBets myBetsStateKey={OTHER_STATE} isSettled={false} />;
export const MyBetsOtherStateSettledTab = () => <PagedBets myBetsStateKey={OTHER_STATE} isSettled />;
