/*
 * Draws the heads of whichever columns it is given, so the still player column and the scrolling
 * figures each have their own. Widths come from the same ColumnDef as the cells, and the right
 * padding is the same as theirs, which keeps a head above its figures.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BorderColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ColumnDef } from '../data/tables';

/**
 * Shared by both halves of the table: with different heights their rows would no longer stand
 * level.
 */
const HEADER_HEIGHT = 36;

interface HeaderCellProps {
  columnDef: ColumnDef;
  isLastCell?: boolean;
  /**
   * Given to each cell of the row, but only the last one draws it; the others get a border width
   * of 0.
   */
  lastCellBorderRightColor?: BorderColor;
}

export function HeaderCell({ columnDef, isLastCell = false, lastCellBorderRightColor }: HeaderCellProps) {
  // The defaults suit a statistic. The player column sets all three itself: left, 700 and 0.
  const { header, width, textAlign = 'right', fontVariation = 'condensed', letterSpacing = 1 } = columnDef;
  return (
    <Column
      grow
      width={width}
      height={HEADER_HEIGHT}
      contentPosition="center"
      backgroundColor="cardHighlight"
      borderTopWidth={1}
      borderTopColor="subtle"
      borderBottomWidth={1}
      borderBottomColor="subtle"
      borderRightWidth={isLastCell && lastCellBorderRightColor ? 1 : 0}
      borderRightColor={lastCellBorderRightColor}
      paddingLeft="base"
      paddingRight={isLastCell ? 'base' : 5}
    >
      <Text
        fontSize="smallcopy"
        color="contentSubtle"
        textAlign={textAlign}
        fontVariation={fontVariation}
        letterSpacing={letterSpacing}
        numberOfLines={1}
      >
        {header}
      </Text>
    </Column>
  );
}

interface HeaderRowProps {
  columns: readonly ColumnDef[];
  lastCellBorderRightColor?: BorderColor;
}

export const HeaderRow = ({ columns, lastCellBorderRightColor }: HeaderRowProps) => (
  <Row>
    {columns.map((column, index) => (
      <HeaderCell
        key={column.dataKey}
        columnDef={column}
        isLastCell={index === columns.length - 1}
        lastCellBorderRightColor={lastCellBorderRightColor}
      />
    ))}
  </Row>
);
