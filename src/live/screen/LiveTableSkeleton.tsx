import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { ROW_HEIGHT } from '../boxScore/data/tables';

const rows = Array.from({ length: 9 }, (_, index) => index);
const Bar = ({ width }: { width: number }) => (
  <Box width={width} height={14} borderRadius={4} backgroundColor="skeletonContent" />
);

/** In the shape of a table, while it loads. */
export const LiveTableSkeleton = () => (
  <Box fill backgroundColor="content" overflow="hidden" accessibilityLabel="Loading" role="progressbar">
    <SkeletonAnimatableView>
      {rows.map((row) => (
        <Row
          key={row}
          height={ROW_HEIGHT}
          alignChildren="center"
          contentDistribution="space-between"
          paddingX="screenEdge"
          borderBottomWidth={1}
          borderBottomColor="subtle"
        >
          <Bar width={120} />
          <Bar width={32} />
          <Bar width={32} />
          <Bar width={32} />
        </Row>
      ))}
    </SkeletonAnimatableView>
  </Box>
);
