import { BetInputField } from '#/store/maths/betInput';
import type { AppThunk } from '#/store/storeTypes';
import type { ObpBetKey } from '../model/bets/betIds';
import type { BuilderReward } from '../model/builderRewards';
import { EntryValueUpdatedBy } from '../model/entries/entryValue';
import { obpActions } from '../model/obpSlice';

interface CurrentWager {
  betKey: ObpBetKey;
  /** In dollars. */
  wager?: number;
  updatedBy?: EntryValueUpdatedBy;
}

const { WAGER } = BetInputField;

/** A bonus bet brings its amount along where nobody has typed one: that goes with it again. */
export const applyRewardToBet =
  ({ betKey, reward, wager, updatedBy }: CurrentWager & { reward: BuilderReward }): AppThunk =>
  (dispatch) => {
    dispatch(obpActions.applyReward({ betKey, id: reward.id }));
    const text = wager || (reward.type === 'BONUS_BET' ? reward.amount : '');
    const writtenBy = wager && updatedBy ? updatedBy : EntryValueUpdatedBy.REWARD;
    dispatch(obpActions.changeBetField({ betKey, inputField: WAGER, text: String(text), updatedBy: writtenBy }));
  };

/** What the customer has typed stays; what a reward has written would now cost their own money. */
export const removeRewardFromBet =
  ({ betKey, wager, updatedBy = EntryValueUpdatedBy.REWARD }: CurrentWager): AppThunk =>
  (dispatch) => {
    dispatch(obpActions.removeReward({ betKey }));
    const text = updatedBy === EntryValueUpdatedBy.REWARD || !wager ? '' : String(wager);
    dispatch(obpActions.changeBetField({ betKey, inputField: WAGER, text, updatedBy }));
  };
