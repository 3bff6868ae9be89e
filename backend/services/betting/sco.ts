import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { HeaderName } from '#/services/http/headerNames';
import { readInput } from '../../refusal.ts';
import type { Bet } from '../../world/book/bookTypes.ts';
import { bookmakerOf, requireApplicationKey, requireSession, service } from '../service.ts';
import { BET_DELAY_IN_SECONDS, cashOutTokenOf, isUnderWay } from './cashOutRules.ts';

const betId = v.pipe(v.union([v.number(), v.string()]), v.transform(Number));
const cashOut = v.object({
  /** In dollars. */
  quote: v.number(),
  betDelay: v.optional(v.number()),
  cashOutToken: v.optional(v.string()),
  betId,
});
const voiding = v.object({ tokenRef: v.string(), betId });

const closedStatuses: Partial<Record<Bet['state'], string>> = {
  cashedOut: 'DUPLICATE_CASHOUT',
  settled: 'BET_CLOSED',
  voidedWithToken: 'BET_CLOSED',
};

export const cashOutService = service(HostType.SCO, {
  'POST /api/sports/fixedodds/transactional/v1.0/cashoutBet': (call) => {
    requireApplicationKey(call);
    const { customer } = requireSession(call);
    const request = readInput(cashOut, call.body);
    const bookmaker = bookmakerOf(call.world);
    const bet = bookmaker.betsOf(customer).find((candidate) => candidate.betId === request.betId);
    if (!bet) return { respStatus: 'ACCESS_DENIED' };
    const closed = closedStatuses[bet.state];
    if (closed) return { respStatus: closed };
    if (request.betDelay !== BET_DELAY_IN_SECONDS) return { respStatus: 'INVALID_BET_DELAY' };
    if (bookmaker.quoteCashOut(customer, bet.betId) === undefined) return { respStatus: 'QUOTE_UNAVAILABLE' };
    const accepted = Math.round(request.quote * 100);
    const isGood = accepted > 0 && request.cashOutToken === cashOutTokenOf(bet);
    const paid = isGood ? bookmaker.cashOut(customer, bet.betId, accepted) : undefined;
    return { respStatus: paid === undefined ? 'INVALID_QUOTE' : 'SUCCESS' };
  },

  'POST /api/sports/fixedodds/transactional/v1.0/voidBetToken': (call) => {
    requireApplicationKey(call);
    const { customer } = requireSession(call);
    const request = readInput(voiding, call.body);
    if (!call.headers[HeaderName.GEOLOCATION_TOKEN]) return { respStatus: 'ACCESS_DENIED' };
    const bookmaker = bookmakerOf(call.world);
    const bet = bookmaker.betsOf(customer).find((candidate) => candidate.betId === request.betId);
    if (!bet) return { respStatus: 'ACCESS_DENIED' };
    if (bet.state !== 'open') return { respStatus: 'BET_CLOSED' };
    if (!isUnderWay(bet)) return { respStatus: 'NOT_ELIGIBLE' };
    const payout = bookmaker.voidWithToken(customer, bet.betId, Number(request.tokenRef));
    return payout === undefined
      ? { respStatus: 'TOKEN_BET_CONFLICT' }
      : { respStatus: 'SUCCESS', tokenValue: payout / 100 };
  },
});
