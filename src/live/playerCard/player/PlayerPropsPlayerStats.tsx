import { FloatingCard, statsItemsFlexContainerProps } from '#/content-components/frames/FloatingCard';
import { SeasonStatsItem } from '#/content-components/statistics/SeasonStatsItem';
import { Flex } from '#/design-system/talvora';
import type { PlayerStatsGroup } from '#/services/documents/live/playerProps';

interface PlayerPropsPlayerStatsProps {
  stats: readonly PlayerStatsGroup[] | undefined;
  /** Of the header: the team's. */
  color: string | undefined;
}

const isBlank = (value: string | number | undefined) => value === undefined || value === '';

/** How the player's season has been. Only the first group of figures fits. */
export function PlayerPropsPlayerStats({ stats: [group] = [], color }: PlayerPropsPlayerStatsProps) {
  const { title = '', values = [] } = group ?? { title: QVLocalisedString('playerCard.stats.unavailable') };
  return (
    <FloatingCard text={title} headerColor={color as `#${string}` | undefined}>
      <Flex {...statsItemsFlexContainerProps} wrap gap="space3">
        {values.map((item) => (
          <SeasonStatsItem key={item.title} title={item.title} value={isBlank(item.value) ? '-' : String(item.value)} />
        ))}
      </Flex>
    </FloatingCard>
  );
}
