import { useState } from 'react';
import { Pill } from '#/content-components/pills/Pill';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { RewardsSheet } from '../sheet/RewardsSheet';
import { buildPills, PILL_TYPE_ALL, type RewardPill } from './buildPills';
import { RIBBON_MODULE } from './useRewardDetail';
import { useGetGenerosityShowcaseRewardsAndBonusWalletsData } from './useGetGenerosityShowcaseRewardsAndBonusWalletsData';

interface RewardPillsProps {
  pills: readonly RewardPill[];
  selectedId: string;
  onSelect(id: string): void;
}

/** Narrows a list of rewards down to one kind. */
const RewardPills = ({ pills, selectedId, onSelect }: RewardPillsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={{ flexGrow: 0 }}>
    <Row gap="siblingSpace" paddingX="screenEdge" paddingTop="small">
      {pills.map(({ id, name, count }) => (
        <Pill
          key={id}
          label={count === undefined ? name : `${name} (${count})`}
          isActive={id === selectedId}
          onPress={() => onSelect(id)}
        />
      ))}
    </Row>
  </ScrollView>
);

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
