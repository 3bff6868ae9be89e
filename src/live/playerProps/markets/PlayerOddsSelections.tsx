import { BodyText, Box, Flex } from '#/design-system/talvora';
import type { PlayerCardMarket } from '#/services/documents/live/playerProps';
import { useStateSelector } from '#/store/useStateSelector';
import { getMarketTitle } from './getMarketTitle';
import { OddsButtonGridWrapper } from './OddsButtonGridWrapper';
import { PlayerPropsAndStatsDivider } from './PlayerPropsAndStatsDivider';

interface PlayerOddsSelectionsProps {
  markets: readonly PlayerCardMarket[];
  analyticsModule: string;
}

function PlayerMarket({ market, analyticsModule }: { market: PlayerCardMarket; analyticsModule: string }) {
  const title = useStateSelector(({ cache }) => getMarketTitle(market, cache.runnerInfos));
  return (
    <Flex align="center" justify="space-between" gap="space3" py="space2">
      <BodyText flex={1} color="contentDefault">
        {title}
      </BodyText>
      <Box flexShrink={0}>
        <OddsButtonGridWrapper
          marketGrid={[market.selections ?? []]}
          gridType="playerProps"
          analyticsModule={analyticsModule}
        />
      </Box>
    </Flex>
  );
}

/** All that can be bet on the player, as questions with yes and no. */
export const PlayerOddsSelections = ({ markets, analyticsModule }: PlayerOddsSelectionsProps) =>
  markets.map((market, index) => (
    <Box key={market.marketId}>
      <PlayerMarket market={market} analyticsModule={analyticsModule} />
      <PlayerPropsAndStatsDivider showBorder={index < markets.length - 1} />
    </Box>
  ));
