import type { Customer, Reward } from '../../world/book/bookTypes.ts';
import type { World } from '../../world/worldTypes.ts';

/** A reward that a promotion or game may give. */
export type Gift = Pick<Reward, 'kind' | 'amount' | 'percent'>;

const week = 7 * 24 * 3_600_000;

/** The betslip offers it from now on. */
export function give(world: World, { customerId, rewards }: Customer, gift: Gift): Reward {
  const rewardId = Math.max(customerId * 100, ...rewards.map((reward) => reward.rewardId)) + 1;
  const reward = { ...gift, rewardId, expiresAt: world.clock.now() + week, isUsed: false };
  rewards.push(reward);
  return reward;
}

/** "$10 Bonus Bet" */
export function describeGift({ kind, amount = 0, percent = 0 }: Gift): string {
  const dollars = `$${amount / 100}`;
  switch (kind) {
    case 'BONUS_BET':
      return `${dollars} Bonus Bet`;
    case 'PROFIT_BOOST':
      return `${percent}% Profit Boost`;
    case 'NO_SWEAT':
      return `No Sweat Bet up to ${dollars}`;
    case 'BET_BACK':
      return `Bet Back Token up to ${dollars}`;
  }
}

/** What a reward is worth, under the name that its kind has for it. */
export function valueOf({ kind, amount = 0, percent = 0 }: Gift): { balance?: number; generosity?: number } {
  if (kind === 'PROFIT_BOOST') return { generosity: percent };
  return kind === 'BONUS_BET' ? { balance: amount / 100 } : {};
}
