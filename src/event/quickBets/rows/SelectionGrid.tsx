/*
 * Draws a grid of prices: line labels on one side, and beside them a block with the column names
 * on top and a row of cells for each line. The labels stand outside the block, so they stay in
 * view while a wide block scrolls sideways. The two sides are laid out separately and line up only
 * through their sizes and the shared order of lines.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GridRow } from '../model/rowRecords';
import {
  ANY_BY_ANY_LABEL_HEIGHT,
  ANY_BY_ANY_NON_SCROLLABLE_SELECTIONS_MAX,
  ANY_BY_ANY_SELECTION_HEIGHT,
  ANY_BY_ANY_SELECTION_ROW_LABEL_WIDTH,
  ANY_BY_ANY_SELECTION_WIDTH,
} from '../model/rowSizes';
import { SelectionRowCompact } from './SelectionRowCompact';

/**
 * A name has the width of a cell, 88, to stand over its column. The index serves as key, since its
 * place is what ties a name to its cells.
 */
const ColumnNames = ({ names }: { names: readonly string[] }) => (
  <Row gap="smaller" height={ANY_BY_ANY_LABEL_HEIGHT}>
    {names.map((name, index) => (
      <Text
        key={index}
        width={ANY_BY_ANY_SELECTION_WIDTH}
        textAlign="center"
        fontSize="subtitle"
        fontVariation="condensed"
        textTransform="uppercase"
        numberOfLines={1}
      >
        {name}
      </Text>
    ))}
  </Row>
);

/** A line for each label, with the prices of its selections side by side. Each column is named once. */
export function SelectionGrid({ row: { columns, lines, market } }: { row: GridRow }) {
  // Going by columns and not by the line's own cells fills up a short line: with three columns,
  // [undefined, a] becomes [undefined, a, undefined], so the lines have equally many cells.
  const cells = (
    <Column>
      <ColumnNames names={columns} />
      {lines.map(({ label, cells: selections }) => (
        <Box key={label} marginY="smaller">
          <SelectionRowCompact
            selections={columns.map((_name, column) => selections[column])}
            marketId={market.marketId}
            selectionWidth={ANY_BY_ANY_SELECTION_WIDTH}
            selectionHeight={ANY_BY_ANY_SELECTION_HEIGHT}
            hasNames={false}
          />
        </Box>
      ))}
    </Column>
  );
  // The top padding of 16 equals the height of the column names, so the labels share the height
  // beside the cells alone. Three columns of 88 scroll; two don't.
  return (
    <Row
      paddingY="small"
      paddingX="screenEdge"
      contentDistribution="space-between"
      gap="siblingSpace"
      backgroundColor="content"
    >
      <Column
        shrink
        maxWidth={ANY_BY_ANY_SELECTION_ROW_LABEL_WIDTH}
        paddingTop={ANY_BY_ANY_LABEL_HEIGHT}
        contentDistribution="space-around"
      >
        {lines.map(({ label }) => (
          <Text key={label} numberOfLines={2} lineHeight="default">
            {label}
          </Text>
        ))}
      </Column>
      {columns.length > ANY_BY_ANY_NON_SCROLLABLE_SELECTIONS_MAX ? (
        <Box fill>
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            {cells}
          </ScrollView>
        </Box>
      ) : (
        cells
      )}
    </Row>
  );
}
