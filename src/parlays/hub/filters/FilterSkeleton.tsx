import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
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
      <Column gap="siblingSpace" paddingY="smaller">
        <SkeletonBar width={20} height={11} />
        <SkeletonBar width={49} height={11} />
      </Column>
    </SkeletonAnimatableView>
  </Column>
);
