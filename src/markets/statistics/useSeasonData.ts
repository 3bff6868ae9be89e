import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { seasonDataActions } from '../model/statistics/statisticsSlices';

/** Loads the teams' rankings once. Until they are there the teams stand without a number. */
export function useSeasonDataAPI() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  useRequestFor('season', {
    start: () => methods[HostType.IPS].getSeasonData.fetch(),
    onSuccess: (answer) => answer && dispatch(seasonDataActions.receiveSeasonData(answer)),
  });
}

export function UseSeasonDataOrchestration() {
  useSeasonDataAPI();
  return null;
}
