import type { ReactNode } from 'react';
import { roomForText } from '#/config/theme/textScale';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import type { BoxScoreConfig } from '#/services/documents/live/boxScore';
import type { BoxScoreAnalytics } from '../useBoxScoreAnalytics';
import type { EnrichedGroups, EnrichedRow } from './playerMarketGroups';

export const ROW_HEIGHT = 52;
/** Of it 80 are the picture and the arrow, which stay as they are. */
const PLAYER_COLUMN_WIDTH = 80 + roomForText(95);
const STAT_COLUMN_WIDTH = 65;

type ConfigGroup = NonNullable<BoxScoreConfig['groups']>[number];

export type CellRenderer = (
  row: EnrichedRow,
  column: ColumnDef,
  hasMarkets: boolean,
  analytics: BoxScoreAnalytics | undefined,
) => ReactNode;

export interface ColumnDef extends Pick<TextStyleProps, 'textAlign' | 'fontVariation' | 'letterSpacing'> {
  dataKey: string;
  header: string;
  width: number;
  cellRenderer?: CellRenderer;
  getStat?: (row: EnrichedRow) => string | number | undefined;
  /** The whole row in words: a screen reader would hear figures without their player. */
  describeStats?: (row: EnrichedRow) => string;
}

export interface TableGroupConfig {
  key: string;
  label: string;
  columns: readonly ColumnDef[];
  rows: readonly EnrichedRow[];
  /** Height of the table's body while no player is open. */
  size: number;
}

/** The player, who stands still, then the statistics. */
export function processQvxConfigToColumns({ label, columns }: ConfigGroup, cellRenderer: CellRenderer): ColumnDef[] {
  const statColumns = columns.map((column): ColumnDef => ({
    dataKey: column.key,
    header: column.label,
    width: STAT_COLUMN_WIDTH,
    getStat: ({ stats }) => stats?.[column.key],
  }));
  return [
    {
      dataKey: 'id',
      header: label,
      width: PLAYER_COLUMN_WIDTH,
      textAlign: 'left',
      fontVariation: '700',
      letterSpacing: 0,
      cellRenderer,
      describeStats: (row) => statColumns.map(({ header, getStat }) => `${header} ${getStat?.(row) ?? '-'}`).join(', '),
    },
    ...statColumns,
  ];
}

/** The league's tables, as far as there are players to stand in them. */
export function boxscoreConfigToTableGroupConfigs(
  config: BoxScoreConfig | undefined,
  cellRenderer: CellRenderer,
  groups: EnrichedGroups | undefined,
  rowFilter: (row: EnrichedRow) => boolean,
): TableGroupConfig[] | undefined {
  return config?.groups?.flatMap((group) => {
    const rows = groups?.[group.key]?.filter(rowFilter) ?? [];
    if (rows.length === 0) return [];
    const columns = processQvxConfigToColumns(group, cellRenderer);
    return [{ key: group.key, label: group.label, columns, rows, size: rows.length * ROW_HEIGHT }];
  });
}
