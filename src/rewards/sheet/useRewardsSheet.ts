import { EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { RewardAnnotationRecord } from '#/markets/rows/parts/RewardAnnotation';
import { withRewardIds } from '../model/rewardOrder';
import { generosityShowcaseAnalytics } from './generosityShowcaseAnalytics';
import { useGetSortedRewardTokens } from './useGetSortedRewardTokens';

export interface RewardsSheetState {
  isVisible: boolean;
  rewards: RewardAnnotationRecord['rewards'];
  /** Of the place that has opened it. */
  module: string;
}

export const CLOSED_REWARDS_SHEET: RewardsSheetState = { isVisible: false, rewards: [], module: '' };

/** What a press on a reward does: whoever keeps the sheet's state is told it. */
export const createOpenRewardSheet =
  (analytics: Pick<Analytics, 'log'>, setSheet: (sheet: RewardsSheetState) => void, competition?: string) =>
  (rewards: RewardsSheetState['rewards'], module: string) => {
    const event = EventNames.REWARDS_CONTEXTUAL_OPENED;
    generosityShowcaseAnalytics(analytics, { event, module, competition, rewardsCount: rewards.length });
    setSheet({ isVisible: true, rewards, module });
  };

/** The properties of the sheet that shows rewards where they can be used. */
export function useRewardsSheet(
  sheet: RewardsSheetState,
  setSheet: (sheet: RewardsSheetState) => void,
  competition?: string,
) {
  const { analytics } = useDependencies();
  const { isVisible, module, rewards } = sheet;
  function onClose() {
    const event = EventNames.REWARDS_CONTEXTUAL_CLOSED;
    generosityShowcaseAnalytics(analytics, { event, module, competition, rewardsCount: rewards.length });
    // The sheet still shows them on its way down.
    setSheet({ ...sheet, isVisible: false });
  }
  const shown = withRewardIds(
    useGetSortedRewardTokens(),
    rewards.map(({ id }) => id),
  );
  return { isVisible, module, combinedRewardsAndXSellWallets: shown, onClose };
}
