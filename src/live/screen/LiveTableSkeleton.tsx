/*
 * Draws a placeholder of nine equal rows, each with one wide bar and three narrow ones, at the row
 * height of the box score tables. The surrounding Box cuts off rows that don't fit and tells
 * assistive technology that something is loading.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { ROW_HEIGHT } from '../boxScore/data/tables';

/**
 * Built once, as the rows never change; the indexes 0 to 8 serve as keys.
 */
const rows = Array.from({ length: 9 }, (_, index) => index);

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
          <SkeletonBar width={120} height={14} />
          <SkeletonBar width={32} height={14} />
          <SkeletonBar width={32} height={14} />
          <SkeletonBar width={32} height={14} />
        </Row>
      ))}
    </SkeletonAnimatableView>
  </Box>
);
