/*
 * Pays out bets before they are settled, either at a quoted cash-out amount or by spending a token
 * that voids the bet. Both routes look for the bet among those of the session's customer and
 * report a refusal as a respStatus in a normal answer. Amounts are dollars on the wire and cents
 * inside.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { HeaderName } from '#/services/http/headerNames';
import { readInput } from '../../refusal.ts';
import { bookmakerOf, requireApplicationKey, requireSession, service } from '../service.ts';
import { cashOut, isUnderWay } from './cashOutRules.ts';

/**
 * The id arrives as text and becomes a number, since it is compared with === against the numeric
 * ids of the bets.
 */
const betId = v.pipe(v.string(), v.digits(), v.transform(Number));
const cashOutRequest = v.object({
  /** In dollars. */
  quote: v.number(),
  betDelay: v.optional(v.number()),
  cashOutToken: v.optional(v.string()),
  betId,
});
const voiding = v.object({ tokenRef: v.string(), betId });

export const cashOutService = service(HostType.SCO, {
  'POST /api/sports/fixedodds/transactional/v1.0/cashoutBet': async (call) => {
    requireApplicationKey(call);
    const { customer } = requireSession(call);
    const request = readInput(cashOutRequest, call.body);
    const bet = bookmakerOf(call.world)
      .betsOf(customer)
      .find((candidate) => candidate.betId === request.betId);
    if (!bet) return { respStatus: 'ACCESS_DENIED' };
    // Rounding is needed because 19.99 * 100 gives 1998.9999999999998, which has to become 1999
    // cents. The result replaces the dollar quote in the request passed on.
    const quote = Math.round(request.quote * 100);
    return { respStatus: await cashOut(call, customer, bet, { ...request, quote }) };
  },

  'POST /api/sports/fixedodds/transactional/v1.0/voidBetToken': (call) => {
    requireApplicationKey(call);
    const { customer } = requireSession(call);
    const request = readInput(voiding, call.body);
    if (!call.headers[HeaderName.GEOLOCATION_TOKEN]) return { respStatus: 'ACCESS_DENIED' };
    const bookmaker = bookmakerOf(call.world);
    const bet = bookmaker.betsOf(customer).find((candidate) => candidate.betId === request.betId);
    if (!bet) return { respStatus: 'ACCESS_DENIED' };
    // A closed bet is reported as such before the question whether it is under way comes up.
    if (bet.state !== 'open') return { respStatus: 'BET_CLOSED' };
    if (!isUnderWay(bet)) return { respStatus: 'NOT_ELIGIBLE' };
    // An undefined payout means the token wasn't taken for this bet. A payout of 0 would still
    // count as a success.
    const payout = bookmaker.voidWithToken(customer, bet.betId, Number(request.tokenRef));
    return payout === undefined
      ? { respStatus: 'TOKEN_BET_CONFLICT' }
      : { respStatus: 'SUCCESS', tokenValue: payout / 100 };
  },
});
