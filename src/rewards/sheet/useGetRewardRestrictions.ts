import { useState } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { GetRewardAnnotation, RewardAnnotationRecord } from '#/markets/rows/parts/RewardAnnotation';
import { useStateSelector } from '#/store/useStateSelector';
import { useQvProFeatureFlag } from '../membership/useQvProFeatureFlag';
import { rewardAnnotationCopy } from './rewardAnnotation';
import { selectSortedRewardTokens, withRewardIds } from '../model/rewardOrder';

type ShownRewards = RewardAnnotationRecord['rewards'];

interface SheetState {
  isVisible: boolean;
  rewards: ShownRewards;
  module: string;
}

/** Says which of the customer's rewards can be used on markets, events or bets, and opens the sheet that shows them. */
export function useGetRewardRestrictions({ competition }: { competition?: string } = {}) {
  const { analytics } = useDependencies();
  const { enabled: hasMembership } = useQvProFeatureFlag();
  const tokens = useStateSelector((state) => selectSortedRewardTokens(state, hasMembership));
  const mappings = useStateSelector((state) => state.rewards.rewardRestrictionMappings);
  const [sheet, setSheet] = useState<SheetState>({ isVisible: false, rewards: [], module: '' });

  function openRewardSheet(rewards: ShownRewards, module: string) {
    analytics.log(EventNames.REWARDS_CONTEXTUAL_OPENED, { module, competition, numberOfRewards: rewards.length });
    setSheet({ isVisible: true, rewards, module });
  }
  function closeRewardSheet() {
    const { module, rewards } = sheet;
    analytics.log(EventNames.REWARDS_CONTEXTUAL_CLOSED, { module, competition, numberOfRewards: rewards.length });
    // The sheet still shows them on its way down.
    setSheet({ ...sheet, isVisible: false });
  }

  const getRewardAnnotationCopyFromIds = (ids: readonly (number | string)[]) =>
    ids.length === 0 ? undefined : rewardAnnotationCopy(withRewardIds(tokens, ids), openRewardSheet);
  const getRewardAnnotationCopyFromRestrictions: GetRewardAnnotation = ({ marketIds = [], eventIds = [] }) =>
    getRewardAnnotationCopyFromIds([
      ...marketIds.flatMap((marketId) => mappings.markets[marketId] ?? []),
      ...eventIds.flatMap((eventId) => mappings.events[eventId ?? ''] ?? []),
    ]);

  return {
    rewardsSheet: {
      isVisible: sheet.isVisible,
      module: sheet.module,
      rewards: withRewardIds(
        tokens,
        sheet.rewards.map(({ id }) => id),
      ),
      onClose: closeRewardSheet,
    },
    getRewardAnnotationCopyFromIds,
    getRewardAnnotationCopyFromRestrictions,
  };
}
