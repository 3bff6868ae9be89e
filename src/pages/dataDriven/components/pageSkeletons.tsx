import { FilterButtonLoadingSkeleton } from '#/content-components/loading/FilterButtonLoadingSkeleton';
import { LoadingSkeleton } from '#/content-components/loading/LoadingSkeleton';
import { MarketHeaderLoadingSkeleton } from '#/content-components/marketLoading/MarketHeaderLoadingSkeleton';
import { MarketLayoutLoadingSkeleton } from '#/content-components/marketLoading/MarketLayoutLoadingSkeleton';
import { PillBarLoadingSkeleton } from '#/content-components/pills/PillBarLoadingSkeleton';
import { TabLoadingSkeleton } from '#/content-components/pills/TabLoadingSkeleton';
import { useListColumnWidth } from '#/design-system/sportsbook/display/listColumn';
import { Box, Flex } from '#/design-system/talvora';
import { PARLAY_CARD_HEIGHT, PARLAY_CARD_WIDTH } from '#/parlays/popular/parlayCardSize';

const times = (count: number, draw: (index: number) => React.ReactNode) =>
  Array.from({ length: count }, (_, index) => draw(index));

export const TabBarLoadingSkeletonComponent = () => (
  <Flex
    width="100%"
    overflow="hidden"
    bg="backgroundSurface"
    pt="space3"
    pl="space2"
    mb="space3"
    borderBottomWidth="borderWidthDefault"
    borderColor="contentLoadingDefault"
  >
    {times(4, (tab) => (
      <TabLoadingSkeleton key={tab} />
    ))}
  </Flex>
);

export const SportPageTopLevelTabBarLoadingSkeletonComponent = () => (
  <Box bg="backgroundSurface" pl="space2">
    <TabBarLoadingSkeletonComponent />
  </Box>
);

const SportPageTabBarLoadingSkeletonComponent = () => (
  <Flex width="100%" overflow="hidden" bg="backgroundSurface" pl="space4" mb="space3" gap="space2">
    {times(4, (filter) => (
      <FilterButtonLoadingSkeleton key={filter} />
    ))}
  </Flex>
);

/** As wide as the markets will be. */
function MarketsLoadingSkeleton({ markets }: { markets: number }) {
  const columnWidth = useListColumnWidth();
  return (
    <Box width={columnWidth ?? '100%'} alignSelf="center">
      <MarketHeaderLoadingSkeleton />
      {times(markets, (market) => (
        <MarketLayoutLoadingSkeleton key={market} />
      ))}
    </Box>
  );
}

export const SportPageSubLevelTabContentLoadingSkeletonComponent = () => (
  <Box bg="backgroundSurface">
    <MarketsLoadingSkeleton markets={4} />
  </Box>
);

export const SportPageSubLevelTabBarLoadingSkeletonComponent = () => (
  <Box bg="backgroundSurface">
    <Box pt="space3" borderBottomWidth="borderWidthDefault" borderColor="contentLoadingDefault">
      <SportPageTabBarLoadingSkeletonComponent />
    </Box>
    <SportPageSubLevelTabContentLoadingSkeletonComponent />
  </Box>
);

/** Both rows of tabs of a sport's page, and the markets below them. */
export const SportPageTabsLoadingSkeleton = () => (
  <>
    <SportPageTopLevelTabBarLoadingSkeletonComponent />
    <SportPageSubLevelTabBarLoadingSkeletonComponent />
  </>
);

export const ParlayBetsLoadingSkeletonComponent = () => (
  <Box mb="space3" bg="backgroundSurface">
    <Box pt="space6" pb="space3" gap="space2">
      <Flex justify="space-between" align="center" px="space4">
        <LoadingSkeleton width={80} height={8} />
        <LoadingSkeleton width={16} height={16} radius="borderRadius050" />
      </Flex>
      <PillBarLoadingSkeleton />
      <Flex pl="space4" gap="space2" overflow="hidden">
        {times(2, (card) => (
          <LoadingSkeleton key={card} width={PARLAY_CARD_WIDTH} height={PARLAY_CARD_HEIGHT} />
        ))}
      </Flex>
    </Box>
    <Flex
      justify="center"
      mx="space4"
      py="space4"
      borderTopWidth="borderWidthDefault"
      borderColor="contentLoadingDefault"
    >
      <LoadingSkeleton width={120} height={8} />
    </Flex>
  </Box>
);

export const PopNavLoadingSkeleton = () => (
  <Flex width="100%" overflow="hidden" bg="coreBlueD3" p="space2" gap="space2">
    {[74, 64, 60, 60, 60, 60, 60].map((width, tile) => (
      <LoadingSkeleton key={tile} width={width} height={60} color="inverse" />
    ))}
  </Flex>
);

/** A page with tabs, markets and prices, before any of them is known. */
export const PageLoadingSkeleton = ({ markets = 4 }: { markets?: number }) => (
  <Box flex={1} overflow="hidden">
    {/* What doesn't fit is cut off: nothing gives way. */}
    <Box flexShrink={0}>
      <TabBarLoadingSkeletonComponent />
      <PillBarLoadingSkeleton />
      <MarketsLoadingSkeleton markets={markets} />
    </Box>
  </Box>
);
