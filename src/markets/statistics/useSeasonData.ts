import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { seasonDataActions } from '../model/statisticsSlices';

/** Loads the teams' rankings once. Without them the teams stand without a number. */
export function useSeasonDataAPI() {
  const { store, methods } = useDependencies();
  const { getSeasonData } = methods[HostType.IPS];
  useEffect(() => {
    getSeasonData.fetch().promise.then(
      (answer) => answer && store.dispatch(seasonDataActions.receiveSeasonData(answer)),
      () => undefined,
    );
  }, [store, getSeasonData]);
}

export function UseSeasonDataOrchestration() {
  useSeasonDataAPI();
  return null;
}
