/*
 * Turns the figures that an event keeps for each player into the tables of a box score. A list of
 * tables per sport drives all of it: the config takes the headings from it, the document the rows,
 * and the list for a single player its labels and values. Config and document use the same table
 * and column keys, which is how a row's figures find their headings. The event is only read, and a
 * sport without tables gives empty results instead of an error.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { BoxScoreConfig, BoxScoreDocument } from '#/services/documents/live/boxScore';
import type { PlayerStatistics, SportEvent } from '../../world/worldTypes.ts';
import { SIDES } from './teams.ts';

type Counted = keyof PlayerStatistics;

interface TableColumn {
  key: string;
  label: string;
  /**
   * The type carries meaning: a number is a plain count, a string a composed figure.
   * listStatistics keeps only the numbers, so a count returned as a string would drop out of its
   * list.
   */
  show(statistics: PlayerStatistics): number | string;
}

interface Table {
  key: string;
  label: string;
  /** Who has none of it stands in another table. */
  of: readonly Counted[];
  columns: readonly TableColumn[];
}

/**
 * A figure that was never counted shows as 0.
 */
const count = (key: Counted, label: string): TableColumn => ({ key, label, show: (own) => own[key] ?? 0 });
/** "12/18" */
const share = (made: Counted, tried: Counted, label: string): TableColumn => ({
  key: made,
  label,
  show: (own) => `${own[made] ?? 0}/${own[tried] ?? 0}`,
});
/** Each inning has three outs: "5.2" is two outs into the sixth. */
const inningsPitched: TableColumn = {
  key: 'inningsPitched',
  label: 'IP',
  // 17 outs give floor(17 / 3) = 5 and 17 % 3 = 2, so "5.2". The digit after the point counts
  // outs, not tenths.
  show: ({ outsPitched: outs = 0 }) => `${Math.floor(outs / 3)}.${outs % 3}`,
};
const savePercentage: TableColumn = {
  key: 'savePercentage',
  label: 'SV%',
  // 27 saves and 3 goals give 27 / 30, shown as ".900" without the leading zero. A goalie who let
  // nothing in keeps the whole "1.000".
  show: ({ saves = 0, goalsAllowed = 0 }) => (saves / (saves + goalsAllowed)).toFixed(3).replace(/^0/, ''),
};

/**
 * Column keys must differ within a table, because a row's figures are stored under them and a
 * later one would overwrite an earlier one. Labels may repeat between tables: "H" stands for hits
 * in batting and for hits allowed in pitching.
 */
const tablesBySport: Readonly<Partial<Record<number, readonly Table[]>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: [
    {
      key: 'passing',
      label: 'Passing',
      of: ['passAttempts'],
      columns: [
        share('completions', 'passAttempts', 'C/ATT'),
        count('passingYards', 'YDS'),
        count('passingTouchdowns', 'TD'),
      ],
    },
    {
      key: 'rushing',
      label: 'Rushing',
      of: ['carries'],
      columns: [count('carries', 'CAR'), count('rushingYards', 'YDS'), count('rushingTouchdowns', 'TD')],
    },
    {
      key: 'receiving',
      label: 'Receiving',
      of: ['receptions'],
      columns: [count('receptions', 'REC'), count('receivingYards', 'YDS'), count('receivingTouchdowns', 'TD')],
    },
    { key: 'kicking', label: 'Kicking', of: ['kicks'], columns: [share('kicksMade', 'kicks', 'FG')] },
  ],
  [EventTypeId.BASKETBALL]: [
    {
      key: 'players',
      label: 'Players',
      of: ['shotAttempts', 'rebounds', 'assists', 'turnovers'],
      columns: [
        count('points', 'PTS'),
        count('rebounds', 'REB'),
        count('assists', 'AST'),
        share('shotsMade', 'shotAttempts', 'FG'),
        share('threePointersMade', 'threePointAttempts', '3PT'),
        count('turnovers', 'TO'),
      ],
    },
  ],
  [EventTypeId.BASEBALL]: [
    {
      key: 'batting',
      label: 'Batting',
      of: ['atBats', 'walks'],
      columns: [
        count('atBats', 'AB'),
        count('hits', 'H'),
        count('homeRuns', 'HR'),
        count('runsBattedIn', 'RBI'),
        count('walks', 'BB'),
        count('timesStruckOut', 'K'),
      ],
    },
    {
      key: 'pitching',
      label: 'Pitching',
      of: ['outsPitched', 'hitsAllowed', 'walksAllowed'],
      columns: [
        inningsPitched,
        count('hitsAllowed', 'H'),
        count('runsAllowed', 'R'),
        count('walksAllowed', 'BB'),
        count('strikeouts', 'K'),
      ],
    },
  ],
  [EventTypeId.ICE_HOCKEY]: [
    { key: 'skaters', label: 'Skaters', of: ['shots'], columns: [count('goals', 'G'), count('shots', 'SOG')] },
    {
      key: 'goalies',
      label: 'Goalies',
      of: ['saves', 'goalsAllowed'],
      columns: [count('saves', 'SV'), count('goalsAllowed', 'GA'), savePercentage],
    },
  ],
};

const tablesOf = ({ eventTypeId }: SportEvent) => tablesBySport[eventTypeId] ?? [];

export const createBoxScoreConfig = (event: SportEvent): BoxScoreConfig => ({
  groups: tablesOf(event).map(({ key, label, columns }) => ({
    key,
    label,
    columns: columns.map((column) => ({ key: column.key, label: column.label })),
  })),
});

export function createBoxScore(event: SportEvent): BoxScoreDocument {
  // Both teams share the same tables. A row doesn't name its side, so whoever needs the team has
  // to find it by the player's id.
  const players = SIDES.flatMap((side) => event[side].players);
  const groups = tablesOf(event).map(({ key, of, columns }) => {
    const rows = players.flatMap(({ playerId }) => {
      const own = event.statistics[playerId] ?? {};
      // Tests for undefined, not for zero: a goalie with 0 goals allowed on record keeps his row,
      // while a player with none of the table's figures gets no row at all.
      if (!of.some((counted) => own[counted] !== undefined)) return [];
      const stats = Object.fromEntries(columns.map((column) => [column.key, column.show(own)]));
      // The table's key is part of the row's key because one player can stand in two tables:
      // player 7 may have both "batting-7" and "pitching-7".
      return [{ id: String(playerId), key: `${key}-${playerId}`, stats }];
    });
    return [key, rows];
  });
  return { groups: Object.fromEntries(groups) };
}

/** All that is counted singly of a player in this sport. */
export function listStatistics(event: SportEvent, playerId: number): { label: string; value: number }[] {
  const own = event.statistics[playerId] ?? {};
  // The same test as for the rows of the box score, so a player's list draws on just the tables in
  // which he has a row.
  const tables = tablesOf(event).filter(({ of }) => of.some((counted) => own[counted] !== undefined));
  return tables.flatMap(({ columns }) =>
    columns.flatMap(({ label, show }) => {
      // Leaves out composed figures such as "12/18" or "5.2", which have no single number as their
      // value.
      const value = show(own);
      return typeof value === 'number' ? [{ label, value }] : [];
    }),
  );
}
