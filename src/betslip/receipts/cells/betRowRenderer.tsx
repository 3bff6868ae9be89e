import { type BetRow, Content, Row } from '#/betslip/model/receipts/receiptModel';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { DetailCell } from './DetailCell';

const legsOfOneBet: readonly Content[] = [Content.Parlay, Content.SingleTeaser, Content.SGMMultiples];

/** Draws the rows of a receipt. */
export const betRowRenderer = (content: Content, rowCount: number) =>
  function renderBetRow(row: BetRow, index: number) {
    const hasDivider = index + 1 < rowCount && !legsOfOneBet.includes(content);
    return (
      // The rows of a receipt never change.
      <Column key={index} backgroundColor="screen">
        <DetailCell data={row} />
        {hasDivider && <RowDivider fullWidth={row.type !== Row.StraightSimple} />}
      </Column>
    );
  };
