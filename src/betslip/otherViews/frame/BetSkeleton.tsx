/*
 * Draws placeholder bars in the layout of a bet: a row with two short bars above a row with two
 * fields.
 */
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BET_INPUT_HEIGHT } from '../../wager/betInputHeight';

/**
 * Shares its height constant with the wager inputs, so a change there reaches the placeholder too;
 * `fill` lets the two fields divide the row.
 */
const Field = () => (
  <Column fill>
    <SkeletonBar height={BET_INPUT_HEIGHT} />
  </Column>
);

/** A bet before its first price: its name and odds over the two amounts. */
export const BetSkeleton = () => (
  <Column paddingX="screenEdge" paddingY="base" gap="siblingSpace">
    <Row minHeight={24} alignChildren="center" contentDistribution="space-between">
      <SkeletonBar width={78} height={12} />
      <SkeletonBar width={41} height={12} />
    </Row>
    <Row gap="siblingSpace">
      <Field />
      <Field />
    </Row>
  </Column>
);
