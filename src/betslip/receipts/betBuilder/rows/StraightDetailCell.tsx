/*
 * Draws the full cell of a straight bet that is one of several: the selection with its odds, any
 * bonus used, the game, and then the shared foot with the money and the bet's id.
 */
import { BodyText, Flex } from '#/design-system/talvora';
import { RewardSummaryRow } from '#/rewards/tags/RewardSummaryRow';
import { OddsPrice } from '../details/OddsPrice';
import type { ObpStraightDetailRow } from '../receiptRecords';
import { DetailCellBottom } from './DetailCellBottom';
import { RowEvent } from './RowEvent';

/** One of several bets, on one selection. */
export function StraightDetailCell({ row }: { row: ObpStraightDetailRow }) {
  const { choiceDescription, currentOdds, bonusBetAmount, bonusFundsAmount } = row;
  // Drops the whole cell, its amounts and id included, when there is no selection to name.
  if (!choiceDescription) return null;
  // The bonus row appears if either amount is above zero; with 0 and 0 the boolean keeps a bare 0
  // from being rendered outside a text component.
  return (
    <>
      <Flex direction="column" px="space4" py="space3" gap="space1">
        <Flex justify="space-between" gap="space2">
          <BodyText
            size="lg"
            color="contentDefault"
            flexShrink={1}
            testID="bet-receipt-detail-cell-content-choice-description"
          >
            {choiceDescription}
          </BodyText>
          <OddsPrice currentOdds={currentOdds} testID="bet-receipt-detail-cell-content-odds" />
        </Flex>
        {Boolean(bonusBetAmount || bonusFundsAmount) && (
          <RewardSummaryRow bonusBetAmount={bonusBetAmount} bonusFundsAmount={bonusFundsAmount} />
        )}
        <RowEvent
          eventName={row.eventName}
          formattedEventTime={row.formattedEventTime}
          testIDPrefix="bet-receipt-detail-cell-content"
        />
      </Flex>
      <DetailCellBottom row={row} copyKey="straight" />
    </>
  );
}
