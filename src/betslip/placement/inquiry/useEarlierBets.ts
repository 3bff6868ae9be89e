import { useEffect, useEffectEvent } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getUserId } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

/** What has become of the bets that the customer was last here with. */
export function useEarlierBets(followEarlierBets: (dependencies: Dependencies, customerId: string) => void) {
  const dependencies = useDependencies();
  const customerId = useStateSelector(getUserId);
  const resume = useEffectEvent((id: string) => followEarlierBets(dependencies, id));
  useEffect(() => {
    if (customerId !== undefined) resume(String(customerId));
  }, [customerId]);
}
