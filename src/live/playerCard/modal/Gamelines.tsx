/*
 * Frames a game's gamelines item under a heading and hands it to the data-driven renderer together
 * with the player props route; without an item, the component returns the missing value itself and
 * nothing shows.
 */
import { placeFor } from '#/config/dependencies/placeFor';
import { RouteNames } from '#/config/routes/routeNames';
import { Box, HeaderText } from '#/design-system/talvora';
import type { PlayerCardEvent } from '#/services/documents/live/playerProps';

const DataDrivenItem = placeFor('DataDrivenItem');

/** What can be bet on the game itself. */
export const Gamelines = ({ activeGameline }: { activeGameline: PlayerCardEvent['gamelines'] }) =>
  activeGameline && (
    <Box bg="backgroundSurface" borderRadius="borderRadius030" overflow="hidden" pb="space2">
      <HeaderText size="sm" color="contentStrong" px="space4" pt="space4">
        {QVLocalisedString('markets.marketTitles.gamelines')}
      </HeaderText>
      <DataDrivenItem item={activeGameline} routeName={RouteNames.PLAYER_PROPS} />
    </Box>
  );
