import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';

const Band = (props: BoxStyleProps & { children: React.ReactNode }) => (
  <Row contentDistribution="space-between" padding="screenEdge" {...props} />
);

const CardSkeleton = () => (
  <SkeletonAnimatableView>
    <Band backgroundColor="plain" borderTopRadius="default">
      <Column gap="siblingSpace">
        <SkeletonBar width={98} />
        <SkeletonBar width={85} height={4} />
        <SkeletonBar width={138} />
      </Column>
      <Column gap="siblingSpace" alignChildren="end">
        <SkeletonBar width={60} />
        <SkeletonBar width={100} />
      </Column>
    </Band>
    <Band backgroundColor="cardHighlight" borderBottomRadius="default">
      <Column gap="siblingSpace">
        <SkeletonBar width={41} />
        <SkeletonBar width={78} height={4} />
      </Column>
      <Column gap="siblingSpace" alignChildren="end">
        <SkeletonBar width={50} />
        <SkeletonBar width={96} height={4} />
      </Column>
    </Band>
  </SkeletonAnimatableView>
);

const cards = [1, 2, 3, 4, 5];

/** The shape of a list of bets. */
export function MyBetsSkeleton() {
  const gap = useDisplaySize() === DisplaySize.SMALL ? 'siblingSpace' : 'base';
  return (
    <Column fill backgroundColor="screen" padding="screenEdgeHalf" gap={gap} testID="my-bets-skeleton">
      {cards.map((card) => (
        <CardSkeleton key={card} />
      ))}
    </Column>
  );
}
