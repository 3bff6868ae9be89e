/*
 * Draws a still outline of one teaser in the shape of the real list: a header with a control at
 * its end, three legs, and the bet fields below on a ground of their own. It reads nothing from
 * the store, and TeasersBody shows it as a single row while the first teasers are priced.
 */
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { RowDivider, SkeletonAnimatableView } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BetSkeleton } from '../frame/BetSkeleton';

/**
 * The small square stands where the tick goes, the middle column for the selection's texts, and
 * the column at the end for its line and details.
 */
const Leg = () => (
  <Row paddingX="screenEdge" paddingY="base" gap="screenEdge">
    <SkeletonBar width={17} height={17} />
    <Column fill gap="smaller">
      <SkeletonBar width={98} height={12} />
      <SkeletonBar width={85} height={4} />
      <SkeletonBar width={138} height={12} />
    </Column>
    <Column alignChildren="end" gap="siblingSpace">
      <SkeletonBar width={49} height={12} />
      <SkeletonBar width={85} height={12} />
    </Column>
  </Row>
);

/** A teaser before its first price. */
export const TeaserListSkeleton = () => (
  <SkeletonAnimatableView>
    <RowDivider fullWidth />
    <Column backgroundColor="plain">
      <Row paddingX="screenEdge" paddingY="small" alignChildren="center" contentDistribution="space-between">
        <SkeletonBar width={148} height={22} />
        <SkeletonBar width={128} height={36} />
      </Row>
      <Leg />
      <Leg />
      <Leg />
    </Column>
    <Column backgroundColor="cardHighlight">
      <BetSkeleton />
    </Column>
    <RowDivider fullWidth />
  </SkeletonAnimatableView>
);
