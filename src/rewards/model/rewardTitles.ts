import { asCopyKey } from '#/config/copy/QVLocalisedString';
import { dollarFormatter } from '#/store/maths/money';
import type { RewardOrXSellWallet } from './rewardKinds';
import { getSweepstakeFlagProperties } from './sweepstakeProperties';

/** What a reward is worth, where its name follows; the empty text for one that has no value of its own. */
export function formatRewardsOrXSellValue(reward: RewardOrXSellWallet): string {
  switch (reward.type) {
    case 'BONUS_BET':
    case 'USER_CASINO_BONUS':
    case 'USER_RACING_BONUS':
    case 'PROFIT_BOOST':
    case 'LIVE_PROFIT_BOOST':
      return getRewardsCardTitleForReward(reward).title;
    case 'BOOST_BUILDER':
      return reward.generosity ? `${reward.generosity}%` : '';
    case 'EARLY_WIN':
      return reward.offset ? QVLocalisedString('generosity.EARLY_WIN.betslip.value', { amount: reward.offset }) : '';
    case 'NO_SWEAT':
    case 'BET_BACK':
    case 'SWEEPSTAKE':
    case 'ADAPTIVE':
      return '';
  }
}

/** What a reward is worth or does, in large letters, and what it is. */
export function getRewardsCardTitleForReward(reward: RewardOrXSellWallet): { title: string; subtitle: string } {
  const copyOf = (part: string, params = {}) =>
    QVLocalisedString(asCopyKey(`generosity.${reward.type}.rewardsCard.${part}`), params);
  switch (reward.type) {
    case 'BONUS_BET':
    case 'USER_CASINO_BONUS':
    case 'USER_RACING_BONUS':
      return {
        title: dollarFormatter(reward.balance, Number.isInteger(reward.balance) ? 0 : 2),
        subtitle: copyOf('subtitle'),
      };
    case 'PROFIT_BOOST':
    case 'LIVE_PROFIT_BOOST':
      return { title: `${reward.generosity}%`, subtitle: copyOf('subtitle') };
    case 'EARLY_WIN':
      return { title: copyOf('title', { offset: reward.offset }), subtitle: copyOf('subtitle') };
    case 'ADAPTIVE': {
      const { titleDestructuredPart1, titleDestructuredPart2 = '', title = '' } = reward.content ?? {};
      return { title: titleDestructuredPart1 ?? title, subtitle: titleDestructuredPart2 };
    }
    case 'SWEEPSTAKE': {
      const texts = getSweepstakeFlagProperties()?.rewardsCard;
      return { title: texts?.title ?? copyOf('title'), subtitle: texts?.subtitle ?? copyOf('subtitle') };
    }
    case 'BOOST_BUILDER':
    case 'NO_SWEAT':
    case 'BET_BACK':
      return { title: copyOf('title'), subtitle: copyOf('subtitle') };
  }
}
