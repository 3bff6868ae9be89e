import { Box } from '#/design-system/talvora';
import { MarketLayoutTitleBarLoadingSkeleton } from './MarketLayoutTitleBarLoadingSkeleton';
import { MarketLoadingSkeleton, type MarketLoadingSkeletonProps } from './MarketLoadingSkeleton';

/** One market of a page that still loads. */
export const MarketLayoutLoadingSkeleton = (props: MarketLoadingSkeletonProps) => (
  <Box width="100%" bg="backgroundSurface" gap="space1" pt="space4" px="space4">
    <MarketLayoutTitleBarLoadingSkeleton />
    <MarketLoadingSkeleton {...props} />
    <Box width="100%" mt="space2" borderBottomWidth="borderWidthDefault" borderColor="contentLoadingDefault" />
  </Box>
);
