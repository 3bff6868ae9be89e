/*
 * Closes the cell of one bet among several with its wager, its possible win and return, an
 * optional note on fees, and the bet's id. The amounts arrive as finished strings and are shown as
 * they are. Straight and multi-leg cells share it and differ by the copy key they pass.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { BreakdownValue } from '#/betslip/betCell/BreakdownValue';
import { BodyText, Box, Flex } from '#/design-system/talvora';
import type { ObpMultiLegRow, ObpStraightDetailRow } from '../receiptRecords';

interface DetailCellBottomProps {
  row: ObpStraightDetailRow | ObpMultiLegRow;
  /**
   * Chooses the labels of the three amounts; the texts for fees and the bet's id are the same for
   * both.
   */
  copyKey: 'straight' | 'parlay';
}

/**
 * The label also ends the test identifier, so new wording changes that identifier too.
 */
const Amount = (props: { value: string; label: string; floatRight?: boolean }) => (
  <BreakdownValue {...props} testID={`bet-receipt-breakdown-value-${props.label}`} />
);

/** What one of several bets cost and what it can pay. */
export function DetailCellBottom({ row, copyKey }: DetailCellBottomProps) {
  // feesDetail both decides whether the note appears and supplies the parameters of its text.
  const { totalWager, toWin, totalPotentialReturn, betId, feesDetail } = row;
  return (
    <Box>
      <RowDivider fullWidth />
      <Flex wrap px="space4" py="space2">
        <Amount value={totalWager} label={LocalisedString(`betReceipt.betRows.${copyKey}.totalWager`)} />
        <Amount value={toWin} label={LocalisedString(`betReceipt.betRows.${copyKey}.win`)} />
        <Amount
          floatRight
          value={totalPotentialReturn}
          label={LocalisedString(`betReceipt.betRows.${copyKey}.returns`)}
        />
      </Flex>
      {feesDetail && (
        <BodyText size="xs" color="contentSubtle" px="space4" pb="space2">
          {LocalisedString('betReceipt.betRows.totalChargeIncludingFee', feesDetail)}
        </BodyText>
      )}
      <RowDivider fullWidth />
      <BodyText size="sm" color="contentSubtle" px="space4" py="space1" testID="bet-receipt-detail-cell-bottom-bet-id">
        {LocalisedString('betReceipt.betRows.betReceiptId', { betReceiptId: betId })}
      </BodyText>
    </Box>
  );
}
