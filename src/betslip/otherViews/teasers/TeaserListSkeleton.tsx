import { RowDivider, SkeletonAnimatableView } from '#/design-system/sportsbook';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';

const Block = (size: { width: number; height: number }) => (
  <Box {...size} backgroundColor="skeletonContent" borderRadius={4} />
);
const Leg = () => (
  <Row paddingX="screenEdge" paddingY="base" gap="screenEdge">
    <Block width={17} height={17} />
    <Column fill gap="smaller">
      <Block width={98} height={12} />
      <Block width={85} height={4} />
      <Block width={138} height={12} />
    </Column>
    <Block width={49} height={12} />
  </Row>
);

/** A teaser before its first price. */
export const TeaserListSkeleton = () => (
  <SkeletonAnimatableView>
    <RowDivider fullWidth />
    <Column backgroundColor="plain">
      <Row paddingX="screenEdge" paddingY="small" alignChildren="center" contentDistribution="space-between">
        <Block width={148} height={22} />
        <Block width={128} height={36} />
      </Row>
      <Leg />
      <Leg />
      <Leg />
    </Column>
    <RowDivider fullWidth />
  </SkeletonAnimatableView>
);
