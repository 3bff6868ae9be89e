import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { readInput } from '../../refusal.ts';
import { requireApplicationKey, service } from '../service.ts';
import { findOpenMarkets, toMarketPrice } from '../wire/markets.ts';

const priceRequest = v.object({ marketIds: v.array(v.string()) });

export const smpService = service(HostType.SMP, {
  'POST /api/sports/fixedodds/readonly/v1/getMarketPrices': (call) => {
    requireApplicationKey(call);
    const { marketIds } = readInput(priceRequest, call.body);
    const hasHistory = call.query.priceHistory === '1';
    return marketIds.map((marketId) => {
      const [market] = findOpenMarkets(call.world, [marketId]);
      // Of a market that is over, also one that is long forgotten, the client hears just that.
      return market ? toMarketPrice(call.world, market, hasHistory) : { marketId, marketStatus: 'CLOSED' };
    });
  },
});
