import { RowDivider, SkeletonAnimatableView } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { BetSkeleton } from '../frame/BetSkeleton';

/** The bets before their first price. */
export const RoundRobinSkeleton = () => (
  <SkeletonAnimatableView>
    <Column backgroundColor="content">
      <BetSkeleton />
      <RowDivider />
      <BetSkeleton />
    </Column>
    <RowDivider fullWidth />
  </SkeletonAnimatableView>
);
