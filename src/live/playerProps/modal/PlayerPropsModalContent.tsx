import { ScrollView } from 'react-native';
import { ModuleNames } from '#/analytics';
import { Box, HeaderText } from '#/design-system/talvora';
import type { PlayerCardPlayer, PlayerPropsDocument } from '#/services/documents/live/playerProps';
import { MarketsLifecycleHandler } from '../markets/MarketsLifecycleHandler';
import { NoOddsSelectionsToShow } from '../markets/NoOddsSelectionsToShow';
import { PlayerOddsSelections } from '../markets/PlayerOddsSelections';
import { PlayerInfo } from '../player/PlayerInfo';
import { PlayerPropsPlayerStats } from '../player/PlayerPropsPlayerStats';
import {
  findPlayerEvent,
  getTeamObjectByAbbrName,
  listPlayerMarkets,
  listPlayersInEvent,
  type PlayerCardTeam,
} from './playerRecords';
import { PlayerPropsPlayerEventInfo } from './PlayerPropsPlayerEventInfo';

interface PlayerPropsModalContentProps {
  document: PlayerPropsDocument;
  player: PlayerCardPlayer;
  team: PlayerCardTeam | undefined;
  eventId: number | string;
  competitionName: string;
  /** Of the market in which the customer has pressed the player. */
  marketType?: string;
}

const getMarketHeaderText = ({ name = '' }: PlayerCardPlayer) => `Will ${name}...`;

export function PlayerPropsModalContent({
  document,
  player,
  team,
  eventId,
  competitionName,
}: PlayerPropsModalContentProps) {
  const event = findPlayerEvent(document, eventId, player);
  const markets = listPlayerMarkets(document, player, event?.eventId).flatMap((group) => group.markets);
  return (
    <ScrollView>
      <PlayerInfo
        player={player}
        playersInEvent={listPlayersInEvent(document, event)}
        findTeam={({ team: abbreviation }) => getTeamObjectByAbbrName(document.teamsMap, abbreviation)}
        event={event}
        competitionName={competitionName}
      />
      {event && <PlayerPropsPlayerEventInfo event={event} teamsMap={document.teamsMap} />}
      <Box p="space4" gap="space4">
        <PlayerPropsPlayerStats stats={player.stats} color={team?.color} />
        {markets.length > 0 ? (
          <Box bg="backgroundSurface" borderRadius="borderRadius040" p="space4">
            <HeaderText size="sm">{getMarketHeaderText(player)}</HeaderText>
            <PlayerOddsSelections markets={markets} analyticsModule={ModuleNames.PLAYER_CARD} />
          </Box>
        ) : (
          <NoOddsSelectionsToShow variant="tile" />
        )}
      </Box>
      <MarketsLifecycleHandler playerId={player.id} marketIds={markets.map(({ marketId }) => marketId)} />
    </ScrollView>
  );
}
