import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { ObpBetReward } from '../../model/betRewards/builderRewards';

const drawings = {
  BONUS_BET: 'bonusBetIcon',
  PROFIT_BOOST: 'profitBoostArrow',
  BOOST_BUILDER: 'profitBoostArrow',
} as const;

/** Marks the amount that a reward pays or raises. */
export const RewardInField = ({ type }: Pick<ObpBetReward, 'type'>) => (
  <Icon name={drawings[type]} size={26} fill="contentStrong" />
);
