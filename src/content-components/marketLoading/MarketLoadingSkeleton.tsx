import { Box, Flex } from '#/design-system/talvora';
import { Grid } from '../grid/Grid';
import { MarketDetailsLoadingSkeleton } from './MarketDetailsLoadingSkeleton';
import { OddsButtonGridLoadingSkeleton } from './OddsButtonGridLoadingSkeleton';

export interface MarketLoadingSkeletonProps {
  rows?: number;
  buttonsPerRow?: number;
}

const runner = {
  cellRenderer: () => (
    <Flex flex={1} align="center">
      <MarketDetailsLoadingSkeleton />
    </Flex>
  ),
};

const odds = {
  flex: 0,
  cellRenderer: ({ item }: { item: unknown }) => (
    <Box py="space05" alignItems="flex-end">
      <OddsButtonGridLoadingSkeleton buttonCount={Number(item)} />
    </Box>
  ),
};

/** Runners on the left, their odds buttons on the right. */
export const MarketLoadingSkeleton = ({ rows = 2, buttonsPerRow = 3 }: MarketLoadingSkeletonProps) => (
  <Grid columnDefinition={[runner, odds]} rowData={Array.from({ length: rows }, () => [undefined, buttonsPerRow])} />
);
