/*
 * Splits the columns into the first, which stands still, and the rest, which scroll, and draws
 * both side by side over the same rows. On the web it also measures itself and writes the width
 * into the shared context, from which the markets of an open player take theirs.
 */
import { GRADIENT_WRAPPER_Z_INDEX } from '#/content-components/frames/GradientWrapperX';
import { isWeb } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { EnrichedRow } from '../data/playerMarketGroups';
import type { ColumnDef } from '../data/tables';
import { useSharedPlayerContext } from '../players/playerContext';
import type { BoxScoreAnalytics } from '../useBoxScoreAnalytics';
import { DataRows } from './DataRows';
import { HeaderRow } from './HeaderRow';
import { ScrollingSet } from './ScrollingSet';

interface PlayerColumnProps {
  rows: readonly EnrichedRow[];
  playerColumn: ColumnDef;
  analytics?: BoxScoreAnalytics;
}

/** Stands still while the figures scroll. The markets of its players lie over them and their shades. */
export const PlayerColumn = ({ rows, playerColumn, analytics }: PlayerColumnProps) => (
  <Column zIndex={GRADIENT_WRAPPER_Z_INDEX + 1}>
    <HeaderRow columns={[playerColumn]} lastCellBorderRightColor="subtle" />
    <DataRows rows={rows} columns={[playerColumn]} analytics={analytics} />
  </Column>
);

interface TableProps {
  rows: readonly EnrichedRow[];
  columns: readonly ColumnDef[];
  /**
   * Goes to the player column alone, since the figures have nothing to press.
   */
  analytics?: BoxScoreAnalytics;
}

/** The figures of one group of players. */
export function Table({ rows, columns, analytics }: TableProps) {
  const setTableWidth = useSharedPlayerContext()?.setTableWidth;
  // Relies on the order from processQvxConfigToColumns, which puts the player first. Another first
  // column would stand still in its place, and the player would scroll.
  const [playerColumn, ...others] = columns;
  if (!playerColumn) return null;
  return (
    <Row onLayout={isWeb ? ({ nativeEvent }) => setTableWidth?.(nativeEvent.layout.width) : undefined}>
      <PlayerColumn rows={rows} playerColumn={playerColumn} analytics={analytics} />
      <ScrollingSet rows={rows} columns={others} />
    </Row>
  );
}
