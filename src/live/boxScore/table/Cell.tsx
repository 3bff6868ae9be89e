/*
 * Draws one figure of a player's row, with the height, top border and highlight of the player's
 * own cell, so that both halves of the row look like one.
 */
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { EnrichedRow } from '../data/playerMarketGroups';
import { type ColumnDef, ROW_HEIGHT } from '../data/tables';

interface CellProps {
  row: EnrichedRow;
  columnDef: ColumnDef;
  isLastCell: boolean;
  isPlayerExpanded: boolean;
}

/** One figure. */
export function Cell({ row, columnDef, isLastCell, isPlayerExpanded }: CellProps) {
  // A column without getStat shows the row's id. A getStat that finds nothing leaves the cell
  // blank, while the spoken description of the row says "-" there.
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
