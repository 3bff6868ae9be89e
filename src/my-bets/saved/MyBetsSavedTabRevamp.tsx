import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useRetryOnline } from '#/navigation/frame/useRetryOnline';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { SavedBet } from '#/services/savedBets/savedBetMethods';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { MyBetsRow } from '../model/rows/rowTypes';
import { selectSavedBetsRows } from './savedBetRecords';
import { savedBetsRevampActions } from '../model/savedBetsRevampSlice';
import { BetsList } from '../rows/BetsList';
import { myBetsRowRender } from '../rows/myBetsRowRender';
import { getNetworkErrorStatus } from '../screen/getNetworkErrorStatus';
import { MyBetsEmptyState } from '../screen/MyBetsEmptyState';
import { MyBetsFailed } from '../screen/MyBetsFailed';
import { MyBetsSkeleton } from '../screen/MyBetsSkeleton';
import { SavedLegRemoval } from './SavedLegRemoval';

/** Asks for the saved bets each time that their tab is shown; those of the last time show meanwhile. */
function useSavedBets() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const { data, error, isErrored, isSuccess, makeRequest, cancelRequest } = useAPI<{ savedBets?: SavedBet[] }>();
  const ask = () => void makeRequest(() => methods[HostType.SBS].getSavedBets.fetch());
  const askFirst = useEffectEvent(ask);
  const stop = useEffectEvent(() => cancelRequest());
  useEffect(() => {
    askFirst();
    return () => stop();
  }, []);
  useEffect(() => {
    if (data) dispatch(savedBetsRevampActions.saveBets(data));
  }, [data, dispatch]);
  return { rows: useStateSelector(selectSavedBetsRows), isLoading: !isErrored && !isSuccess, error, refetch: ask };
}

const drawRow = (row: MyBetsRow) => <SavedLegRemoval key={row.key}>{myBetsRowRender(row)}</SavedLegRemoval>;

/** The bets that the customer keeps for later. */
export function MyBetsSavedTabRevamp() {
  const { rows, isLoading, error, refetch } = useSavedBets();
  useRetryOnline(Boolean(error), refetch);
  if (error) return <MyBetsFailed status={getNetworkErrorStatus(error)} onRetry={refetch} />;
  if (rows.length === 0) return isLoading ? <MyBetsSkeleton /> : <MyBetsEmptyState tabTitle="Saved" />;
  return <BetsList items={rows} itemRenderer={drawRow} testID="my-saved-bets-list" />;
}
