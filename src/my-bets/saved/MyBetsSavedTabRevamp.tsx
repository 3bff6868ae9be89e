import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useVisit } from '#/config/rendering/useVisit';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { selectSavedBetsRows } from './savedBetRecords';
import { savedBetsRevampActions } from '../model/savedBetsRevampSlice';
import { BetsList } from '../rows/BetsList';
import { myBetsRowRender } from '../rows/myBetsRowRender';
import { FoldableBets } from '../rows/withLegs/FoldableBets';
import { getNetworkErrorStatus } from '../screen/getNetworkErrorStatus';
import { MyBetsEmptyState } from '../screen/MyBetsEmptyState';
import { MyBetsFailed } from '../screen/MyBetsFailed';
import { MyBetsSkeleton } from '../screen/MyBetsSkeleton';
import { SavedLegRemoval } from './SavedLegRemoval';

/** Asks for the saved bets each time that their tab is shown; those of the last time show meanwhile. */
function useSavedBets() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const answer = useAnswerFor(String(useVisit()), {
    start: () => methods[HostType.SBS].getSavedBets.fetch(),
    onSuccess: (savedBets) => dispatch(savedBetsRevampActions.saveBets(savedBets)),
  });
  return { ...answer, rows: useStateSelector(selectSavedBetsRows) };
}

/** The bets that the customer keeps for later. */
export function MyBetsSavedTabRevamp() {
  const { rows, isLoading, hasFailed, error, askAgain } = useSavedBets();
  if (rows.length === 0) {
    if (isLoading) return <MyBetsSkeleton />;
    if (hasFailed) return <MyBetsFailed status={getNetworkErrorStatus(error)} onRetry={askAgain} />;
    return <MyBetsEmptyState tabTitle="Saved" />;
  }
  return (
    <SavedLegRemoval>
      <FoldableBets rows={rows}>
        {(items) => <BetsList items={items} itemRenderer={myBetsRowRender} testID="my-saved-bets-list" />}
      </FoldableBets>
    </SavedLegRemoval>
  );
}
