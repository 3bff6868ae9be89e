import type { Customer, Gift } from '../../world/book/bookTypes.ts';
import { giveReward } from '../../world/book/customerBook.ts';
import type { World } from '../../world/worldTypes.ts';
import { bookmakerOf, customerBookOf, worldState } from '../service.ts';

const gift: Gift = { kind: 'BONUS_BET', amount: 1_000 };

interface Referral {
  friend: Customer;
  referrer: Customer;
  joinedAt: number;
}
/** Those whose friend has yet to bet. */
const openReferrals = worldState(() => new Set<Referral>());

/** For a customer whose account has just been opened. */
export function noteReferral(world: World, friend: Customer, referrerId: string | undefined) {
  const referrer = customerBookOf(world)
    .all()
    .find(({ customerId }) => String(customerId) === referrerId);
  if (referrer && referrer !== friend) openReferrals(world).add({ friend, referrer, joinedAt: world.clock.now() });
}

/** With the friend's first bet both have earned it. */
export function settleReferrals(world: World) {
  for (const referral of openReferrals(world)) {
    const { friend, referrer, joinedAt } = referral;
    // A busy world gives new customers a past.
    const ownBets = bookmakerOf(world)
      .betsOf(friend)
      .filter(({ placedAt }) => placedAt >= joinedAt);
    if (ownBets.length === 0) continue;
    openReferrals(world).delete(referral);
    for (const customer of [friend, referrer]) giveReward(customer, gift, world.clock.now());
  }
}
