import { useState } from 'react';
import { useHasFailed } from '#/config/rendering/useHasFailed';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { List } from '#/design-system/sportsbook/lists/List';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import type { BoxScoreConfig } from '#/services/documents/live/boxScore';
import type { TeamKey } from '#/services/documents/live/teams';
import { findTeamKey } from '../model/teamKeys';
import { GameScoreboard } from '../scoreboards/GameScoreboard';
import { SHORTEST_POLL_IN_MS } from '../scores/freshness';
import { useGetEventStatus } from '../scores/useGetEventStatus';
import { LiveTableSkeleton } from '../screen/LiveTableSkeleton';
import type { EnrichedRow } from './data/playerMarketGroups';
import { boxscoreConfigToTableGroupConfigs, type CellRenderer, ROW_HEIGHT } from './data/tables';
import { type BoxScorePlayers, useBoxScorePlayerData } from './data/useBoxScorePlayerData';
import { useGetBoxScore } from './data/useGetBoxScore';
import { useGetBoxScoreConfig } from './data/useGetBoxScoreConfig';
import { getPlayerCell } from './players/PlayerCell';
import { PlayerContext, usePlayerContext } from './players/playerContext';
import { useExpandFirstPlayerMarketsForTeamOnce } from './players/useExpandFirstPlayerMarketsForTeamOnce';
import { Table } from './table/Table';
import { TeamSelector } from './TeamSelector';
import { useBoxScoreAnalytics } from './useBoxScoreAnalytics';

interface BoxScoreProps {
  eventId: number;
  /** For analytics. */
  sport?: string;
  /** Where one stands above already. */
  hideScoreboard?: boolean;
  showRegulatoryFooter?: boolean;
}

/** All three documents. What has come once stays on screen while a later question fails. */
function useBoxScoreDocuments(eventId: number) {
  const [config, setConfig] = useState<BoxScoreConfig>();
  const boxScore = useGetBoxScore(eventId);
  const { players, isErrored: hasNoPlayers } = useBoxScorePlayerData(eventId);
  const { stopPolling, isErrored: hasNoConfig } = useGetBoxScoreConfig(eventId, receiveConfig, SHORTEST_POLL_IN_MS);
  function receiveConfig(received: BoxScoreConfig) {
    setConfig(received);
    stopPolling();
  }
  const groups = useLastKnown(boxScore.data?.groups);
  const isComplete = Boolean(config && players && groups);
  const isErrored = useHasFailed(boxScore.isErrored || hasNoPlayers || hasNoConfig, isComplete);
  return { config, players, groups, isErrored, isLoading: !isComplete && !isErrored, retry: boxScore.retry };
}

function ofTeam(players: BoxScorePlayers | undefined, team: TeamKey | undefined) {
  const teams = Object.entries(players?.teamPlayers ?? {});
  const ids = new Set(teams.flatMap(([name, own]) => (findTeamKey(name, players?.event) === team ? own : [])));
  return ({ id }: EnrichedRow) => ids.has(id);
}

/** What the players of a game have done, a team at a time, and what can be bet on them. */
export function BoxScore({ eventId, sport, hideScoreboard = false, showRegulatoryFooter = true }: BoxScoreProps) {
  const { config, players, groups, isLoading, isErrored, retry } = useBoxScoreDocuments(eventId);
  const playerContext = usePlayerContext();
  const [chosenTeam, setChosenTeam] = useState<TeamKey>();
  const event = players?.event;
  const selectedTeam = chosenTeam ?? event?.leftTeam;

  const { data: eventStatus } = useGetEventStatus(eventId);
  const analytics = useBoxScoreAnalytics(eventId, eventStatus?.comp, sport, isLoading || !eventStatus, isErrored);
  const renderPlayer: CellRenderer = (row, column, hasMarkets, ownAnalytics) =>
    getPlayerCell(row, column, players?.playerMap?.[row.id], hasMarkets, ownAnalytics);
  const tables = boxscoreConfigToTableGroupConfigs(config, renderPlayer, groups, ofTeam(players, selectedTeam));
  // Analytics learn of the view first, and of what opens in it after that.
  useExpandFirstPlayerMarketsForTeamOnce(eventStatus && tables, selectedTeam, playerContext);

  function selectTeam(team: TeamKey) {
    if (team === selectedTeam) return;
    setChosenTeam(team);
    analytics.logTeamSelected({ team: event?.[team]?.name });
  }

  if (isErrored) return <PageFailed onRetry={() => void retry()} />;
  if (isLoading) return <LiveTableSkeleton />;
  return (
    <PlayerContext value={playerContext}>
      <Column fill>
        {!hideScoreboard && <GameScoreboard eventId={eventId} teams={event} />}
        <List
          fill
          backgroundColor="screen"
          items={tables ?? []}
          keyExtractor={({ key }) => key}
          itemRenderer={({ rows, columns }) => <Table rows={rows} columns={columns} analytics={analytics} />}
          estimatedItemSize={2 * ROW_HEIGHT}
          headerComponent={
            event ? <TeamSelector event={event} selectedTeam={selectedTeam} onChange={selectTeam} /> : null
          }
          emptyComponent={
            <ScreenEmptyState
              icon="emptyStateCoupons"
              titleCopy="emptyState.emptyTabState.title"
              subtitleCopy="emptyState.emptyTabState.subtitle"
            />
          }
          footerComponent={showRegulatoryFooter ? <WrapperForResponsibleGamingMessageAndFooterMessage /> : null}
        />
      </Column>
    </PlayerContext>
  );
}
