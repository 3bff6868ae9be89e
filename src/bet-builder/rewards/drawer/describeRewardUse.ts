import { Decimal } from 'decimal.js';
import { type ObpBetReward, RewardStatus } from '../../model/builderRewards';

/** Whether the reward is spoken for, by the bet in question or by another one; of several tokens also how many are. */
export function describeRewardUse(reward: ObpBetReward, isSelected: boolean): string | undefined {
  const { status, numberOfTokens, numberOfTokensInUse } = reward;
  const usedElsewhere = Math.max(0, numberOfTokensInUse - (status === RewardStatus.APPLIED ? 1 : 0));
  if (!isSelected && usedElsewhere === 0 && status !== RewardStatus.APPLIED_TO_OTHER) return undefined;
  const word = QVLocalisedString(`generosity.betslip.${isSelected ? 'selectedTag' : 'inUseTag'}`);
  if (numberOfTokens === 1) return word;
  const amountInUse = usedElsewhere + (isSelected ? 1 : 0);
  return `${word} ${QVLocalisedString('generosity.betslip.amountInUseTag', { amountInUse, amount: numberOfTokens })}`;
}

/** In dollars: what a bonus bet has left when it has paid for the wager. */
export const getBonusBetRemainingAmount = ({ type, amount }: ObpBetReward, wager: number | undefined) =>
  type === 'BONUS_BET' && wager ? Math.max(0, new Decimal(amount).minus(wager).toNumber()) : 0;
