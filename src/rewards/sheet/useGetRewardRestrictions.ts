import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useRewardAnnotations } from './useRewardAnnotations';
import { CLOSED_REWARDS_SHEET, createOpenRewardSheet, useRewardsSheet } from './useRewardsSheet';

/** The rewards that can be used on what a list shows, and the sheet that tells more of them. */
export function useGetRewardRestrictions({ competition }: { competition?: string } = {}) {
  const { analytics } = useDependencies();
  const [sheet, setSheet] = useState(CLOSED_REWARDS_SHEET);
  return {
    rewardsSheet: useRewardsSheet(sheet, setSheet, competition),
    ...useRewardAnnotations(createOpenRewardSheet(analytics, setSheet, competition)),
  };
}
