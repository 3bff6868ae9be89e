import type { FeatureFlags } from '#/config/flags/flagTypes';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { RootState } from '#/store/storeTypes';
import { getProductReplacements, resolveProductForAccountWeb } from './accountWeb';
import { applyDevelopmentOverrides } from './developmentOverrides';
import { DEFAULT_ENVIRONMENT_HOSTS } from './environmentHosts';
import { type EnvironmentFlag, HostType } from './hostTypes';
import type { HostTable } from './mockServer';
import { getCountryFromSportsbookRegion } from './regions';

export interface HostQuestion {
  hosts: HostTable;
  host: HostType;
  /** Absent until the store exists. */
  state?: RootState;
  /** Ask for this region instead of the customer's. */
  stateOverride?: string;
  storage: AppStorage;
  envFlag: EnvironmentFlag;
  featureFlags?: FeatureFlags;
  /** The route that an account page is opened for. */
  route?: string;
}

/** The base address of a role, or the empty text. Nothing is kept: region and product may change at any time. */
export function resolveHost(question: HostQuestion): string {
  const { hosts, host, state, stateOverride, storage, envFlag, featureFlags, route } = question;
  const region = (state && getSportsbookRegion(state)) ?? '';
  const countryHosts = DEFAULT_ENVIRONMENT_HOSTS[getCountryFromSportsbookRegion(region)];
  let template = applyDevelopmentOverrides(host, featureFlags, storage, countryHosts) ?? hosts[host];
  if (!template) return '';
  if (host === HostType.ACCOUNT_WEB && state) {
    const product = resolveProductForAccountWeb(state, route, featureFlags);
    const { replaceString, replaceValue } = getProductReplacements(product, envFlag, region);
    template = template.replace(replaceString, replaceValue);
  }
  return template.replace('{STATE}', (stateOverride || region).toLowerCase());
}
