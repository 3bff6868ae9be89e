import { requiredSetting } from '#/config/settings/settings';
import { EnvironmentFlag } from './hostTypes';
import { getMockServiceAddress, isMockEnvironment } from './mockServer';
import { MockService } from './mockService';
import { ashkaroCasinoRegions } from './regions';
import type { RuntimeEnv } from './runtimeEnvTypes';

interface CasinoSite {
  /** Answers what games there are. */
  lobbyUrl: string;
  /** Plays them: the game's id follows. */
  launcherUrl: string;
}

const siteOn = (host: string): CasinoSite => ({
  lobbyUrl: `https://${host}`,
  launcherUrl: `https://launcher.${host}`,
});

function sitesUnder(prefix: string): Partial<Record<string, CasinoSite>> & { default: CasinoSite } {
  const partner = siteOn(`casino.${prefix}${requiredSetting('PARTNER_CASINO_DOMAIN')}`);
  return {
    ...Object.fromEntries(ashkaroCasinoRegions.map((region) => [region, partner])),
    on: siteOn(`casino.${prefix}${requiredSetting('CANADA_DOMAIN')}`),
    default: siteOn(`casino.${prefix}${requiredSetting('USA_DOMAIN')}`),
  };
}

const productionSites = sitesUnder('');
const certificationSites = sitesUnder('cert.');

const isProduction = (target: EnvironmentFlag) => target === EnvironmentFlag.PROD || target === EnvironmentFlag.STAGING;

function findCasinoSite({ target, devstackName }: CasinoPlace['runtimeEnv'], region: string): CasinoSite {
  if (isMockEnvironment(target)) {
    const address = getMockServiceAddress(MockService.CASINO);
    return { lobbyUrl: address, launcherUrl: `${address}/launcher` };
  }
  if (target === EnvironmentFlag.DEVSTACK) {
    return siteOn(`devstack-${devstackName ?? ''}.casino.${requiredSetting('USA_DOMAIN')}`);
  }
  const sites = isProduction(target) ? productionSites : certificationSites;
  return sites[region.toLowerCase()] ?? sites.default;
}

/** Of the container: which casino the customer would play in. */
export interface CasinoPlace {
  region: string;
  runtimeEnv: Pick<RuntimeEnv, 'target' | 'devstackName'>;
}

export const getLobbyBaseUrl = ({ runtimeEnv, region }: CasinoPlace) => findCasinoSite(runtimeEnv, region).lobbyUrl;

/** The address that starts a game. */
export const getGameUrl = ({ runtimeEnv, region }: CasinoPlace, gameId: string) =>
  encodeURI(`${findCasinoSite(runtimeEnv, region).launcherUrl}/${gameId}`);
