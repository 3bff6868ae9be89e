import type { ReactElement } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useVisit } from '#/config/rendering/useVisit';
import { getSessionId, isInBackground, isLoggedIn } from '#/config/session/sessionSelectors';
import { useRetryOnline } from '#/navigation/frame/useRetryOnline';
import type { SavedBetRow } from '#/services/betting/savedBetRows';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { BetLegRow, MyBetsRow } from '../model/rows/rowTypes';
import { SavedBetsRevampBannerKind, savedBetsRevampActions } from '../model/savedBetsRevampSlice';
import { BetsList } from '../rows/BetsList';
import { myBetsRowRender } from '../rows/myBetsRowRender';
import { FoldableBets } from '../rows/withLegs/FoldableBets';
import { getNetworkErrorStatus } from '../screen/getNetworkErrorStatus';
import { MyBetsEmptyState } from '../screen/MyBetsEmptyState';
import { MyBetsFailed } from '../screen/MyBetsFailed';
import { MyBetsSkeleton } from '../screen/MyBetsSkeleton';
import { SavedBetDetailsCell } from './SavedBetDetailsCell';
import { SavedBetHeader } from './SavedBetHeader';
import { selectSavedBetsRows } from './savedBetRecords';
import { SavedLegRemoval } from './SavedLegRemoval';
import { usePricedSavedBets } from './usePricedSavedBets';

/** Asks for them each time that their tab or the app is shown; those of the last time show meanwhile. */
function useBetsKeptByService() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const isCustomer = useStateSelector(isLoggedIn);
  const sessionId = useStateSelector(getSessionId);
  const isAway = useStateSelector(isInBackground);
  const visit = useVisit();
  const answer = useAnswerFor(isCustomer && !isAway ? `${sessionId} ${visit}` : undefined, {
    start: () => methods[HostType.SBS].getSavedBets.fetch(),
    onSuccess: (savedBets) => dispatch(savedBetsRevampActions.saveBets(savedBets)),
  });
  const { showBanner } = savedBetsRevampActions;
  // From the betslip beside the page a bet is saved under the customer's eyes.
  useObserveStoreAction<ReturnType<typeof showBanner>>([showBanner.type], ({ payload }) => {
    if (payload.kind === SavedBetsRevampBannerKind.SAVE_SUCCESS) answer.askAgain();
  });
  return { ...answer, rows: useStateSelector(selectSavedBetsRows) };
}

function useBetsKeptOnDevice() {
  const { rows, isLoading, error, refetch } = usePricedSavedBets();
  useRetryOnline(Boolean(error), refetch);
  return { rows: error ? [] : rows, isLoading, hasFailed: Boolean(error), error, askAgain: refetch };
}

function drawRow(row: MyBetsRow | BetLegRow | SavedBetRow): ReactElement | null {
  switch (row.kind) {
    case 'SavedStraightBetRow':
    case 'SavedParlayBetRow':
    case 'SavedSGPBetRow':
    case 'SavedSGPMultiBetRow':
      return <SavedBetHeader key={row.key} header={row.betHeader} />;
    case 'SavedBetDetailsRow':
      return <SavedBetDetailsCell key={row.key} runners={row.runners} savedBetKey={row.savedBetKey} />;
    default:
      return myBetsRowRender(row);
  }
}

/**
 * The bets that the customer keeps for later. A switch tells where new ones are kept, with the service or on the device:
 * those that were saved before it was turned are still there.
 */
export function MyBetsSavedTab() {
  const isKeptByService = useFeatureFlag(Flag.PLIM_ENABLE_SAVED_BETS_REVAMP) === true;
  const byService = useBetsKeptByService();
  const onDevice = useBetsKeptOnDevice();
  if (byService.rows.length + onDevice.rows.length === 0) {
    const { hasFailed, error, askAgain } = isKeptByService ? byService : onDevice;
    if (onDevice.isLoading || (isKeptByService && byService.isLoading)) return <MyBetsSkeleton />;
    if (hasFailed) return <MyBetsFailed status={getNetworkErrorStatus(error)} onRetry={askAgain} />;
    return <MyBetsEmptyState tabTitle="Saved" />;
  }
  return (
    <SavedLegRemoval>
      <FoldableBets rows={byService.rows}>
        {(rows) => <BetsList items={[...rows, ...onDevice.rows]} itemRenderer={drawRow} testID="my-saved-bets-list" />}
      </FoldableBets>
    </SavedLegRemoval>
  );
}
