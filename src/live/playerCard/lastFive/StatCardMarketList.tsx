/*
 * Lays out a player's markets on a stat card, one block per item: name, optional tag, running
 * count, optional event line, then the odds buttons. The caller settles the flags of each item,
 * and this code only maps them to what shows. A market's selections are used twice, the first of
 * them to look up the count in the store and the whole set as a single row of the button grid.
 */
import { StatsBox } from '#/content-components/scoreboards/StatsBox';
import { BodyText, Box, Flex } from '#/design-system/talvora';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { getCurrentStat } from '#/live/model/currentStat';
import type { PlayerCardMarket } from '#/services/documents/live/playerProps';
import { getIsMarketInPlay } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { OddsButtonGridWrapper } from '../markets/OddsButtonGridWrapper';
import { MiniEventInfoWrapper } from '../modal/MiniEventInfoWrapper';
import type { EventDetails } from '../modal/playerRecords';

interface StatCardMarketItem {
  market: PlayerCardMarket;
  /**
   * Chooses the grid type. Only the primary type lets the grid wrapper leave out the name on a
   * button that is the market's only one.
   */
  isPrimary: boolean;
  enableSgp: boolean;
  showEventInfo: boolean;
}

interface StatCardMarketListProps {
  markets: readonly StatCardMarketItem[];
  eventDetails: EventDetails | undefined;
  eventId: number | undefined;
  analyticsModule: string;
}

/** What the player has so far of what the market counts, while the event is on. */
function CurrentStat({ eventId, market }: { eventId: number | undefined; market: PlayerCardMarket }) {
  // With no selections this is undefined; spreading it below adds nothing, so the lookup then has
  // the event id alone to go by.
  const [selection] = market.selections ?? [];
  const current = useStateSelector((state) =>
    getIsMarketInPlay(state, market.marketId) ? getCurrentStat(state, { eventId, ...selection }) : undefined,
  );
  // Compared with undefined and not by truthiness, so a count of 0 still reaches the box as "0".
  return <StatsBox stat={current === undefined ? undefined : String(current)} />;
}

/** The player's markets on one statistic. */
export const StatCardMarketList = ({ markets, eventDetails, eventId, analyticsModule }: StatCardMarketListProps) =>
  markets.map(({ market, isPrimary, enableSgp, showEventInfo }) => (
    <Box key={market.marketId} px="space4" pt="space3" gap="space2">
      <Flex wrap align="center" justify="space-between" gap="space2">
        <Flex align="center" gap="space2" flexShrink={0} maxWidth="100%">
          <BodyText strong color="contentDefault">
            {market.name ?? ''}
          </BodyText>
          {enableSgp && <SGPTag />}
          <CurrentStat eventId={eventId} market={market} />
        </Flex>
        {showEventInfo && <MiniEventInfoWrapper eventDetails={eventDetails} />}
      </Flex>
      <OddsButtonGridWrapper
        marketGrid={[market.selections ?? []]}
        gridType={isPrimary ? 'lastFiveStatCardPrimary' : 'lastFiveStatCardSecondary'}
        analyticsModule={analyticsModule}
      />
    </Box>
  ));
