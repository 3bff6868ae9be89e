/*
 * Prices the bets that can be made from a set of selections. The request is checked, flattened to
 * a plain list of runners and handed to implyBets with the bookmaker, the customer if there is
 * one, and the fee.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { PRICEPOLICY, SCOPE } from '#/services/documents/implyBets';
import { readInput } from '../../refusal.ts';
import { bookmakerOf, countryOf, findSession, requireApplicationKey, service } from '../service.ts';
import { feeOf } from './fees.ts';
import { implyBets } from './impliedBets.ts';

const query = v.object({
  scope: v.optional(v.picklist(Object.values(SCOPE))),
  pricePolicy: v.optional(v.picklist(Object.values(PRICEPOLICY))),
});
const runner = v.object({ marketId: v.string(), selectionId: v.number() });
/**
 * Up to 25 legs, each read for one runner. An empty list passes this check.
 */
const body = v.object({
  betLegs: v.pipe(
    v.array(v.object({ legType: v.literal('SIMPLE_SELECTION'), betRunners: v.tuple([v.object({ runner })]) })),
    v.maxLength(25),
  ),
});

export const pricingService = service(HostType.SIB, {
  'POST /api/sports/fixedodds/transactional/v1/implyBets': (call) => {
    requireApplicationKey(call);
    const country = countryOf(call);
    const { scope } = readInput(query, call.query);
    // The country travels with each runner, since what is on offer can depend on it.
    const runners = readInput(body, call.body).betLegs.map(({ betRunners: [first] }) => ({ ...first.runner, country }));
    // A session is optional here: without one the customer is undefined and prices can still be
    // asked for.
    return implyBets(bookmakerOf(call.world), findSession(call)?.customer, runners, scope, feeOf(call));
  },
});
