import { useState } from 'react';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { type BetRow, type ListReceipt, Row } from '../model/receipts/receiptModel';
import { BetReceiptHeader } from './rows/BetReceiptHeader';
import { betRowRenderer } from './cells/betRowRenderer';
import { ShareBetslipButton } from '../sharing/receipt/ShareBetslipButton';
import { MultipleBetsSummary } from './MultipleBetsSummary';
import { ToggleSelections } from './rows/ToggleSelections';

/** As the button that placed them counts: each line of a round robin is a bet. */
const countBets = (rows: readonly BetRow[]) =>
  rows.reduce((count, row) => count + (row.type === Row.RoundRobin ? (row.numberOfLines ?? 1) : 1), 0);

/** Several bets, or one of several legs: the money of them all, then each. */
export function MultipleBetReceipt({ screen }: { screen: ListReceipt }) {
  const { content, betRows, betId } = screen;
  const [expanded, setExpanded] = useState(true);
  return (
    <Column fill>
      <BetReceiptHeader
        betType={content}
        title={QVLocalisedString(`betSlipReceiptMultipleBets.header.${content}`, { headerNumber: countBets(betRows) })}
        betId={betId}
      >
        <ShareBetslipButton receipt={screen} />
      </BetReceiptHeader>
      <ScrollView>
        <MultipleBetsSummary receipt={screen} />
        <ToggleSelections content={content} expanded={expanded} toggleAction={() => setExpanded(!expanded)} />
        {expanded && (
          <>
            <RowDivider fullWidth />
            {betRows.map(betRowRenderer(content, betRows.length))}
          </>
        )}
      </ScrollView>
    </Column>
  );
}
