import type { Gift } from '../../world/book/bookTypes.ts';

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
