import type { ReactNode } from 'react';
import { Box, Flex } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';

type Row = readonly unknown[];

interface Cell {
  item: unknown;
  rowData: Row;
  /** Row and column, from 0. */
  position: readonly [row: number, column: number];
  columnDefinition: ColumnDefinition;
}

export interface ColumnDefinition {
  cellRenderer: (cell: Cell) => ReactNode;
  schema?: { safeParse: (value: unknown) => { success: boolean; error?: unknown } };
  /** The column's share of the row, 1 by default; 0 keeps it at its natural width. */
  flex?: number;
  /** In place of a share. */
  flexBase?: BoxProps['flexBasis'];
  maxWidth?: BoxProps['maxWidth'];
}

interface GridProps {
  columnDefinition: readonly ColumnDefinition[];
  rowData: readonly Row[];
}

/** What a developer has to know of a cell that does not fit its column; nothing when it does. */
function describeFault(row: Row, rowIndex: number, column: number, columns: readonly ColumnDefinition[]) {
  const place = `detected at row index: ${rowIndex}, col index: ${column}: ${JSON.stringify(row)}`;
  const result = columns[column]?.schema?.safeParse(row[column]);
  if (result && !result.success) return `Invalid data ${place}; error: ${JSON.stringify(result.error)}`;
  return row.length === columns.length ? undefined : `Invalid number of columns ${place}`;
}

/** A table whose columns draw their own cells. A row that does not fit the columns stays empty. */
export function Grid({ columnDefinition, rowData }: GridProps) {
  return (
    <Flex wrap width="100%" bg="backgroundSurface">
      {rowData.map((row, rowIndex) => {
        const faults = columnDefinition.flatMap(
          (_, column) => describeFault(row, rowIndex, column, columnDefinition) ?? [],
        );
        for (const fault of faults) console.error(fault);
        if (faults.length > 0) return <Box key={rowIndex} testID="invalid" />;
        return (
          <Flex key={rowIndex} width="100%">
            {columnDefinition.map((definition, column) => (
              <Box
                key={column}
                testID={`${rowIndex}-${column}`}
                flexBasis={definition.flexBase}
                flex={definition.flexBase ? undefined : (definition.flex ?? 1) || undefined}
                maxWidth={definition.maxWidth}
              >
                {definition.cellRenderer({
                  item: row[column],
                  rowData: row,
                  position: [rowIndex, column],
                  columnDefinition: definition,
                })}
              </Box>
            ))}
          </Flex>
        );
      })}
    </Flex>
  );
}
