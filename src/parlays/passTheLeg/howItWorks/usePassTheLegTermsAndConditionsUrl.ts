import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';

const usualTerms = `https://${PRIMARY_WEB_HOST}/promotions/PTLSTATIC`;

/** Nothing where the experiment runs and names no address. */
export function usePassTheLegTermsAndConditionsUrl(): string | undefined {
  const payload = useFeatureFlag(Multivariant.PLIM_PASS_THE_LEG_TERMS_AND_CONDITIONS_URL);
  return payload ? payload.url : usualTerms;
}
