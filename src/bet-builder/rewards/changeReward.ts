import { flushAmounts } from '#/betslip/wager/useAmountText';
import { BetInputField } from '#/store/maths/betInput';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { getBetStateKeyFromBetCombinationImpl, type ObpBetKey } from '../model/bets/betIds';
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

type RewardToApply = Pick<ObpBetReward, 'id' | 'type' | 'amount' | 'numberOfTokens'>;

/** A bet that nobody has put money on may hold a reward's last token: it gives way. */
const freeToken =
  ({ storeKey }: ObpBetKey, { id, numberOfTokens }: RewardToApply): AppThunk =>
  (dispatch, getState) => {
    const { obp } = getState();
    const holders = listBets(obp.betCombinations[storeKey]).flatMap((bet) => {
      const key = bet.appliedRewardId === id && getBetStateKeyFromBetCombinationImpl(storeKey, bet, obp);
      return key || [];
    });
    if (holders.length < numberOfTokens) return;
    for (const key of holders) if (!getWager(getState(), key)?.decimal) dispatch(removeRewardFromBet(key));
  };

/** A bonus bet brings its amount along where nobody has typed one: that goes with it again. */
export const applyRewardToBet =
  (betKey: ObpBetKey, reward: RewardToApply, wager?: Wager): AppThunk =>
  (dispatch, getState) => {
    const { decimal, updatedBy = EntryValueUpdatedBy.REWARD } = wager ?? getWager(getState(), betKey) ?? {};
    dispatch(freeToken(betKey, reward));
    dispatch(obpActions.applyReward({ betKey, id: reward.id }));
    const text = decimal || (reward.type === 'BONUS_BET' ? reward.amount : '');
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
