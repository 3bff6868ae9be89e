import { usePainted } from '#/config/rendering/usePainted';
import { MarketHeaderLoadingSkeleton } from '#/content-components/marketLoading/MarketHeaderLoadingSkeleton';
import { MarketLayoutLoadingSkeleton } from '#/content-components/marketLoading/MarketLayoutLoadingSkeleton';
import { Box } from '#/design-system/sportsbook/layout/Box';

/** In the shape of a list of games, while it loads. */
export function MarketListSkeleton({ games = 5 }) {
  // What it stands for often comes before there is time to draw it.
  const isDrawn = usePainted(true, false);
  return (
    <Box fill backgroundColor="content" style={{ overflow: 'hidden' }} accessibilityLabel="Loading" role="progressbar">
      {isDrawn && (
        // What doesn't fit is cut off: nothing gives way.
        <Box style={{ flexShrink: 0 }}>
          <MarketHeaderLoadingSkeleton />
          {Array.from({ length: games }, (_, index) => (
            <MarketLayoutLoadingSkeleton key={index} />
          ))}
        </Box>
      )}
    </Box>
  );
}
