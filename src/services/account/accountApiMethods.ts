import { HostType } from '#/config/environment/hostTypes';
import { getServerTime } from '../http/answers';
import type { WalletLocation } from '#/store/session/sessionActions';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import { allAccountWallets, type BalanceEntry, transformWalletsResponse, xSellBonusAccountTypes } from './wallets';

interface WalletsAnswer {
  aggregated_values: (BalanceEntry & { account_type: string })[];
}

interface WalletLocations {
  locations: WalletLocation[];
}

/** The customer's money and connection. */
export function accountApiMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, { host: HostType.ACCOUNT_API, accountRequest: true });
  return {
    getConnectionInfo: {
      fetch: () =>
        get(
          '/client/connection-info',
          { needs: {}, requiresAuth: true },
          (answer: ServiceResponse<{ ip_address?: string }>) => ({
            ip: answer.data.ip_address ?? '',
            serverTime: getServerTime(answer),
          }),
        ),
    },
    getWalletLocations: {
      fetch: () =>
        get<WalletLocations>('/account/wallet/locations', {
          needs: { locations: [{ location: 'any' }] },
          requiresAccountAuth: true,
        }),
    },
    getWallets: {
      fetch: () =>
        post(
          '/account/wallet/wallets',
          { aggregates: allAccountWallets, accounts: xSellBonusAccountTypes },
          {
            needs: { aggregated_values: [{ account_type: 'any', balance: 'any' }] },
            requiresAccountAuth: true,
            onlyAsks: true,
          },
          (answer: ServiceResponse<WalletsAnswer>) => ({
            wallets: transformWalletsResponse(answer.data.aggregated_values),
            serverTime: getServerTime(answer),
          }),
        ),
    },
  };
}
