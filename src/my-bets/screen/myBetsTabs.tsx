import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsActions, myBetsOtherStateRecordsActions } from '../model/myBetsActions';
import { activeBetsOf, getMyBetsState, getOtherStateModal, settledBetsOf } from '../model/myBetsSlice';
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

/** Shows a list page by page. Filter and order are those of the customer's own open bets. */
function PagedBets({
  myBetsStateKey,
  isSettled,
}: {
  myBetsStateKey: typeof DEFAULT_STATE | typeof OTHER_STATE;
  isSettled: boolean;
}) {
  const dispatch = useStoreDispatch();
  const isOther = myBetsStateKey === OTHER_STATE;
  const [active, settled] = isOther ? [otherActive, otherSettled] : [ownActive, ownSettled];
  const actions = isSettled ? settled : active;
  const { bets, fromRecord, toRecord, filteredBetIds, sortInstructions } = useStateSelector(
    (state) => getMyBetsState(state, { myBetsStateKey })[isSettled ? 'settledBets' : 'activeBets'],
  );
  const otherState = useStateSelector(getOtherStateModal);
  // Bets that ended stay on screen, but the service's open ones have moved up: the next page would pass over as many.
  const [endedBets, setEndedBets] = useState(0);
  const shift = fromRecord === 1 ? 0 : endedBets;
  const { isLoading, error, refetch } = useGetMyBets({
    isSettled,
    fromRecord: fromRecord - shift,
    toRecord: toRecord - shift,
    actions,
    ...(isOther && otherState && { otherState }),
    ...(!isOther && !isSettled && { filteredBetIds, sortInstructions }),
  });

  function requestMoreBets() {
    if (!isSettled) setEndedBets(bets.filter((bet) => bet.isSettled).length);
    dispatch(actions.requestMore());
    // After a failure the window stays where it is: no new question would follow from it.
    if (error) refetch();
  }
  return (
    <MyBetsLoggedInContent
      myBetsStateKey={myBetsStateKey}
      isSettled={isSettled}
      myBetsLoading={isLoading}
      myBetsError={error !== undefined}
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
  useBetsPlacedMeanwhile();
  const { refetchBetTokens } = useGetBetBackTokens(betIds);
  // Most tokens can be used from then on.
  useBegunGames(() => void refetchBetTokens());
  const quotesListedBets = useFeatureFlag(Flag.QUELTS_MY_BETS_CASHOUT_DEPRECATE_GET_ELIGIBLE_BETS);
  return (
    <>
      {quotesListedBets ? <CashoutQuotes betIds={betIds} /> : <EligibleCashoutQuotes />}
      <PagedBets myBetsStateKey={DEFAULT_STATE} isSettled={false} />
    </>
  );
}
export const MyBetsSettledTab = () => <PagedBets myBetsStateKey={DEFAULT_STATE} isSettled />;
export const MyBetsOtherStateActive = () => <PagedBets myBetsStateKey={OTHER_STATE} isSettled={false} />;
export const MyBetsOtherStateSettledTab = () => <PagedBets myBetsStateKey={OTHER_STATE} isSettled />;
