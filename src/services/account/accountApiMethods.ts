import { HostType } from '#/config/environment/hostTypes';
import { entriesWith } from '../documents/readAnswer';
import { getServerTime } from '../http/answers';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import { allAccountWallets, transformWalletsResponse, xSellBonusAccountTypes } from './wallets';

interface WalletsAnswer {
  aggregated_values: Parameters<typeof transformWalletsResponse>[0];
}

interface WalletLocations {
  locations: { location: string; active: boolean }[];
}

/** The customer's money and connection. */
export function accountApiMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, { host: HostType.ACCOUNT_API, accountRequest: true });
  return {
    getConnectionInfo: {
      fetch: () =>
        get('/client/connection-info', { requiresAuth: true }, (answer: ServiceResponse<{ ip_address?: string }>) => ({
          ip: answer.data.ip_address ?? '',
          serverTime: getServerTime(answer),
        })),
    },
    getWalletLocations: {
      fetch: () => get<WalletLocations>('/account/wallet/locations', { requiresAccountAuth: true }),
    },
    getWallets: {
      fetch: () =>
        post(
          '/account/wallet/wallets',
          { aggregates: allAccountWallets, accounts: xSellBonusAccountTypes },
          { requiresAccountAuth: true },
          (answer: ServiceResponse<WalletsAnswer>) => ({
            wallets: transformWalletsResponse(entriesWith(answer.data.aggregated_values, 'account_type', 'balance')),
            serverTime: getServerTime(answer),
          }),
        ),
    },
  };
}
