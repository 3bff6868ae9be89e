import { useEffect, useEffectEvent, useRef } from 'react';
import type { TableGroupConfig } from '../data/tables';
import type { PlayerContextValue } from './playerContext';

/** Shows on each team's first player that there are markets below them. What the customer does to it then holds. */
export function useExpandFirstPlayerMarketsForTeamOnce(
  tableGroups: readonly TableGroupConfig[] | undefined,
  team: string | undefined,
  playerContext: PlayerContextValue | undefined,
) {
  const shownTeams = useRef(new Set<string>());
  const first = tableGroups?.flatMap(({ rows }) => rows).find(({ marketGroups }) => marketGroups)?.key;
  const open = useEffectEvent((rowKey: string) => {
    if (playerContext && !playerContext.isPlayerExpanded(rowKey)) playerContext.onPlayerExpanded(rowKey);
  });
  useEffect(() => {
    if (!team || !first || shownTeams.current.has(team)) return;
    shownTeams.current.add(team);
    open(first);
  }, [team, first]);
}
