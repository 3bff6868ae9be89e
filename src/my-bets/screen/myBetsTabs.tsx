import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsActions, myBetsOtherStateRecordsActions } from '../model/myBetsActions';
import {
  activeBetsOf,
  getMyBetsState,
  getOtherStateModal,
  type ListedStateKey,
  settledBetsOf,
} from '../model/myBetsSlice';
import { MyBetsStateKey } from '../model/myBetsVocabulary';
import { getNetworkErrorStatus } from './getNetworkErrorStatus';
import { MyBetsLoggedInContent } from './MyBetsLoggedInContent';
import { useBegunGames } from './useBegunGames';
import { useBetsPlacedMeanwhile } from './useBetsPlacedMeanwhile';
import { useGetBetBackTokens } from './useGetBetBackTokens';
import { useGetCashout, useGetCashoutDeprecated } from '../cashOut/useGetCashout';
import { useGetMyBets } from './useGetMyBets';

const { DEFAULT_STATE, OTHER_STATE } = MyBetsStateKey;
const ownActive = activeBetsOf(myBetsDefaultStateRecordsActions);
const ownSettled = settledBetsOf(myBetsDefaultStateRecordsActions);
const otherActive = activeBetsOf(myBetsOtherStateRecordsActions);
const otherSettled = settledBetsOf(myBetsOtherStateRecordsActions);

interface PagedBetsProps {
  myBetsStateKey: ListedStateKey;
  isSettled: boolean;
  reasonsToRenew?: number;
}

/** Shows a list page by page. */
function PagedBets({ myBetsStateKey, isSettled, reasonsToRenew }: PagedBetsProps) {
  const dispatch = useStoreDispatch();
  const isOther = myBetsStateKey === OTHER_STATE;
  const [active, settled] = isOther ? [otherActive, otherSettled] : [ownActive, ownSettled];
  const actions = isSettled ? settled : active;
  const { bets, fromRecord, toRecord, sortInstructions } = useStateSelector(
    (state) => getMyBetsState(state, { myBetsStateKey })[isSettled ? 'settledBets' : 'activeBets'],
  );
  const otherState = useStateSelector(getOtherStateModal);
  const [endedBets, setEndedBets] = useState(0);
  const { isLoading, isLoadingMore, hasFailed, error, askAgain } = useGetMyBets(
    {
      isSettled,
      fromRecord,
      toRecord,
      endedBets,
      ...(isOther && otherState && { otherState }),
      // The order is that of the customer's own open bets.
      ...(!isOther && !isSettled && { sortInstructions }),
    },
    actions,
    reasonsToRenew,
  );

  function requestMoreBets() {
    // After a failure the window stays where it is: no new question would follow from it.
    if (hasFailed) return askAgain();
    if (!isSettled) setEndedBets(bets.filter((bet) => bet.isSettled).length);
    dispatch(actions.requestMore());
  }
  return (
    <MyBetsLoggedInContent
      myBetsStateKey={myBetsStateKey}
      isSettled={isSettled}
      myBetsLoading={isLoading}
      isLoadingMore={isLoadingMore}
      myBetsError={hasFailed}
      myBetsErrorStatus={getNetworkErrorStatus(error)}
      requestMoreBets={requestMoreBets}
    />
  );
}

interface OpenBets {
  betIds: readonly string[];
}
function CashoutQuotes({ betIds }: OpenBets) {
  useGetCashout(betIds);
  return null;
}
function EligibleCashoutQuotes() {
  useGetCashoutDeprecated();
  return null;
}

/** What can be done with open bets is kept current while they are on screen. */
export function MyBetsActiveTab() {
  const betIds = useStateSelector(
    (state) =>
      getMyBetsState(state)
        .activeBets.bets.filter(({ isSettled }) => !isSettled)
        .map(({ betId }) => betId),
    shallowEqual,
  );
  const placements = useBetsPlacedMeanwhile();
  const { refetchBetTokens } = useGetBetBackTokens(betIds);
  // Most tokens can be used from then on.
  useBegunGames(() => void refetchBetTokens());
  const quotesListedBets = useFeatureFlag(Flag.QUELTS_MY_BETS_CASHOUT_DEPRECATE_GET_ELIGIBLE_BETS);
  return (
    <>
      {quotesListedBets ? <CashoutQuotes betIds={betIds} /> : <EligibleCashoutQuotes />}
      <PagedBets myBetsStateKey={DEFAULT_STATE} isSettled={false} reasonsToRenew={placements} />
    </>
  );
}
export const MyBetsSettledTab = () => <PagedBets myBetsStateKey={DEFAULT_STATE} isSettled />;
export const MyBetsOtherStateActive = () => <PagedBets myBetsStateKey={OTHER_STATE} isSettled={false} />;
export const MyBetsOtherStateSettledTab = () => <PagedBets myBetsStateKey={OTHER_STATE} isSettled />;
