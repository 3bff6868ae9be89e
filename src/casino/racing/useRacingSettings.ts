import { useDependencies } from '#/config/dependencies/DependencyContext';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { getMockServiceAddress, isMockEnvironment } from '#/config/environment/mockServer';
import { MockService } from '#/config/environment/mockService';
import { Flag } from '#/config/flags/flag';
import { requiredSetting } from '#/config/settings/settings';
import { getRacingXSell } from '#/config/staticConfig/siteDataSelectors';
import type { CrossSellSettings } from '#/config/staticConfig/siteDataTypes';
import { useStateSelector } from '#/store/useStateSelector';

/** Any other environment has the production site. */
const sites = {
  [EnvironmentFlag.CERT]: 'RACING_CERT_HOST',
  [EnvironmentFlag.QA]: 'RACING_QA_HOST',
} as const;

function getRacingSite(target: EnvironmentFlag): string {
  if (isMockEnvironment(target)) return getMockServiceAddress(MockService.RACING);
  const isStagingOnProd = target === EnvironmentFlag.PROD && QVFeatureFlags.get(Flag.VORN_RACING_STAGING_ON_PROD);
  const ownSite = target in sites ? sites[target as keyof typeof sites] : 'RACING_PROD_HOST';
  return requiredSetting(isStagingOnProd ? 'RACING_STAGING_HOST' : ownSite);
}

/** How the customer's region hands over to the racing product, with the page to open there; nothing where it doesn't. */
export function useRacingSettings(pathExtension?: string): (CrossSellSettings & { webLink: string }) | undefined {
  const { target } = useDependencies().runtimeEnv;
  const settings = useStateSelector(getRacingXSell);
  const site = getRacingSite(target);
  return settings && { ...settings, webLink: pathExtension ? `${site}/${pathExtension}` : site };
}
