/*
 * Works out where the casino's lobby, game launcher and jackpot service are for an environment and
 * a region. Two tables of sites, production and certification, are filled as the module loads, so
 * a missing domain setting fails at import, not at the first game. Lobby and launcher share one
 * lookup, which keeps both on the same site; the jackpot address is put together separately and
 * doesn't use the tables.
 */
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

type SitesByRegion = Partial<Record<string, CasinoSite>> & { default: CasinoSite };

/**
 * Keys are looked up in lower case. The entry for Ontario follows the partner's regions, so it
 * wins should that list ever hold "on" too.
 */
function sitesUnder(prefix: string): SitesByRegion {
  const partner = siteOn(`casino.${prefix}${requiredSetting('PARTNER_CASINO_DOMAIN')}`);
  return {
    ...Object.fromEntries(ashkaroCasinoRegions.map((region) => [region, partner])),
    on: siteOn(`casino.${prefix}${requiredSetting('CANADA_DOMAIN')}`),
    default: siteOn(`casino.${prefix}${requiredSetting('USA_DOMAIN')}`),
  };
}

const productionSites = sitesUnder('');
const certificationSites: SitesByRegion = {
  ...sitesUnder('cert.'),
  // Ontario's test launcher doesn't stand beside its lobby.
  on: {
    lobbyUrl: `https://casino.cert.${requiredSetting('CANADA_DOMAIN')}`,
    launcherUrl: requiredSetting('CANADA_CERT_CASINO_LAUNCHER'),
  },
};

/**
 * Staging counts as production here. CERT, QA and ACCTEST are what is left for the certification
 * sites once mocks and dev stacks are dealt with.
 */
const isProduction = (target: EnvironmentFlag) => target === EnvironmentFlag.PROD || target === EnvironmentFlag.STAGING;

/**
 * In PROD, region "ON" becomes "on" and finds the Canadian site; a region without an entry gets
 * the default one. Mocks and dev stacks return before the tables and disregard the region.
 */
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

export const getLauncherBaseUrl = ({ runtimeEnv, region }: CasinoPlace) =>
  findCasinoSite(runtimeEnv, region).launcherUrl;

/** The address that starts a game. */
export const getGameUrl = (place: CasinoPlace, gameId: string) => encodeURI(`${getLauncherBaseUrl(place)}/${gameId}`);

/** For whoever shows jackpots: nothing else is asked there. A developer's own casino has no such service. */
export function getApiBaseUrl({ runtimeEnv: { target }, region }: CasinoPlace): string | undefined {
  if (isMockEnvironment(target)) return getMockServiceAddress(MockService.CASINO);
  if (target === EnvironmentFlag.DEVSTACK) return undefined;
  const state = region.toLowerCase();
  if (!isProduction(target)) return `https://${state}.casino-api.cert.${requiredSetting('USA_DOMAIN')}`;
  // The region is part of the host here, so "NJ" gives nj.casino-api before the US domain, and
  // "ON" gives on.casino-api before the Canadian one.
  return `https://${state}.casino-api.${requiredSetting(state === 'on' ? 'CANADA_DOMAIN' : 'USA_DOMAIN')}`;
}
