import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { isBoostRewardWithOdds } from '#/rewards/model/rewardKinds';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { calculateBoostedToWin } from '../model/selectors/betslipTotals';

/** The winnings of a bet that a reward has a say in; nothing for any other, where the customer can write them. */
export function useRewardedToWin(betKey: BetKey) {
  const bet = useStateSelector(getBetFromBetKey(betKey));
  const reward = getSelectedBetReward(bet);
  if (!bet || !reward) return undefined;
  const plain = bet.entryValue.TO_WIN?.decimal;
  const icon = generosityIconMap[reward.type].iconName;
  if (isBoostRewardWithOdds(reward)) return { value: calculateBoostedToWin(bet), before: plain, icon };
  return reward.type === 'EARLY_WIN' ? { value: plain, icon } : undefined;
}
