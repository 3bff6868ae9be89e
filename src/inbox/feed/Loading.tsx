import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { useCardWidth } from '../cards/cardWidth';
import { useTheme } from '../theme/useTheme';
import { ListSpace } from './InboxFeed';

const Bar = (size: Pick<BoxStyleProps, 'width' | 'height'>) => (
  <Box {...size} borderRadius={2} backgroundColor="skeletonContent" />
);

/** The places of cards that are on their way. */
export function Loading() {
  const width = useCardWidth();
  const { cards } = useTheme();
  return (
    <SkeletonAnimatableView>
      <ListSpace />
      <Column alignChildren="center" gap="siblingSpace" testID="inboxSkeleton">
        {[0, 1, 2, 3].map((card) => (
          <Column
            key={card}
            width={width}
            padding="base"
            gap="siblingSpace"
            borderWidth={1}
            borderColor={cards.border}
            borderRadius={4}
            backgroundColor={cards.background}
          >
            <Bar width="60%" height={18} />
            <Bar width="100%" height={14} />
            <Bar width="80%" height={14} />
          </Column>
        ))}
      </Column>
    </SkeletonAnimatableView>
  );
}
