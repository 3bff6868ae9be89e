import { Content, Row } from '#/betslip/model/receipts/receiptModel';

const legsOfOneBet: readonly Content[] = [Content.Parlay, Content.SingleTeaser, Content.SGMMultiples];

/** Whether a line follows a row, and how far it reaches. */
export const getRowDividerOptionsForMultipleBetReceipt = (
  type: Row,
  rowCount: number,
  index: number,
  content: Content,
) => ({
  shouldShow: index + 1 < rowCount && !legsOfOneBet.includes(content),
  fullWidth: type !== Row.StraightSimple,
});
