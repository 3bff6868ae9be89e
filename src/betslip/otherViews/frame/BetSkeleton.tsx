import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BET_INPUT_HEIGHT } from '../../wager/betInputHeight';

export const SkeletonBlock = (size: { width?: number; height: number }) => (
  <Box {...size} backgroundColor="skeletonContent" borderRadius={4} />
);

const Field = () => (
  <Column fill>
    <SkeletonBlock height={BET_INPUT_HEIGHT} />
  </Column>
);

/** A bet before its first price: its name and odds over the two amounts. */
export const BetSkeleton = () => (
  <Column paddingX="screenEdge" paddingY="base" gap="siblingSpace">
    <Row minHeight={24} alignChildren="center" contentDistribution="space-between">
      <SkeletonBlock width={78} height={12} />
      <SkeletonBlock width={41} height={12} />
    </Row>
    <Row gap="siblingSpace">
      <Field />
      <Field />
    </Row>
  </Column>
);
