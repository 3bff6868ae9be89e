/*
 * Renders the player's markets as a virtualised list of question rows, each with its odds buttons,
 * below a header supplied by the caller. The header belongs to the list, so an empty set of
 * markets still shows it, without the "Will ..." line that leads into the questions. Each row
 * reads its own title from the store, while the buttons get their data through the grid wrapper.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { BodyText, Box, Flex, HeaderText } from '#/design-system/talvora';
import type { PlayerCardMarket, PlayerCardPlayer } from '#/services/documents/live/playerProps';
import { useStateSelector } from '#/store/useStateSelector';
import { getMarketTitle } from './getMarketTitle';
import { OddsButtonGridWrapper } from './OddsButtonGridWrapper';

interface PlayerOddsSelectionsProps {
  player: PlayerCardPlayer;
  markets: readonly PlayerCardMarket[];
  analyticsModule: string;
  /** Scrolls away with the list. */
  header: ReactElement;
}

/** What the questions go on from. */
const getMarketHeaderText = ({ name = '' }: PlayerCardPlayer) => `Will ${name}...`;

function PlayerMarket({ market, analyticsModule }: { market: PlayerCardMarket; analyticsModule: string }) {
  // Takes the line from the stored runner of the first selection, so the title follows a moving
  // line. With 25.5, "score {HANDICAP} point{HANDICAP_PLURALIZATION}" reads "score 25.5 points"; a
  // title with the line placeholder stays empty until that runner is in the store.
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
export const PlayerOddsSelections = ({ player, markets, analyticsModule, header }: PlayerOddsSelectionsProps) => (
  <FlashList
    keyboardShouldPersistTaps="handled"
    data={markets}
    keyExtractor={({ marketId }) => marketId}
    ListHeaderComponent={
      <>
        {header}
        {markets.length > 0 && (
          <HeaderText size="sm" color="contentStrong" bg="backgroundSurface" px="space4" pt="space4" pb="space2">
            {getMarketHeaderText(player)}
          </HeaderText>
        )}
      </>
    }
    renderItem={({ item, index }) => (
      <Box bg="backgroundSurface" px="space4">
        <PlayerMarket market={item} analyticsModule={analyticsModule} />
        <Box height={1} bg={index < markets.length - 1 ? 'borderDefault' : 'transparent'} />
      </Box>
    )}
  />
);
