/*
 * Answers price requests for a list of markets, after checking the application key and the body,
 * in the format toMarketPrice gives.
 */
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
    // Only the exact text "1" asks for price history; "true" or a missing value does not.
    const hasHistory = call.query.priceHistory === '1';
    return findOpenMarkets(call.world, marketIds).map((market) => toMarketPrice(call.world, market, hasHistory));
  },
});
