/*
 * Draws the body of a loading market: rows that each pair a bar for the runner with placeholders
 * for its buttons.
 */
import { Box, Flex } from '#/design-system/talvora';
import { MarketDetailsLoadingSkeleton } from './MarketDetailsLoadingSkeleton';
import { OddsButtonGridLoadingSkeleton } from './OddsButtonGridLoadingSkeleton';

export interface MarketLoadingSkeletonProps {
  /**
   * Two if left out; 0 leaves an empty box.
   */
  rows?: number;
  /**
   * Three if left out. It is always passed on, so the grid's own default of one doesn't apply
   * here.
   */
  buttonsPerRow?: number;
}

/** Runners on the left, their odds buttons on the right. */
export const MarketLoadingSkeleton = ({ rows = 2, buttonsPerRow = 3 }: MarketLoadingSkeletonProps) => (
  <Box width="100%" bg="backgroundSurface">
    {Array.from({ length: rows }, (_, row) => (
      <Flex key={row} align="center" justify="space-between" py="space05">
        <MarketDetailsLoadingSkeleton />
        <OddsButtonGridLoadingSkeleton buttonCount={buttonsPerRow} />
      </Flex>
    ))}
  </Box>
);
