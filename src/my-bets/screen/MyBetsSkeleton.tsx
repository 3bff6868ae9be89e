import type { DimensionValue } from 'react-native';
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';

const Bar = ({ width = 98, height = 12 }: { width?: DimensionValue; height?: number }) => (
  <Box width={width} height={height} borderRadius={2} backgroundColor="skeletonContent" />
);

const Band = (props: BoxStyleProps & { children: React.ReactNode }) => (
  <Row contentDistribution="space-between" padding="screenEdge" {...props} />
);

const CardSkeleton = () => (
  <SkeletonAnimatableView>
    <Band backgroundColor="plain" borderTopRadius="default">
      <Column gap="siblingSpace">
        <Bar />
        <Bar width={85} height={4} />
        <Bar width={138} />
      </Column>
      <Column gap="siblingSpace" alignChildren="end">
        <Bar width={60} />
        <Bar width={100} />
      </Column>
    </Band>
    <Band backgroundColor="cardHighlight" borderBottomRadius="default">
      <Column gap="siblingSpace">
        <Bar width={41} />
        <Bar width={78} height={4} />
      </Column>
      <Column gap="siblingSpace" alignChildren="end">
        <Bar width={50} />
        <Bar width={96} height={4} />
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
