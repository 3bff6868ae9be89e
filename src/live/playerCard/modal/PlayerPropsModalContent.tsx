/*
 * Puts the whole player card into one scrolling list. The list component stays in place on both
 * tabs: for the bets it receives the markets as rows, for the performance it receives none and the
 * performance section goes into its header. Markets are worked out from the document on each
 * render, kept in groups for the stat card and flattened for the list. Two lifecycle handlers
 * beside the list take the market ids and, while the event is live, the event id.
 */
import { useState } from 'react';
import { ModuleNames } from '#/analytics';
import { placeFor } from '#/config/dependencies/placeFor';
import { RouteNames } from '#/config/routes/routeNames';
import { InterestedLiveEventIdsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { Box, HeaderText, Tab, Tabs } from '#/design-system/talvora';
import type { PlayerCardEvent, PlayerCardPlayer, PlayerPropsDocument } from '#/services/documents/live/playerProps';
import { PlayerLastFiveStatCard } from '../lastFive/PlayerLastFiveStatCard';
import { MarketsLifecycleHandler } from '../markets/MarketsLifecycleHandler';
import { NoOddsSelectionsToShow } from '../markets/NoOddsSelectionsToShow';
import { PlayerOddsSelections } from '../markets/PlayerOddsSelections';
import { PlayerInfo } from '../player/PlayerInfo';
import { PlayerPropsPlayerStats } from '../player/PlayerPropsPlayerStats';
import { PFFKeyInsight } from './PFFKeyInsight';
import {
  describeEvent,
  getTeamObjectByAbbrName,
  listPlayerMarkets,
  listPlayersInEvent,
  type PlayerMarketGroup,
} from './playerRecords';
import { usePlayerPropsModalContext } from './PlayerPropsModalContext';
import { PlayerPropsPlayerEventInfo } from './PlayerPropsPlayerEventInfo';

const DataDrivenItem = placeFor('DataDrivenItem');

/** What can be bet on the game itself. */
const Gamelines = ({ activeGameline }: { activeGameline: PlayerCardEvent['gamelines'] }) =>
  activeGameline && (
    <Box bg="backgroundSurface" borderRadius="borderRadius030" overflow="hidden" pb="space2">
      <HeaderText size="sm" color="contentStrong" px="space4" pt="space4">
        {QVLocalisedString('markets.marketTitles.gamelines')}
      </HeaderText>
      <DataDrivenItem item={activeGameline} routeName={RouteNames.PLAYER_PROPS} />
    </Box>
  );

/**
 * The wrapper renders the card only once it has found a player, so the player is required while
 * the event can be missing.
 */
interface PlayerPropsModalContentProps {
  document: PlayerPropsDocument;
  player: PlayerCardPlayer;
  /** The one that the player is about to play in, or plays. */
  event: PlayerCardEvent | undefined;
  competitionName: string;
  /** Of the market in which the customer has pressed the player. */
  marketType?: string;
}

/**
 * The tab callback casts the ids of the tabs below to this type, so a new tab needs its id here
 * too.
 */
type TabId = 'performance' | 'all_bets';
const analyticsModule = ModuleNames.PLAYER_CARD;

/** How the player has done and may do. */
function Performance({
  document,
  player,
  event,
  marketGroups,
  marketType,
}: PlayerPropsModalContentProps & { marketGroups: readonly PlayerMarketGroup[] }) {
  // Goes to the insight and the stat card alike; if it is undefined, the insight shows nothing.
  const eventDetails = describeEvent(event, document, player);
  // If no team is found, the stats are still rendered, just without a colour.
  const team = getTeamObjectByAbbrName(document.teamsMap, player.team);
  return (
    <Box p="space4" gap="space4">
      <PFFKeyInsight pff={player.pff} player={player} eventDetails={eventDetails} />
      {marketGroups.length > 0 ? (
        <PlayerLastFiveStatCard
          player={player}
          marketGroups={marketGroups}
          marketType={marketType}
          eventDetails={eventDetails}
          eventId={event?.eventId}
          analyticsModule={analyticsModule}
        />
      ) : (
        <NoOddsSelectionsToShow variant="tile" />
      )}
      <Gamelines activeGameline={event?.gamelines} />
      <PlayerPropsPlayerStats stats={player.stats} color={team?.color} />
    </Box>
  );
}

export function PlayerPropsModalContent(props: PlayerPropsModalContentProps) {
  const { document, player, event, competitionName } = props;
  // Holds the choice, not what shows: if the markets run out while "all_bets" is chosen, the card
  // falls back to the performance, and the bets return with the markets.
  const [tab, setTab] = useState<TabId>('performance');
  const { isLive } = usePlayerPropsModalContext();
  const marketGroups = listPlayerMarkets(document, player, event?.eventId);
  // Groups of 2 and 3 markets become five rows in group order. The list uses the market ids as
  // keys, so an id must occur only once here.
  const markets = marketGroups.flatMap((group) => group.markets);
  // The content follows this and not the tab alone, since without markets there are no tabs to
  // switch back with.
  const showsBets = tab === 'all_bets' && markets.length > 0;
  // The market handler gets the ids of all the markets on either tab, because the performance tab
  // shows odds too, at a time when the list itself has no rows.
  return (
    <>
      <PlayerOddsSelections
        player={player}
        markets={showsBets ? markets : []}
        analyticsModule={analyticsModule}
        header={
          <>
            <Box bg="backgroundSurface" pb="space2">
              <PlayerInfo
                player={player}
                playersInEvent={listPlayersInEvent(document, event)}
                findTeam={({ team }) => getTeamObjectByAbbrName(document.teamsMap, team)}
                event={event}
                competitionName={competitionName}
              />
              {event && <PlayerPropsPlayerEventInfo event={event} teamsMap={document.teamsMap} />}
            </Box>
            {markets.length > 0 && (
              <Tabs equalTabs selectedTab={tab} onTabSelect={(id) => setTab(id as TabId)}>
                <Tab id="performance">{QVLocalisedString('playerProps.tabs.performance')}</Tab>
                <Tab id="all_bets">{QVLocalisedString('playerProps.tabs.all_bets')}</Tab>
              </Tabs>
            )}
            {!showsBets && <Performance {...props} marketGroups={marketGroups} />}
          </>
        }
      />
      <MarketsLifecycleHandler playerId={player.id} marketIds={markets.map(({ marketId }) => marketId)} />
      {isLive && event && <InterestedLiveEventIdsLifecycleHandler uniqueKey={player.id} idsToFetch={[event.eventId]} />}
    </>
  );
}
