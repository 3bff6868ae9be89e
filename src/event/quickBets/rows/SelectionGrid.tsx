import type { ReactNode } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { QuickBetsSelection } from '#/services/documents/live/quickBets';
import type { GridRow } from '../model/rowRecords';
import {
  ANY_BY_ANY_NON_SCROLLABLE_SELECTIONS_MAX,
  ANY_BY_ANY_SELECTION_HEIGHT,
  ANY_BY_ANY_SELECTION_ROW_LABEL_WIDTH,
  ANY_BY_ANY_SELECTION_WIDTH,
} from '../model/rowSizes';
import { SelectionRowCompact } from './SelectionRowCompact';

const AnyByAnyRow = ({ selections, marketId }: { selections: readonly QuickBetsSelection[]; marketId: string }) => (
  <Box width="100%" marginY="smaller">
    <SelectionRowCompact
      selections={selections}
      marketId={marketId}
      selectionWidth={ANY_BY_ANY_SELECTION_WIDTH}
      selectionHeight={ANY_BY_ANY_SELECTION_HEIGHT}
    />
  </Box>
);

interface SelectionGridWrapperProps {
  labels: readonly string[];
  /** A way to more selections follows below. */
  showToggleButton: boolean;
  children: ReactNode;
}

const SelectionGridWrapper = ({ labels, showToggleButton, children }: SelectionGridWrapperProps) => (
  <Row
    paddingTop="small"
    paddingBottom={showToggleButton ? 0 : 'small'}
    paddingX="screenEdge"
    contentDistribution="space-between"
    gap="siblingSpace"
    backgroundColor="content"
  >
    {labels.length > 0 && (
      <Column shrink maxWidth={ANY_BY_ANY_SELECTION_ROW_LABEL_WIDTH} contentDistribution="space-around">
        {labels.map((label) => (
          <Text key={label} numberOfLines={2} lineHeight="default">
            {label}
          </Text>
        ))}
      </Column>
    )}
    {children}
  </Row>
);

/** A line for each name, with its selections side by side. */
export function SelectionGrid({ row: { lines, market } }: { row: GridRow }) {
  const isScrolling = lines.some(({ selections }) => selections.length > ANY_BY_ANY_NON_SCROLLABLE_SELECTIONS_MAX);
  const cells = (
    <Column>
      {lines.map(({ label, selections }) => (
        <AnyByAnyRow key={label} selections={selections} marketId={market.marketId} />
      ))}
    </Column>
  );
  return (
    <SelectionGridWrapper labels={lines.map(({ label }) => label)} showToggleButton={false}>
      {isScrolling ? (
        <Box fill>
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            {cells}
          </ScrollView>
        </Box>
      ) : (
        cells
      )}
    </SelectionGridWrapper>
  );
}
