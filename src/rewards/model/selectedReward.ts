import type { EntryValue } from '#/store/maths/betInput';
import { isBonusBetReward, isBoostRewardWithOdds, type Reward } from './rewardKinds';

export type RewardListName =
  | 'profitBoosts'
  | 'liveProfitBoosts'
  | 'noSweatTokens'
  | 'earlyWins'
  | 'boostBuilders'
  | 'bonusBets'
  | 'sweepstakes'
  | 'adaptiveTokens';

/** The lists name the rewards of each kind, the soonest expiry first. */
export interface BetRewardData extends Partial<Record<RewardListName, string[]>> {
  rewards: Record<string, Reward>;
  /** Id of the reward applied to the bet. */
  selectedReward?: string;
  /** The leg that an early-win token is applied to. */
  selectedRewardLeg?: { marketId: string; selectionId?: number };
  /** The customer has chosen one that has ended, say, or was used elsewhere: the bet goes without, once they agree. */
  isRewardLost?: boolean;
  /** Priced while nobody was logged in: what the customer has chosen is there again with the first price after a log-in. */
  isForNobody?: boolean;
}

export interface BetWithRewards {
  entryValue: EntryValue;
  numLines: number;
  rewardData?: BetRewardData;
}

export function getSelectedBetReward(bet: Pick<BetWithRewards, 'rewardData'> | undefined): Reward | undefined {
  const rewardData = bet?.rewardData;
  return rewardData?.selectedReward ? rewardData.rewards[rewardData.selectedReward] : undefined;
}

export function getSelectedBetBoostedReward(bet: Pick<BetWithRewards, 'rewardData'> | undefined) {
  const reward = getSelectedBetReward(bet);
  return isBoostRewardWithOdds(reward) ? reward : undefined;
}

/** A bonus bet that pays the whole wager pays no fee, and none falls due. In dollars. */
export const isPaidByBonusBet = (wager: number, bonusBet: number | undefined) =>
  bonusBet !== undefined && wager <= bonusBet;

/** The wager of one line is compared, as the services do. */
export function isBetFullyCoveredByBonusBet(bet: BetWithRewards): boolean {
  const reward = getSelectedBetReward(bet);
  const wager = bet.entryValue.WAGER?.decimal;
  return isBonusBetReward(reward) && wager !== undefined && isPaidByBonusBet(wager, reward.balance);
}
