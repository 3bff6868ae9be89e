import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';

const Bar = ({ width, height = 12 }: { width: number; height?: number }) => (
  <Box width={width} height={height} borderRadius={2} backgroundColor="skeletonContent" />
);

/** Stands in for a leg while one of its bet is being removed. */
export const MyBetsSavedSkeleton = () => (
  <SkeletonAnimatableView>
    <Row contentDistribution="space-between" paddingX="screenEdge" paddingY="small" testID="my-bets-saved-skeleton">
      <Column gap="siblingSpace">
        <Bar width={60} />
        <Bar width={100} />
      </Column>
      <Column gap="siblingSpace" alignChildren="end">
        <Bar width={98} />
        <Bar width={85} height={4} />
        <Bar width={138} />
      </Column>
    </Row>
  </SkeletonAnimatableView>
);
