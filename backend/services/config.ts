/*
 * Serves two fixed documents, whatever region or name the address holds.
 */
import { HostType } from '#/config/environment/hostTypes';
import type { StaticConfig } from '#/config/staticConfig/staticConfigTypes';
import { service } from './service.ts';

/** One document for all regions; operations could write another for each. */
const staticConfig: StaticConfig = {
  coreWebviewTrustedDomains: ['127.0.0.1', 'localhost'],
  recentlyPlayedCasino: false,
};

/**
 * The time is in milliseconds, so logged-out customers have prices refreshed every five seconds.
 */
const pollingConfig = {
  [HostType.SMP]: { getMarketPrices: { prod: { refreshTimeInMs: { loggedOut: 5000 } } } },
};

export const configService = service(HostType.CONFIG, {
  'GET /static/:region.json': () => staticConfig,
  'GET /pollingConfig/:name.json': () => pollingConfig,
});
