import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Selection } from '#/markets/selections/cell/Selection';
import type { QuickBetsSelection } from '#/services/documents/live/quickBets';

interface SelectionRowCompactProps {
  selections: readonly QuickBetsSelection[];
  marketId: string;
  selectionWidth: number;
  selectionHeight?: number;
}

/** Cells of one size, side by side. */
export const SelectionRowCompact = ({
  selections,
  marketId,
  selectionWidth,
  selectionHeight,
}: SelectionRowCompactProps) => (
  <Row gap="smaller">
    {selections.map(({ key, selectionId, selectionName, shortSelectionName }) => (
      <Column key={`${key}-compact-selection`} width={selectionWidth} height={selectionHeight} flexShrink={0}>
        <Selection
          marketId={marketId}
          selectionId={selectionId}
          selectionName={shortSelectionName || selectionName}
          selectionNameFontSize="default"
          compactDisplay
          inlineBlock
          centeredDisplay
          skipVisibilityBasedFetch
        />
      </Column>
    ))}
  </Row>
);
