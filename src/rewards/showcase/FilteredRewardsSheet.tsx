import { useState } from 'react';
import { RewardsSheet } from '../sheet/RewardsSheet';
import { buildPills, PILL_TYPE_ALL } from './buildPills';
import { RewardPills } from './RewardPills';
import { RIBBON_MODULE } from './useRewardDetail';
import { useGetGenerosityShowcaseRewardsAndBonusWalletsData } from './useGetGenerosityShowcaseRewardsAndBonusWalletsData';

/** The customer's rewards, all or those of one kind. */
export function FilteredRewardsSheet({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  const { combinedRewardsAndXSellWallets: rewards } = useGetGenerosityShowcaseRewardsAndBonusWalletsData();
  const [chosenKind, setChosenKind] = useState<string>(PILL_TYPE_ALL);
  const pills = buildPills(rewards);
  // The last reward of a kind may have been used up.
  const kind = pills.some(({ id }) => id === chosenKind) ? chosenKind : PILL_TYPE_ALL;
  return (
    <RewardsSheet
      isVisible={isVisible}
      combinedRewardsAndXSellWallets={kind === PILL_TYPE_ALL ? rewards : rewards.filter(({ type }) => type === kind)}
      filters={pills.length > 2 && <RewardPills pills={pills} selectedId={kind} onSelect={setChosenKind} />}
      module={RIBBON_MODULE}
      onClose={onClose}
    />
  );
}
