import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useHasValueChanged } from '#/config/rendering/useHasValueChanged';
import { betslipPricingSteps$, type PricingStep, repricings$ } from './repricings';

/** True once for each reason to price again. Failures count those of the steps, or else of the whole betslip. */
export function useRepricingTrigger(steps$?: Observable<PricingStep>): boolean {
  const { store } = useDependencies();
  const [count, setCount] = useState(0);
  useEffect(() => {
    const repricings = repricings$(store, steps$ ?? betslipPricingSteps$(store));
    const subscription = repricings.subscribe(() => setCount((current) => current + 1));
    return () => subscription.unsubscribe();
  }, [store, steps$]);
  return useHasValueChanged(count);
}
