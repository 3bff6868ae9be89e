import { flushAmounts } from '#/betslip/wager/useAmountText';
import { BetInputField } from '#/store/maths/betInput';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { getBetStateKeyFromBetCombinationImpl, isSameBetKey, type ObpBetKey } from '../model/bets/betIds';
import { listBets } from '../model/bets/byBet';
import { type ObpBetReward, RewardStatus } from '../model/builderRewards';
import { type EntryField, EntryValueUpdatedBy } from '../model/entries/entryValue';
import { obpActions } from '../model/obpSlice';
import { getEntryValueFromBetKey } from '../model/selectors/betslipSelectors';

type Wager = Pick<EntryField, 'decimal' | 'updatedBy'>;

const { WAGER } = BetInputField;
const getWager = (state: RootState, betKey: ObpBetKey): Wager | undefined =>
  getEntryValueFromBetKey(state, betKey)?.WAGER;

/** What the customer has typed stays; what a reward has written would now cost their own money. */
export const removeRewardFromBet =
  (betKey: ObpBetKey): AppThunk =>
  (dispatch, getState) => {
    const { decimal, updatedBy = EntryValueUpdatedBy.REWARD } = getWager(getState(), betKey) ?? {};
    dispatch(obpActions.removeReward({ betKey }));
    const text = updatedBy === EntryValueUpdatedBy.REWARD || !decimal ? '' : String(decimal);
    dispatch(obpActions.changeBetField({ betKey, inputField: WAGER, text, updatedBy }));
  };

/** A bet that nobody has put money on may still hold a reward: it must not be paid for with it later. */
const takeFromOtherBets =
  (betKey: ObpBetKey, rewardId: string): AppThunk =>
  (dispatch, getState) => {
    const { obp } = getState();
    for (const bet of listBets(obp.betCombinations[betKey.storeKey])) {
      const key = getBetStateKeyFromBetCombinationImpl(betKey.storeKey, bet, obp);
      if (!key || bet.appliedRewardId !== rewardId || isSameBetKey(key, betKey)) continue;
      if (!getWager(getState(), key)?.decimal) dispatch(removeRewardFromBet(key));
    }
  };

/** A bonus bet brings its amount along where nobody has typed one: that goes with it again. */
export const applyRewardToBet =
  (betKey: ObpBetKey, { id, type, amount }: Pick<ObpBetReward, 'id' | 'type' | 'amount'>, wager?: Wager): AppThunk =>
  (dispatch, getState) => {
    const { decimal, updatedBy = EntryValueUpdatedBy.REWARD } = wager ?? getWager(getState(), betKey) ?? {};
    dispatch(takeFromOtherBets(betKey, id));
    dispatch(obpActions.applyReward({ betKey, id }));
    const text = decimal || (type === 'BONUS_BET' ? amount : '');
    const writtenBy = decimal ? updatedBy : EntryValueUpdatedBy.REWARD;
    dispatch(obpActions.changeBetField({ betKey, inputField: WAGER, text: String(text), updatedBy: writtenBy }));
  };

export const toggleRewardOfBet =
  (betKey: ObpBetKey, reward: ObpBetReward): AppThunk =>
  (dispatch) => {
    // The wager may just have been typed.
    flushAmounts();
    const isApplied = reward.status === RewardStatus.APPLIED;
    dispatch(isApplied ? removeRewardFromBet(betKey) : applyRewardToBet(betKey, reward));
  };
