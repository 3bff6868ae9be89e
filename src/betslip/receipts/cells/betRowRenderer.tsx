import type { BetRow, Content } from '#/betslip/model/receipts/receiptModel';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { DetailCell } from './DetailCell';
import { getRowDividerOptionsForMultipleBetReceipt } from './getRowDividerOptions';

/** Draws the rows of a receipt. */
export const betRowRenderer = (content: Content, rowCount: number) =>
  function renderBetRow(row: BetRow, index: number) {
    const divider = getRowDividerOptionsForMultipleBetReceipt(row.type, rowCount, index, content);
    return (
      // The rows of a receipt never change.
      <Column key={index} backgroundColor="screen">
        <DetailCell data={row} />
        {divider.shouldShow && <RowDivider fullWidth={divider.fullWidth} />}
      </Column>
    );
  };
