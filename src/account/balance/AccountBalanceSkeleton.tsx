import { Box, Column, LinearGradient, Row, SkeletonAnimatableView } from '#/design-system/sportsbook';
import { accountGradient } from './accountGradient';

interface BarProps {
  width: number;
  height: number;
  radius?: number;
}

const Bar = ({ width, height, radius = 2 }: BarProps) => (
  <Box width={width} height={height} borderRadius={radius} backgroundColor="skeletonHeader" />
);

const FundButton = () => (
  <Column alignChildren="center" gap="siblingSpace">
    <Bar width={48} height={48} radius={24} />
    <Bar width={44} height={8} />
  </Column>
);

/** The balance block before the balances are known. */
export function AccountBalanceSkeleton() {
  return (
    <LinearGradient {...accountGradient} padding="base" testID="accountBalanceSkeleton">
      <SkeletonAnimatableView>
        <Column alignChildren="center" gap="base">
          <Row width="100%" contentDistribution="space-between">
            <Bar width={98} height={8} />
            <Bar width={98} height={8} />
          </Row>
          <Column alignChildren="center" gap="siblingSpace">
            <Bar width={32} height={32} radius={16} />
            <Bar width={44} height={8} />
          </Column>
          <Bar width={144} height={10} />
          <Bar width={188} height={44} />
          <Row gap="larger">
            <FundButton />
            <FundButton />
          </Row>
        </Column>
      </SkeletonAnimatableView>
    </LinearGradient>
  );
}
