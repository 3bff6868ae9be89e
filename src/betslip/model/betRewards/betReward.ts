import { BetInputedValuesUpdatedBy, BetInputField, type BetKey, type EntryValue } from '#/store/maths/betInput';
import {
  isBonusBetReward,
  isBoostRewardWithOdds,
  isEarlyWinReward,
  isNoSweatTokenReward,
  type Reward,
} from '#/rewards/model/rewardKinds';
import { type BetRewardData, getSelectedBetReward } from '#/rewards/model/selectedReward';
import { isSameRunner } from '../bets/runners';
import type { Bet, BetLeg, BetslipState } from '../betslipTypes';
import { listBets } from '../entries/betEntries';
import { betEntryValueUpdater, bonusBetEntryValueUpdater, emptyEntryValue } from '../entries/betEntryValueUpdater';
import { validateBetInput } from '../entries/validateBetInput';

type SelectedReward = Pick<BetRewardData, 'selectedReward' | 'selectedRewardLeg'>;

/** The rewards that pay a stake rather than raise a price. */
export const isNonBoostedWallet = (reward: Reward) => isNoSweatTokenReward(reward) || isBonusBetReward(reward);

/** The customer's choice among the rewards of a new pricing answer; nothing when it is no longer on offer. */
export function validateSelectedReward(
  rewards: BetRewardData['rewards'],
  selectedReward: string | undefined,
  selectedRewardLeg: SelectedReward['selectedRewardLeg'],
): SelectedReward {
  const reward = selectedReward === undefined ? undefined : rewards[selectedReward];
  if (!reward) return {};
  if (!selectedRewardLeg) return { selectedReward };
  const eligibleRunners = isEarlyWinReward(reward) ? reward.eligibleRunners : undefined;
  const isEligible = !eligibleRunners || eligibleRunners.some((runner) => isSameRunner(runner, selectedRewardLeg));
  return isEligible ? { selectedReward, selectedRewardLeg } : {};
}

export const isWrittenByBonusBet = ({ WAGER }: EntryValue) => WAGER?.updatedBy === BetInputedValuesUpdatedBy.BONUS_BET;

/** In dollars; nothing while no bonus bet is on the bet. */
export function getBonusBetBalance(bet: Bet): number | undefined {
  const reward = getSelectedBetReward(bet);
  return isBonusBetReward(reward) ? reward.balance : undefined;
}

/** A wager that only a bonus bet wrote goes with it, or with the boost that took its place: the customer never typed it. */
export const hasLostBonusBet = ({ rewardData, entryValue }: Bet, next: SelectedReward) =>
  isWrittenByBonusBet(entryValue) && next.selectedReward !== rewardData.selectedReward;

/** The ids of the rewards that are applied on the betslip, one for each bet. */
export const listSelectedRewards = (betslip: BetslipState): string[] =>
  listBets(betslip).flatMap(({ rewardData }) => rewardData.selectedReward || []);

export interface RewardToggle {
  betKey: BetKey;
  rewardId: string;
  /** True odds of the bet, without a boost. */
  decimalOdds: number | undefined;
  /** The leg that an early-win token is for. */
  selectedLeg?: BetLeg;
}

/** Puts a reward on the bet, or takes it off again. Works on a draft of the store. */
export function toggleBetReward(bet: Bet, { rewardId, decimalOdds, selectedLeg }: Omit<RewardToggle, 'betKey'>) {
  const { rewardData } = bet;
  if (rewardData.selectedReward === rewardId && !selectedLeg) {
    delete rewardData.selectedReward;
    delete rewardData.selectedRewardLeg;
    bet.entryValue = bonusBetEntryValueUpdater({ decimalOdds, selection: bet });
    return;
  }
  const reward = rewardData.rewards[rewardId];
  if (!reward) return;
  rewardData.selectedReward = rewardId;
  rewardData.selectedRewardLeg = selectedLeg;
  if (isBoostRewardWithOdds(reward)) {
    bet.entryValue = betEntryValueUpdater(bet, { inputField: BetInputField.WAGER, decimalOdds }).entryValue;
  } else if (isNonBoostedWallet(reward)) {
    const amount = isBonusBetReward(reward) ? reward.balance : undefined;
    bet.entryValue = bonusBetEntryValueUpdater({ decimalOdds, amount, selection: bet });
  }
}

export interface RewardsDrawerClosing {
  betKey: BetKey;
  /** What the bet's fields held when the drawer opened. */
  initialEntryValue?: EntryValue;
  updatedSelectedRewardId?: string;
  updatedSelectedRewardLeg?: BetLeg;
  /** True odds of the bet as they are now: the price may have moved while the drawer was open. */
  decimalOdds?: number;
}

/** Undoes what was only tried in the rewards drawer. Works on a draft of the store. */
export function restoreBetReward(bet: Bet, closing: RewardsDrawerClosing) {
  const { rewardData } = bet;
  const { initialEntryValue, updatedSelectedRewardId, updatedSelectedRewardLeg, decimalOdds } = closing;
  const restored = validateSelectedReward(rewardData.rewards, updatedSelectedRewardId, updatedSelectedRewardLeg);
  rewardData.selectedReward = restored.selectedReward;
  rewardData.selectedRewardLeg = restored.selectedRewardLeg;

  // While the drawer was open the reward may have gone, and with it the money for the wager that it wrote.
  const isWagerPaid = initialEntryValue !== undefined && restored.selectedReward === updatedSelectedRewardId;
  const entryValue = initialEntryValue ?? bet.entryValue;
  if (!isWagerPaid && isWrittenByBonusBet(entryValue)) {
    bet.entryValue = emptyEntryValue(entryValue);
    return;
  }
  // An error may be about the limits of a reward that is off the bet now.
  const field = entryValue.TO_WIN?.errorType ? BetInputField.TO_WIN : BetInputField.WAGER;
  const validated = validateBetInput({ ...bet, entryValue }, field);
  bet.entryValue = betEntryValueUpdater(validated, { inputField: BetInputField.WAGER, decimalOdds }).entryValue;
}
