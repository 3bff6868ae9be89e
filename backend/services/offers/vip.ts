import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { HeaderName } from '#/services/http/headerNames';
import { readInput, Refusal } from '../../refusal.ts';
import { stakeOf } from '../../world/book/bookmaker.ts';
import type { Customer } from '../../world/book/bookTypes.ts';
import { bookmakerOf, requireSession, service, type ServiceCall } from '../service.ts';

/** Who has staked this much is invited. */
const stakeOfVips = 50_000;

function customerOf(call: ServiceCall): Customer {
  if (!call.headers[HeaderName.PERSONALIZATION]) throw new Refusal(400, 'The personalization header is missing.');
  return requireSession(call).customer;
}

export const vipService = service(HostType.VIP, {
  'GET /v1/users/:userId/onboarding/eligibility': (call) => {
    const customer = customerOf(call);
    if (call.params.userId !== String(customer.customerId)) throw new Refusal(404, 'There is no such customer.');
    const staked = bookmakerOf(call.world)
      .betsOf(customer)
      .reduce((sum, bet) => sum + stakeOf(bet), 0);
    return { isEligible: staked >= stakeOfVips && !customer.isVip };
  },
  'POST /v1/users/onboarding/attestation': (call) => {
    const customer = customerOf(call);
    const { agreed } = readInput(v.object({ agreed: v.boolean() }), call.body);
    if (agreed) customer.isVip = true;
    return { agreed };
  },
});
