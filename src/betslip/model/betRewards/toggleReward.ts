import type { BetKey } from '#/store/maths/betInput';
import type { AppThunk } from '#/store/storeTypes';
import { betslipActions } from '../betslipSlice';
import type { BetLeg } from '../betslipTypes';
import { getTrueDecimalOdds } from '../selectors/betLookup';

/** Puts a reward on the bet in place of any other; pressed again, it takes the reward off. */
export const toggleReward =
  (betKey: BetKey, rewardId: string, selectedLeg?: BetLeg): AppThunk =>
  (dispatch, getState) => {
    const decimalOdds = getTrueDecimalOdds(getState(), betKey);
    dispatch(betslipActions.toggleReward({ betKey, rewardId, decimalOdds, selectedLeg }));
  };
