import { BetInputField } from '#/store/maths/betInput';
import type { AppThunk } from '#/store/storeTypes';
import { getBetStateKeyFromBetCombinationImpl } from '../model/bets/betIds';
import { listBets } from '../model/bets/byBet';
import { RewardStatus } from '../model/builderRewards';
import { EntryValueUpdatedBy } from '../model/entries/entryValue';
import { obpActions } from '../model/obpSlice';
import { listRewards } from '../model/rewards/listRewards';
import { getEntryValueFromBetKey } from '../model/selectors/betslipSelectors';
import { removeRewardFromBet } from './changeReward';

/**
 * A reward that its bet can't have any more leaves it, and takes the wager that it wrote along. Of a bonus bet that was
 * partly used elsewhere, that wager is what is left: the customer has put no money of their own on it.
 */
export const updateAppliedRewards = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { storeKey = '', betCombinations, rewards: offeredRewards } = state.obp;
  const offered = offeredRewards[storeKey];
  if (!offered) return;
  const takenIds: string[] = [];
  for (const bet of listBets(betCombinations[storeKey])) {
    const betKey = getBetStateKeyFromBetCombinationImpl(storeKey, bet, state.obp);
    if (!betKey || bet.appliedRewardId === undefined) continue;
    const rewards = listRewards({ bet, offered, takenIds, isUsingBonusFunds: false });
    const reward = rewards.find(({ status }) => status === RewardStatus.APPLIED);
    // Of two tokens one may have been used meanwhile.
    if (!reward || takenIds.filter((id) => id === reward.id).length >= reward.numberOfTokens) {
      dispatch(removeRewardFromBet(betKey));
      continue;
    }
    takenIds.push(reward.id);
    const wager = getEntryValueFromBetKey(state, betKey)?.WAGER;
    const isWrittenByBonusBet = reward.type === 'BONUS_BET' && wager?.updatedBy === EntryValueUpdatedBy.REWARD;
    if (isWrittenByBonusBet && (wager.decimal ?? 0) > reward.amount) {
      const text = String(reward.amount);
      dispatch(obpActions.changeBetFieldByReward({ betKey, inputField: BetInputField.WAGER, text }));
    }
  }
};
