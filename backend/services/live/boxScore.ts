import { EventTypeId } from '#/config/sports/eventTypeId';
import type { BoxScoreConfig, BoxScoreDocument } from '#/services/documents/live/boxScore';
import type { SportEvent, Statistic } from '../../world/worldTypes.ts';
import { SIDES } from './teams.ts';

interface Table {
  key: string;
  label: string;
  columns: { key: Statistic; label: string }[];
}

const touchdowns = { key: 'touchdowns', label: 'TD' } as const;

const tablesBySport: Readonly<Partial<Record<number, readonly Table[]>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: [
    { key: 'passing', label: 'Passing', columns: [{ key: 'passingYards', label: 'YDS' }] },
    { key: 'rushing', label: 'Rushing', columns: [{ key: 'rushingYards', label: 'YDS' }, touchdowns] },
    {
      key: 'receiving',
      label: 'Receiving',
      columns: [{ key: 'receptions', label: 'REC' }, { key: 'receivingYards', label: 'YDS' }, touchdowns],
    },
  ],
  [EventTypeId.BASKETBALL]: [
    {
      key: 'players',
      label: 'Players',
      columns: [
        { key: 'points', label: 'PTS' },
        { key: 'rebounds', label: 'REB' },
        { key: 'assists', label: 'AST' },
      ],
    },
  ],
  [EventTypeId.BASEBALL]: [
    {
      key: 'batting',
      label: 'Batting',
      columns: [
        { key: 'hits', label: 'H' },
        { key: 'homeRuns', label: 'HR' },
      ],
    },
    { key: 'pitching', label: 'Pitching', columns: [{ key: 'strikeouts', label: 'K' }] },
  ],
  [EventTypeId.ICE_HOCKEY]: [
    {
      key: 'skaters',
      label: 'Skaters',
      columns: [
        { key: 'goals', label: 'G' },
        { key: 'shots', label: 'SOG' },
      ],
    },
  ],
};

const tablesOf = ({ eventTypeId }: SportEvent) => tablesBySport[eventTypeId] ?? [];

export const createBoxScoreConfig = (event: SportEvent): BoxScoreConfig => ({ groups: [...tablesOf(event)] });

/** A player stands in a table once there is something of theirs to count: its first column tells. */
export function createBoxScore(event: SportEvent): BoxScoreDocument {
  const players = SIDES.flatMap((side) => event[side].players);
  const groups = tablesOf(event).map(({ key, columns: [first, ...others] }) => {
    const rows = players.flatMap(({ playerId }) => {
      const statistics = event.statistics[playerId] ?? {};
      if (!first || statistics[first.key] === undefined) return [];
      const stats = [first, ...others].map((column) => [column.key, statistics[column.key] ?? 0]);
      return [{ id: String(playerId), key: `${key}-${playerId}`, stats: Object.fromEntries(stats) }];
    });
    return [key, rows];
  });
  return { groups: Object.fromEntries(groups) };
}

/** All that is counted of a player in this sport. */
export function listStatistics(event: SportEvent, playerId: number): { label: string; value: number }[] {
  const columns = new Map(tablesOf(event).flatMap((table) => table.columns.map(({ key, label }) => [key, label])));
  const statistics = event.statistics[playerId] ?? {};
  return [...columns].flatMap(([key, label]) => {
    const value = statistics[key];
    return value === undefined ? [] : [{ label, value }];
  });
}
