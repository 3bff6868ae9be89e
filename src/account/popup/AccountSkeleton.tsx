/*
 * Draws grey shapes in place of the account's part of the header until the real content is there.
 * The shapes have fixed sizes, so the header keeps its layout meanwhile. The balance's part is
 * exported by itself because `LoggedInAccountHeader` also shows it alone, while the wallets are
 * still loading.
 */
import { Box, Column, Row, SkeletonAnimatableView } from '#/design-system/sportsbook';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';

interface ShapeProps {
  width: number;
  height: number;
  /**
   * Half the side makes a disc: the shapes of 32 by 32 have a radius of 16.
   */
  radius: number;
  marginRight?: Space;
}

const Shape = ({ width, height, radius, marginRight }: ShapeProps) => (
  <Box width={width} height={height} borderRadius={radius} marginRight={marginRight} backgroundColor="skeletonHeader" />
);

/** Where the header will show the balance. */
export const AccountBalanceSkeleton = () => (
  <Column alignChildren="end" gap={8} marginRight={8}>
    <Shape width={62} height={12} radius={2} />
    <Shape width={43} height={4} radius={1} />
  </Column>
);

/** The account's end of the header while the log-in is under way. */
export const AccountSkeleton = () => (
  <SkeletonAnimatableView>
    <Row alignChildren="center" marginRight={32}>
      <Shape width={32} height={32} radius={16} marginRight={10} />
      <Shape width={32} height={32} radius={16} marginRight={10} />
      <Shape width={32} height={32} radius={16} marginRight={16} />
      <AccountBalanceSkeleton />
      <Shape width={95} height={34} radius={2} marginRight={2} />
    </Row>
  </SkeletonAnimatableView>
);
