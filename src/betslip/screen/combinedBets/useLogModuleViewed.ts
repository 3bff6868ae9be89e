/*
 * Logs that a kind of bet was shown on the betslip.
 */
import { useEffect } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';

/** The customer sees that kind of bet on the betslip. */
export function useLogModuleViewed(eventLabel: 'normal_parlay' | 'sgp' | 'sgp_plus') {
  const { analytics } = useDependencies();
  // Runs after mounting and again if the label or analytics changes. Other renders log nothing,
  // but a new mount logs anew.
  useEffect(() => {
    analytics.log(EventNames.BETSLIP_MODULE_VIEWED, () => ({
      eventCategory: EventCategories.BET,
      eventLabel,
      module: 'betslip',
    }));
  }, [analytics, eventLabel]);
}
