import { requiredSetting } from '#/config/settings/settings';
import type { AdaptiveTokenContent } from '#/rewards/model/rewardKinds';
import type { Gift } from '../../world/book/bookTypes.ts';
import { boostOf } from '../../world/book/rewardRules.ts';
import { tileOf } from '../wire/pictures.ts';

/** "$10 Bonus Bet" */
export function describeGift({ kind, amount = 0, percent = 0, lead = 0 }: Gift): string {
  const dollars = `$${amount / 100}`;
  switch (kind) {
    case 'BONUS_BET':
      return `${dollars} Bonus Bet`;
    case 'PROFIT_BOOST':
      return `${percent}% Profit Boost`;
    case 'LIVE_PROFIT_BOOST':
      return `${percent}% Live Profit Boost`;
    case 'BOOST_BUILDER':
      return 'Boost Builder';
    case 'EARLY_WIN':
      return `Early Win with a lead of ${lead}`;
    case 'SWEEPSTAKE':
      return 'Sweepstake Entry';
    case 'ADAPTIVE':
      return `Second Chance up to ${dollars}`;
    case 'NO_SWEAT':
      return `No Sweat Bet up to ${dollars}`;
    case 'BET_BACK':
      return `Bet Back Token up to ${dollars}`;
  }
}

/** What a reward is worth, under the name that its kind has for it. */
export function valueOf(gift: Gift): { balance?: number; generosity?: number } {
  const generosity = boostOf(gift);
  if (generosity > 0) return { generosity };
  return gift.kind === 'BONUS_BET' ? { balance: (gift.amount ?? 0) / 100 } : {};
}

/** The words of a kind that the app doesn't know: they come with the reward itself. */
export const secondChance: AdaptiveTokenContent = {
  betslipName: 'Second Chance',
  title: 'Second Chance',
  titleDestructuredPart1: 'Second Chance',
  titleDestructuredPart2: 'Token',
  group: {
    title: 'Second Chance Tokens',
    iconUrl: tileOf('2x', '#5b3a9e'),
    learnMoreUrl: `https://${requiredSetting('USA_DOMAIN')}/promotions`,
    howItWorksBullets: ['Choose the token on your betslip.', 'If the bet loses, its stake comes back as a bonus bet.'],
    rewardUsedTag: 'Second Chance',
  },
};
