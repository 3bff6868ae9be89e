/*
 * Remembers a bet as it was when the drawer's hook first ran, and offers three ways to end the
 * trial of a reward. Restoring and dropping both go through one closing action, which differs in
 * what it carries; keeping just logs, since the bet already holds the choice.
 */
import { useState } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { BetInputedValuesUpdatedBy, type BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getModule } from '../../analytics/getModule';
import { getEventLabel, getRewardTypeForAnalytics } from '../../analytics/rewardDetails';
import { betslipActions } from '../../model/betslipSlice';
import type { RewardsDrawerClosing } from '../../model/betRewards/betReward';
import { getBetFromBetKey, getTrueDecimalOdds } from '../../model/selectors/betLookup';
import { flushAmounts } from '../../wager/useAmountText';

/** Rewards are tried on the bet itself, so whoever leaves without keeping one gets the bet back as it was. */
export function useRewardTrial(betKey: BetKey) {
  const { analytics, store } = useDependencies();
  const dispatch = useStoreDispatch();
  const bet = useStateSelector(getBetFromBetKey(betKey));
  // The initial state is taken on the first render alone, so later changes to the bet leave this
  // snapshot untouched.
  const [before] = useState(bet);
  const reward = getSelectedBetReward(bet);
  const describeEvent = () => ({ module: getModule(store.getState()), eventCategory: EventCategories.BETSLIP });

  /** An amount that has just been typed goes with the rest. */
  function close(closing: Omit<RewardsDrawerClosing, 'betKey' | 'decimalOdds'>) {
    flushAmounts();
    // Read from the store after the flush, not from the render, whose values may predate the
    // amount just flushed.
    const decimalOdds = getTrueDecimalOdds(store.getState(), betKey);
    dispatch(betslipActions.closeRewardsDrawer({ betKey, decimalOdds, ...closing }));
  }
  function restore() {
    const { selectedReward, selectedRewardLeg } = before?.rewardData ?? {};
    // Without a selection id there is no leg to go back to; otherwise just the two ids are passed
    // on.
    const leg =
      selectedRewardLeg?.selectionId === undefined
        ? undefined
        : { marketId: selectedRewardLeg.marketId, selectionId: selectedRewardLeg.selectionId };
    close({
      initialEntryValue: before?.entryValue,
      updatedSelectedRewardId: selectedReward,
      updatedSelectedRewardLeg: leg,
    });
  }
  function keep() {
    const rewardType = getRewardTypeForAnalytics(reward);
    analytics.log(EventNames.BETSLIP_REWARDS_ADDED, {
      ...describeEvent(),
      rewardType,
      eventLabel: getEventLabel(reward?.type),
    });
  }
  function dropReward() {
    analytics.log(EventNames.BETSLIP_REWARDS_NOT_ADDED, describeEvent());
    // What counts is who set the wager before the trial: one the customer had typed is handed
    // back, another is left undefined.
    const isTyped = before?.entryValue.WAGER?.updatedBy === BetInputedValuesUpdatedBy.USER;
    close({ initialEntryValue: isTyped ? before?.entryValue : undefined });
  }
  return { hasReward: reward !== undefined, restore, keep, dropReward };
}
