import { RowDivider, SkeletonAnimatableView } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BetSkeleton, SkeletonBlock } from '../frame/BetSkeleton';

const Leg = () => (
  <Row paddingX="screenEdge" paddingY="base" gap="screenEdge">
    <SkeletonBlock width={17} height={17} />
    <Column fill gap="smaller">
      <SkeletonBlock width={98} height={12} />
      <SkeletonBlock width={85} height={4} />
      <SkeletonBlock width={138} height={12} />
    </Column>
    <Column alignChildren="end" gap="siblingSpace">
      <SkeletonBlock width={49} height={12} />
      <SkeletonBlock width={85} height={12} />
    </Column>
  </Row>
);

/** A teaser before its first price. */
export const TeaserListSkeleton = () => (
  <SkeletonAnimatableView>
    <RowDivider fullWidth />
    <Column backgroundColor="plain">
      <Row paddingX="screenEdge" paddingY="small" alignChildren="center" contentDistribution="space-between">
        <SkeletonBlock width={148} height={22} />
        <SkeletonBlock width={128} height={36} />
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
