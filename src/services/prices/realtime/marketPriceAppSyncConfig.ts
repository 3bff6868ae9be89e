import { EnvironmentCountry, EnvironmentFlag } from '#/config/environment/hostTypes';
import { getMockServiceAddress, isMockEnvironment } from '#/config/environment/mockServer';
import { MockService } from '#/config/environment/mockService';
import { optionalSetting, type SettingName } from '#/config/settings/settings';

/** Where a managed GraphQL service listens, and the key that opens it. */
export interface AppSyncConfig {
  /** For queries. "{REGION}" stands for the betting region in lower case. */
  aws_appsync_graphqlEndpoint: string;
  /** For subscriptions; without it the address follows from the one for queries. */
  aws_appsync_wssEndpoint?: string;
  aws_appsync_region: string;
  /** "API_KEY" or "PIR_AUTH_KEY": the header in which the key travels. */
  aws_appsync_authenticationType: string;
  aws_appsync_apiKey: string;
}

function createConfig(address: string, cloudRegion: string, key: SettingName): AppSyncConfig {
  const endpoint = `${address}/graphql`;
  return {
    aws_appsync_graphqlEndpoint: endpoint,
    aws_appsync_wssEndpoint: `${endpoint.replace(/^http/, 'ws')}/realtime`,
    aws_appsync_region: cloudRegion,
    aws_appsync_authenticationType: 'PIR_AUTH_KEY',
    aws_appsync_apiKey: optionalSetting(key),
  };
}

const production: EnvironmentFlag[] = [EnvironmentFlag.PROD, EnvironmentFlag.STAGING, EnvironmentFlag.CERT];

/** Canada has one price service for all its environments. */
export function marketPriceAppSyncConfig(target: EnvironmentFlag, country: string | undefined): AppSyncConfig {
  const host = (domain: SettingName, prefix = '') =>
    `https://price-updates.{REGION}.${prefix}${optionalSetting(domain)}`;
  if (isMockEnvironment(target)) {
    return createConfig(getMockServiceAddress(MockService.MARKET_PRICES), 'us-east-1', 'PRICES_NONPROD_KEY');
  }
  if (country === EnvironmentCountry.CANADA) {
    return createConfig(host('CANADA_DOMAIN'), 'ca-west-1', 'PRICES_PROD_KEY');
  }
  if (production.includes(target)) return createConfig(host('USA_DOMAIN'), 'us-east-2', 'PRICES_PROD_KEY');
  return createConfig(host('USA_DOMAIN', 'qa.'), 'us-east-1', 'PRICES_NONPROD_KEY');
}
