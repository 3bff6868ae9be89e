import { type BetRow, Content, Row } from '#/betslip/model/receipts/receiptModel';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { DetailCell } from './DetailCell';

const legsOfOneBet: readonly Content[] = [Content.Parlay, Content.SingleTeaser, Content.SGMMultiples];

/** Whether a line follows a row, and how far it reaches. */
const getRowDividerOptionsForMultipleBetReceipt = (type: Row, rowCount: number, index: number, content: Content) => ({
  shouldShow: index + 1 < rowCount && !legsOfOneBet.includes(content),
  fullWidth: type !== Row.StraightSimple,
});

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
