/*
 * Draws the money below one bet of a receipt that has several: the amounts in a wrapping row, then
 * a fee line and the bet's id where these exist. The amounts arrive as finished texts and nothing
 * is calculated here.
 */
import type { BetMoney } from '#/betslip/model/receipts/receiptModel';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { BreakdownValue } from '#/betslip/betCell/BreakdownValue';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface DetailCellBottomProps {
  /**
   * feesDetail also supplies the values for the fee text, so its keys have to match the
   * placeholders in that copy.
   */
  money: Pick<BetMoney, 'totalWager' | 'toWin' | 'totalPotentialReturn' | 'betId' | 'feesDetail'>;
  /**
   * Forms part of the copy path: 'teaser' reads its first label from
   * betSlipReceiptMultipleBets.betRows.teaser.totalWager. A new kind needs totalWager and returns
   * there, and win too unless it is left out as for 'roundRobin'.
   */
  copyKey: 'straight' | 'parlay' | 'SGPMulti' | 'roundRobin' | 'teaser';
}

/**
 * The test ID contains the label, which is localised copy, so new wording changes the ID as well.
 */
const Amount = (props: { value: string; label: string; floatRight?: boolean }) => (
  <BreakdownValue {...props} testID={`bet-receipt-breakdown-value-${props.label}`} />
);

/** What one of several bets cost and what it can pay. */
export function DetailCellBottom({ money, copyKey }: DetailCellBottomProps) {
  // An empty betId drops the id block together with its divider; a missing feesDetail drops only
  // the fee line.
  const { totalWager, toWin, totalPotentialReturn, betId, feesDetail } = money;
  return (
    <Column>
      <RowDivider fullWidth />
      <Row paddingX="screenEdge" paddingY="siblingSpace" flexWrap="wrap">
        <Amount
          value={totalWager}
          label={QVLocalisedString(`betSlipReceiptMultipleBets.betRows.${copyKey}.totalWager`)}
        />
        {copyKey !== 'roundRobin' && (
          <Amount value={toWin} label={QVLocalisedString(`betSlipReceiptMultipleBets.betRows.${copyKey}.win`)} />
        )}
        <Amount
          floatRight
          value={totalPotentialReturn}
          label={QVLocalisedString(`betSlipReceiptMultipleBets.betRows.${copyKey}.returns`)}
        />
      </Row>
      {feesDetail && (
        <Text
          paddingX="screenEdge"
          paddingBottom="siblingSpace"
          color="subCopy"
          fontSize="tinycopy"
          fontVariation="condensed"
        >
          {QVLocalisedString('betSlipReceiptMultipleBets.betRows.totalChargeIncludingFee', feesDetail)}
        </Text>
      )}
      {betId !== '' && (
        <>
          <RowDivider fullWidth />
          <Column backgroundColor="cardHighlight" paddingX="screenEdge" paddingY="smaller">
            <Text
              color="subCopy"
              fontSize="smallcopy"
              fontVariation="condensed"
              testID="bet-receipt-detail-cell-bottom-bet-id"
            >
              {QVLocalisedString('betSlipReceiptMultipleBets.betRows.betReceiptId', { betReceiptId: betId })}
            </Text>
          </Column>
        </>
      )}
    </Column>
  );
}
