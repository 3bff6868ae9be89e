import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';

/** Stands in for a leg while one of its bet is being removed. */
export const MyBetsSavedSkeleton = () => (
  <SkeletonAnimatableView>
    <Row contentDistribution="space-between" paddingX="screenEdge" paddingY="small" testID="my-bets-saved-skeleton">
      <Column gap="siblingSpace">
        <SkeletonBar width={60} />
        <SkeletonBar width={100} />
      </Column>
      <Column gap="siblingSpace" alignChildren="end">
        <SkeletonBar width={98} />
        <SkeletonBar width={85} height={4} />
        <SkeletonBar width={138} />
      </Column>
    </Row>
  </SkeletonAnimatableView>
);
