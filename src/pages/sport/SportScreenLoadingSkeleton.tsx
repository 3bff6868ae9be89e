import { LoadingSkeleton } from '#/content-components/loading/LoadingSkeleton';
import { MarketLayoutLoadingSkeleton } from '#/content-components/marketLoading/MarketLayoutLoadingSkeleton';
import { Box, Flex } from '#/design-system/talvora';
import {
  SportPageSubLevelTabBarLoadingSkeletonComponent,
  TabBarLoadingSkeletonComponent,
} from '../components/skeletons/pageSkeletons';

/** A sport's page before anything of it is known: its parlays, tabs, filters and markets. */
export const SportScreenLoadingSkeleton = () => (
  <Box flex={1} overflow="hidden">
    <Flex bg="coreBlueD3" py="space6" pl="space4" gap="space2" overflow="hidden">
      <LoadingSkeleton width={280} height={140} />
      <LoadingSkeleton width={280} height={140} />
    </Flex>
    <Flex bg="backgroundSurface" pl="space2">
      <TabBarLoadingSkeletonComponent />
    </Flex>
    <SportPageSubLevelTabBarLoadingSkeletonComponent />
    <MarketLayoutLoadingSkeleton buttonsPerRow={1} />
  </Box>
);
