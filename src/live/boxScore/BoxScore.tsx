import { useState } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { List } from '#/design-system/sportsbook/lists/List';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import type { LivePlayersDocument } from '#/services/documents/live/players';
import type { TeamKey } from '#/services/documents/live/teams';
import { findTeamKey } from '../model/teamKeys';
import { GameScoreboard } from '../scores/GameScoreboard';
import { useGetEventStatus } from '../scores/useGetEventStatus';
import { GameUnavailable } from '../screen/GameUnavailable';
import { LiveTableSkeleton } from '../screen/LiveTableSkeleton';
import { NothingYet } from '../screen/NothingYet';
import type { EnrichedRow } from './data/playerMarketGroups';
import { boxscoreConfigToTableGroupConfigs, type CellRenderer } from './data/tables';
import { useGetBoxScore } from './data/useGetBoxScore';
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

const playsFor =
  (team: TeamKey | undefined, players: LivePlayersDocument | undefined) =>
  ({ id }: EnrichedRow) =>
    team !== undefined && findTeamKey(players?.playerMap[id]?.team, players?.event) === team;

/** What the players of a game have done, a team at a time, and what can be bet on them. */
export function BoxScore({ eventId, sport, hideScoreboard = false, showRegulatoryFooter = true }: BoxScoreProps) {
  const { config, players, groups, isComplete, hasFailed, isMissing, retry } = useGetBoxScore(eventId);
  const playerContext = usePlayerContext();
  const [chosenTeam, setChosenTeam] = useState<TeamKey>();
  const event = players?.event;
  const selectedTeam = chosenTeam ?? event?.leftTeam;

  const { data: eventStatus } = useGetEventStatus(eventId);
  const analytics = useBoxScoreAnalytics(
    { eventId, competition: eventStatus?.comp, sport },
    !isComplete || !eventStatus,
  );
  const renderPlayer: CellRenderer = (row, column, hasMarkets, ownAnalytics) =>
    getPlayerCell(row, column, players?.playerMap[row.id], hasMarkets, ownAnalytics);
  const tables = boxscoreConfigToTableGroupConfigs(config, renderPlayer, groups, playsFor(selectedTeam, players));
  // Analytics learn of the view first, and of what opens in it after that.
  useExpandFirstPlayerMarketsForTeamOnce(eventStatus && tables, selectedTeam, playerContext);

  function selectTeam(team: TeamKey) {
    if (team === selectedTeam) return;
    setChosenTeam(team);
    analytics.logTeamSelected({ team: event?.[team]?.name });
  }

  if (hasFailed) return <GameUnavailable isMissing={isMissing} isWithinPage={hideScoreboard} onRetry={retry} />;
  if (!isComplete) return <LiveTableSkeleton />;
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
          headerComponent={
            event ? <TeamSelector event={event} selectedTeam={selectedTeam} onChange={selectTeam} /> : null
          }
          emptyComponent={<NothingYet />}
          footerComponent={showRegulatoryFooter ? <WrapperForResponsibleGamingMessageAndFooterMessage /> : null}
        />
      </Column>
    </PlayerContext>
  );
}
