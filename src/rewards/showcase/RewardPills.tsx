import { Pill } from '#/content-components/pills/Pill';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { RewardPill } from './buildPills';

interface RewardPillsProps {
  pills: readonly RewardPill[];
  selectedId: string;
  onSelect(id: string): void;
}

/** Narrows a list of rewards down to one kind. */
export const RewardPills = ({ pills, selectedId, onSelect }: RewardPillsProps) => (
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
