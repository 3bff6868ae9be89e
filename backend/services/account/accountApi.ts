import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { readInput } from '../../refusal.ts';
import { playableBalance } from '../../world/book/customerBook.ts';
import { bookmakerOf, findSession, regionOf, requireSession, service } from '../service.ts';
import { DEFAULT_REGION } from '../regions/regions.ts';

const walletsRequest = v.object({ aggregates: v.array(v.string()), accounts: v.array(v.string()) });

export const accountApiService = service(HostType.ACCOUNT_API, {
  'POST /account/wallet/wallets': (call) => {
    const { wallets } = requireSession(call).customer;
    const { aggregates } = readInput(walletsRequest, call.body);
    const cents: Partial<Record<string, number>> = {
      SPORTSBOOK_PLAYABLE: playableBalance(wallets),
      CASINO_PLAYABLE: playableBalance(wallets),
      USER_SPORTSBOOK_DEPOSIT: wallets.deposit,
      SHARED_WINNINGS: wallets.winnings,
      USER_SPORTSBOOK_BONUS: wallets.bonus,
    };
    return {
      aggregated_values: aggregates.map((type) => ({
        account_type: type,
        currency: 'USD',
        balance: (cents[type] ?? 0) / 100,
      })),
    };
  },

  'GET /account/wallet/locations': (call) => {
    const { customer } = requireSession(call);
    const current = regionOf(call) || DEFAULT_REGION;
    const betIn = bookmakerOf(call.world)
      .betsOf(customer)
      .flatMap(({ region }) => region ?? []);
    return {
      locations: [...new Set([current, ...betIn])].map((location) => ({ location, active: location === current })),
    };
  },

  'GET /client/connection-info': (call) => {
    findSession(call);
    return { ip_address: '127.0.0.1' };
  },
});
