import { MarketHeaderLoadingSkeleton } from '#/content-components/marketLoading/MarketHeaderLoadingSkeleton';
import { MarketLayoutLoadingSkeleton } from '#/content-components/marketLoading/MarketLayoutLoadingSkeleton';
import { Box } from '#/design-system/sportsbook/layout/Box';

/** In the shape of a list of games, while it loads. */
export const MarketListSkeleton = ({ games = 5 }) => (
  <Box fill backgroundColor="content" style={{ overflow: 'hidden' }} accessibilityLabel="Loading" role="progressbar">
    <MarketHeaderLoadingSkeleton />
    {Array.from({ length: games }, (_, index) => (
      <MarketLayoutLoadingSkeleton key={index} />
    ))}
  </Box>
);
