/*
 * A thunk that goes through the bets of the betslip and toggles each selected reward that isn't a
 * bonus bet. The keys are listed once from the state at the start, and each key then leads to its
 * bet and that bet's selected reward.
 */
import { isBonusBetReward } from '#/rewards/model/rewardKinds';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import type { AppThunk } from '#/store/storeTypes';
import { toggleReward } from '../../model/betRewards/toggleReward';
import type { BetslipState } from '../../model/betslipTypes';
import { PARLAY_BET_KEY, SGP_MULTI_BET_KEY } from '../../model/entries/betKeys';
import { getBetFromBetKey } from '../../model/selectors/betLookup';

/**
 * The first two keys are fixed and listed whether or not there is such a bet; the others come one
 * per entry in the state.
 */
const listBetKeys = ({ selections, sameGameParlay, roundRobin, teaser }: BetslipState): BetKey[] => [
  PARLAY_BET_KEY,
  SGP_MULTI_BET_KEY,
  ...Object.keys(selections).map((marketSelectionId) => ({ id: BetStateId.SINGLE, marketSelectionId }) as const),
  ...Object.keys(sameGameParlay).map((eventId) => ({ id: BetStateId.SAME_GAME, eventId }) as const),
  ...Object.keys(roundRobin.bets).map((betType) => ({ id: BetStateId.ROUND_ROBIN, betType }) as const),
  ...Object.values(teaser.bets).map(({ groupId }) => ({ id: BetStateId.TEASER, groupId }) as const),
];

/** Bonus funds go with bonus bets only: the other rewards leave the bets that they are on. */
export const dropRewardsBesideBonusFunds = (): AppThunk => (dispatch, getState) => {
  for (const betKey of listBetKeys(getState().betslip)) {
    // The state is read anew for each key, so a bet is judged after the toggles before it.
    const reward = getSelectedBetReward(getBetFromBetKey(betKey)(getState()));
    if (reward && !isBonusBetReward(reward)) dispatch(toggleReward(betKey, String(reward.id)));
  }
};
