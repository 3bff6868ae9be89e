import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';

/** Holds a filter's place until its options are known. */
export const FilterSkeleton = () => (
  <Column
    fill
    padding="siblingSpace"
    borderWidth={1}
    borderColor="internal"
    borderRadius="default"
    testID="filter-skeleton"
  >
    <SkeletonAnimatableView>
      <Box width={20} height={11} marginY="smaller" borderRadius="default" backgroundColor="skeletonContent" />
      <Box width={49} height={11} marginY="smaller" borderRadius="default" backgroundColor="skeletonContent" />
    </SkeletonAnimatableView>
  </Column>
);
