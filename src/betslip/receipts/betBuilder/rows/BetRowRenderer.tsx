import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Box } from '#/design-system/talvora';
import { type ObpBetRow, ObpRowType } from '../receiptRecords';
import { MultiLegDetailCell } from './MultiLegDetailCell';
import { StraightDetailCell } from './StraightDetailCell';
import { StraightSimpleCell } from './StraightSimpleCell';

function DetailCell({ row }: { row: ObpBetRow }) {
  switch (row.type) {
    case ObpRowType.ObpStraight:
      return <StraightSimpleCell row={row} />;
    case ObpRowType.ObpStraightDetail:
      return <StraightDetailCell row={row} />;
    default:
      return <MultiLegDetailCell row={row} />;
  }
}

interface BetRowRendererProps {
  data: ObpBetRow;
  index: number;
  rowCount: number;
}

/** A leg or a bet of a receipt, with the line to the next: bets are set further apart than legs. */
export const BetRowRenderer = ({ data, index, rowCount }: BetRowRendererProps) => (
  <Box>
    <DetailCell row={data} />
    {index + 1 < rowCount && <RowDivider fullWidth={data.type !== ObpRowType.ObpStraight} />}
  </Box>
);
