import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import type { transformData } from '#/services/betting/sibMethods';
import { getRunnerId } from '#/store/core/getRunnerId';

export type NewOdds = ReturnType<typeof transformData>;

interface Leg {
  marketId: string;
  selectionId: number;
}

const REPRICING_INTERVAL_IN_MS = 5_000;

/**
 * What these legs pay, each and together; asked for anew with each change of them, and while they show, as prices move
 * and markets close and open again. The last prices stay until the next ones come, and go only with a failure.
 */
export function useGetNewOdds(legs: readonly Leg[]): NewOdds | undefined {
  const { methods } = useDependencies();
  const { data, isErrored, makeManualRequest } = usePollingAPI<NewOdds>(
    () =>
      methods[HostType.SIB].getImplyBetsDataForEditedBettingOpportunity.fetch(
        legs.map(({ marketId, selectionId }) => ({ marketId, selectionId })),
      ),
    REPRICING_INTERVAL_IN_MS,
    legs.length > 0,
  );
  const [odds, setOdds] = useState(data);
  if (data && data !== odds) setOdds(data);
  if (isErrored && odds) setOdds(undefined);

  const subject = legs.map(getRunnerId).join();
  const asked = useRef(subject);
  const askAnew = useEffectEvent(() => void makeManualRequest());
  useEffect(() => {
    if (asked.current === subject) return;
    asked.current = subject;
    askAnew();
  }, [subject]);
  return odds;
}
