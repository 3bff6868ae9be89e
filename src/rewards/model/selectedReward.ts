import { BetInputField, type EntryValue } from '#/store/maths/betInput';
import { isBonusBetReward, isBoostRewardWithOdds, type Reward, type RewardType } from './rewardKinds';

/** The kinds that a bet on the betslip can have, in the order in which they are shown, and its list for each. */
export const rewardLists = {
  SWEEPSTAKE: 'sweepstakes',
  PROFIT_BOOST: 'profitBoosts',
  LIVE_PROFIT_BOOST: 'liveProfitBoosts',
  BONUS_BET: 'bonusBets',
  NO_SWEAT: 'noSweatTokens',
  BOOST_BUILDER: 'boostBuilders',
  EARLY_WIN: 'earlyWins',
  ADAPTIVE: 'adaptiveTokens',
} as const satisfies Record<Exclude<RewardType, 'BET_BACK'>, string>;
export type BetRewardType = keyof typeof rewardLists;
export type RewardListName = (typeof rewardLists)[BetRewardType];

/** The amount of a bet that each kind has a say in. What a bet wins with it isn't for the customer to write. */
export const rewardedAmounts: Readonly<Record<RewardType, BetInputField | undefined>> = {
  BONUS_BET: BetInputField.WAGER,
  NO_SWEAT: BetInputField.WAGER,
  PROFIT_BOOST: BetInputField.TO_WIN,
  LIVE_PROFIT_BOOST: BetInputField.TO_WIN,
  BOOST_BUILDER: BetInputField.TO_WIN,
  EARLY_WIN: BetInputField.TO_WIN,
  BET_BACK: undefined,
  SWEEPSTAKE: undefined,
  ADAPTIVE: undefined,
};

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
