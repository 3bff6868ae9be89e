import { asCopyKey } from '#/config/copy/QVLocalisedString';
import type { RewardOption } from '../../model/promotionRecord';

/** "$5 Bonus Bet", "2 x 30% Profit Boosts" */
export function getRewardOptionTitle({ type, numberOfTokens = 1, generosity = 0, balance = 0 }: RewardOption): string {
  const key = (form: 'titleSingular' | 'titleMulti') => asCopyKey(`generosity.${type}.chooseYourRewardPromo.${form}`);
  return QVLocalisedString(
    { quantity: numberOfTokens, one: key('titleSingular'), other: key('titleMulti') },
    {
      numOfRewards: numberOfTokens,
      percentage: type === 'PROFIT_BOOST' ? generosity : 0,
      value: type === 'BONUS_BET' ? balance : 0,
    },
  );
}
