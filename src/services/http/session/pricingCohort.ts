import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';

const STRAIGHTS_PARLAYS_DIFF_PRICING_KEY = 'x-ccs';
export const SGP_DIFF_PRICING_KEY = 'x-cc';

interface PricingCohort {
  key: typeof STRAIGHTS_PARLAYS_DIFF_PRICING_KEY | typeof SGP_DIFF_PRICING_KEY;
  cohortName: string;
}

const CANDIDATES = [
  {
    key: STRAIGHTS_PARLAYS_DIFF_PRICING_KEY,
    flag: Flag.VORN_ENABLE_STRAIGHTS_PARLAYS_DIFF_PRICING,
    cohort: Multivariant.VORN_STRAIGHTS_PARLAYS_DIFF_PRICING_COHORTS,
  },
  {
    key: SGP_DIFF_PRICING_KEY,
    flag: Flag.VORN_ENABLE_SGP_DIFF_PRICING,
    cohort: Multivariant.VORN_SGP_DIFF_PRICING_COHORTS,
  },
] as const;

/** The group of customers whose prices this one gets; read anew for each request, as experiments may change. */
export function getFirstEnabledCohort(): PricingCohort | undefined {
  for (const { key, flag, cohort } of CANDIDATES) {
    const payload = QVFeatureFlags.get(flag) && QVFeatureFlags.get(cohort);
    if (payload && payload.cohortName) return { key, cohortName: payload.cohortName };
  }
  return undefined;
}

/** As the services read it. */
export const encodeCohort = ({ cohortName }: PricingCohort) =>
  btoa(String.fromCodePoint(...new TextEncoder().encode(cohortName)));
