import { useEffect, useEffectEvent, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { transformData } from '#/services/betting/sibMethods';
import { getRunnerId } from '#/store/core/getRunnerId';

export type NewOdds = ReturnType<typeof transformData>;

interface Leg {
  marketId: string;
  selectionId: number;
}

/**
 * What these legs pay, each and together; asked for anew with each change of them. The last prices stay until the next
 * ones come, and go only with a failure.
 */
export function useGetNewOdds(legs: readonly Leg[]): NewOdds | undefined {
  const { methods } = useDependencies();
  const { data, isErrored, makeRequest, cancelRequest } = useAPI<NewOdds>();
  const [odds, setOdds] = useState(data);
  if (data && data !== odds) setOdds(data);
  if (isErrored && odds) setOdds(undefined);

  const ask = useEffectEvent(() => {
    const selections = legs.map(({ marketId, selectionId }) => ({ marketId, selectionId }));
    if (selections.length === 0) return;
    void makeRequest(() => methods[HostType.SIB].getImplyBetsDataForEditedBettingOpportunity.fetch(selections));
  });
  const stop = useEffectEvent(() => cancelRequest());
  const subject = legs.map(getRunnerId).join();
  useEffect(() => {
    ask();
    return () => stop();
  }, [subject]);
  return odds;
}
