import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Selection } from '#/markets/selections/cell/Selection';
import type { QuickBetsSelection } from '#/services/documents/live/quickBets';

interface SelectionRowCompactProps {
  selections: readonly QuickBetsSelection[];
  marketId: string;
  selectionWidth: number;
  selectionHeight?: number;
  /** Their names stand above them. */
  hasNames?: boolean;
}

/** Cells of one size, side by side. */
export const SelectionRowCompact = ({
  selections,
  marketId,
  selectionWidth,
  selectionHeight,
  hasNames = true,
}: SelectionRowCompactProps) => (
  <Row gap="smaller">
    {selections.map(({ key, selectionId, selectionName, shortSelectionName }) => (
      <Column key={`${key}-compact-selection`} width={selectionWidth} height={selectionHeight} flexShrink={0}>
        <Selection
          marketId={marketId}
          selectionId={selectionId}
          selectionName={hasNames ? shortSelectionName || selectionName : undefined}
          selectionNameFontSize="default"
          compactDisplay
          inlineBlock={hasNames}
          centeredDisplay
          skipVisibilityBasedFetch
        />
      </Column>
    ))}
  </Row>
);
