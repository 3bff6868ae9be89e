import { useEffect, useEffectEvent } from 'react';
import { filter } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getUserId } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

interface PlacementFollower {
  followEarlierBets(dependencies: Dependencies, customerId: string): void;
  forgetKnownBets(dependencies: Dependencies): void;
}

/** What has become of the bets that the customer was last here with. */
export function useEarlierBets({ followEarlierBets, forgetKnownBets }: PlacementFollower) {
  const dependencies = useDependencies();
  const customerId = useStateSelector(getUserId);
  const resume = useEffectEvent((id: string) => followEarlierBets(dependencies, id));
  useEffect(() => {
    if (customerId !== undefined) resume(String(customerId));
  }, [customerId]);

  const { observe$ } = dependencies.storage;
  const forget = useEffectEvent(() => forgetKnownBets(dependencies));
  useEffect(() => {
    const news$ = observe$.pipe(filter(({ isOfOtherTab = false }) => isOfOtherTab));
    const subscription = news$.subscribe(() => forget());
    return () => subscription.unsubscribe();
  }, [observe$]);
}
