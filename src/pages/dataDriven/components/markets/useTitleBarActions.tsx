import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { getStatsAnalyticsStatus } from '#/markets/model/statistics/couponStats';
import { getEventHasStats } from '#/markets/model/statistics/statisticsSlices';
import { inMarkets, usePromosModal } from '#/markets/rows/footers/usePromosModal';
import { CouponStats } from '#/markets/statistics/CouponStats';
import type { TeamLogo } from '#/markets/statistics/LastFiveGames';
import {
  createSelectCombinedPromosForEventAndMarkets,
  createSelectFilteredPromosFromCodes,
} from '#/rewards/model/promotionSelectors';
import { getMarkets } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { MarketLayoutItem } from './MarketLayoutComponent';

const createSelectors = () => ({
  selectCodes: createSelectCombinedPromosForEventAndMarkets(),
  selectPromotions: createSelectFilteredPromosFromCodes(),
});

interface GameStatisticsProps {
  eventId: number;
  marketIds: readonly string[];
  teams: readonly [TeamLogo, TeamLogo];
}

/** The rows of a page have the teams' full names only; the runners of its markets know the short ones. */
function GameStatistics({ eventId, marketIds, teams: [first, second] }: GameStatisticsProps) {
  const [firstAbbr, secondAbbr] = useStateSelector((state) => {
    const markets = getMarkets(state);
    const runners = marketIds.flatMap((marketId) => markets[marketId]?.runners ?? []);
    return [first, second].map(({ name }) => runners.find(({ runnerName }) => runnerName === name)?.nameAbbr);
  }, shallowEqual);
  return (
    <CouponStats
      eventId={eventId}
      teams={[
        { ...first, nameAbbr: firstAbbr },
        { ...second, nameAbbr: secondAbbr },
      ]}
    />
  );
}

/** What there is beside a game's name: its promotions and, before it begins, what to know of its teams. */
export function useTitleBarActions({ eventId = '', marketGrid, marketRows }: MarketLayoutItem, isPreLive: boolean) {
  const [{ selectCodes, selectPromotions }] = useState(createSelectors);
  const marketIds = marketGrid.flat().flatMap((cell) => cell?.marketId ?? []);
  const promotions = [
    ...useStateSelector((state) => selectPromotions(state, selectCodes(state, eventId, marketIds))).values(),
  ];
  const { open, modal } = usePromosModal(promotions, inMarkets);
  const hasStats = useStateSelector((state) => getEventHasStats(state, { eventId }));
  // By its game: a list that recycles its rows draws the next one here.
  const [openedId, setOpenedId] = useState<number | string>();
  const isOpen = openedId === eventId;
  const [first, second] = marketRows.map(({ marketLabelProps: { label, iconProps } = {} }) => ({
    name: label,
    logo: iconProps?.src,
  }));
  const canCompare = isPreLive && hasStats && first !== undefined && second !== undefined;
  return {
    actions: {
      ...(promotions.length > 0 && { onPromoTagClick: open }),
      ...(canCompare && { onStatsClick: () => setOpenedId(isOpen ? undefined : eventId) }),
    },
    statistics: isOpen && canCompare && (
      <Box backgroundColor="content" paddingX="screenEdge" paddingY="siblingSpace">
        <GameStatistics eventId={Number(eventId)} marketIds={marketIds} teams={[first, second]} />
      </Box>
    ),
    statsAnalyticsStatus: getStatsAnalyticsStatus(canCompare, isOpen),
    modal,
  };
}
