/*
 * Lays out the players' rows for either half of the table, as the given columns decide: one with a
 * cellRenderer draws the player and hangs the markets below, the others draw a figure. Both halves
 * run DataRow on the same rows and reckon the same height from the shared context. That keeps them
 * level when a player opens, though only one half draws the markets.
 */
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { EnrichedRow } from '../data/playerMarketGroups';
import { useMarketLineHeight } from '../../widgets/useMarketLineHeight';
import { type ColumnDef, ROW_HEIGHT } from '../data/tables';
import { BORDER_WIDTH, MarketGroupWrapper, TAB_BAR_HEIGHT } from '../players/MarketGroupWrapper';
import { useSharedPlayerContext } from '../players/playerContext';
import { useGetBoxScoreVisibleMarkets } from '../players/useGetBoxScoreVisibleMarkets';
import type { BoxScoreAnalytics } from '../useBoxScoreAnalytics';

interface CellProps {
  row: EnrichedRow;
  columnDef: ColumnDef;
  isLastCell: boolean;
  isPlayerExpanded: boolean;
}

/** One figure. */
function Cell({ row, columnDef, isLastCell, isPlayerExpanded }: CellProps) {
  const { width, textAlign = 'right', getStat } = columnDef;
  return (
    <Row
      grow
      width={width}
      height={ROW_HEIGHT}
      alignChildren="center"
      paddingRight={isLastCell ? 'base' : 5}
      backgroundColor={isPlayerExpanded ? 'cardHighlight' : 'content'}
      borderTopWidth={1}
      borderTopColor={isPlayerExpanded ? 'default' : 'invisible'}
    >
      <Text
        fill
        color="copy"
        fontSize="default"
        lineHeight={17.5}
        textAlign={textAlign}
        fontVariation={isPlayerExpanded ? 'bold' : undefined}
      >
        {getStat ? getStat(row) : row.id}
      </Text>
    </Row>
  );
}

interface RowsProps {
  columns: readonly ColumnDef[];
  /**
   * Reaches the cellRenderer and the markets only, so a set of plain figure columns can do without
   * it.
   */
  analytics?: BoxScoreAnalytics;
}

/** A player's cells in one part of the table. Below an open player it leaves room for their markets. */
export function DataRow({ row, columns, analytics }: RowsProps & { row: EnrichedRow }) {
  // At 0 the markets aren't drawn, but the height below already leaves room for them. On the web
  // this lasts until the table has been measured.
  const tableWidth = useSharedPlayerContext()?.tableWidth ?? 0;
  const markets = useGetBoxScoreVisibleMarkets(row)?.markets;
  const marketsHeight = useMarketLineHeight() * (markets?.length ?? 0);
  // Undefined for a closed player, whose row is then as high as its cells. Each market counts as
  // one line: if a line were 40 high, three markets would give 52 + 52 + 120 + 2 = 226. An empty
  // list still counts as open and leaves 106.
  const height = markets && ROW_HEIGHT + TAB_BAR_HEIGHT + marketsHeight + 2 * BORDER_WIDTH;
  return (
    <Row height={height} alignChildren="start">
      {columns.map((column, index) =>
        column.cellRenderer ? (
          <Row key={column.dataKey}>
            {column.cellRenderer(row, column, row.marketGroups !== undefined, analytics)}
            {tableWidth > 0 && (
              <MarketGroupWrapper top={ROW_HEIGHT} width={tableWidth} row={row} analytics={analytics} />
            )}
          </Row>
        ) : (
          <Cell
            key={column.dataKey}
            row={row}
            columnDef={column}
            isLastCell={index === columns.length - 1}
            isPlayerExpanded={markets !== undefined}
          />
        ),
      )}
    </Row>
  );
}

/**
 * Rows are keyed by id, which must be unique within a table, while the open state goes by row.key.
 */
export const DataRows = ({ rows, ...props }: RowsProps & { rows: readonly EnrichedRow[] }) =>
  rows.map((row) => <DataRow key={row.id} row={row} {...props} />);
