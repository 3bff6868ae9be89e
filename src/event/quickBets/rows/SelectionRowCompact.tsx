/*
 * Draws one market's selections as columns of a given width, leaving an empty column where a
 * selection is undefined so that the ones after it keep their position. An empty column has
 * nothing but its index for a key, while a filled one is keyed by its selection. With hasNames
 * off, the button gets no name and isn't laid out as a block.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Selection } from '#/markets/selections/cell/Selection';
import type { QuickBetsSelection } from '#/services/documents/live/quickBets';

interface SelectionRowCompactProps {
  /** Where there is none, a place stays empty. */
  selections: readonly (QuickBetsSelection | undefined)[];
  marketId: string;
  /**
   * Columns don't shrink, so the row can grow wider than its parent: five cells of 80 need 400
   * plus the gaps.
   */
  selectionWidth: number;
  /**
   * Left out, no height is set on the columns.
   */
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
    {selections.map((selection, index) => (
      <Column
        key={selection ? `${selection.key}-compact-selection` : index}
        width={selectionWidth}
        height={selectionHeight}
        flexShrink={0}
      >
        {selection && (
          <Selection
            marketId={marketId}
            selectionId={selection.selectionId}
            selectionName={hasNames ? selection.shortSelectionName || selection.selectionName : undefined}
            selectionNameFontSize="default"
            compactDisplay
            inlineBlock={hasNames}
            centeredDisplay
            skipVisibilityBasedFetch
          />
        )}
      </Column>
    ))}
  </Row>
);
