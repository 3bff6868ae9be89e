/*
 * Lays out the receipt of a single straight bet: a header with the share button, then the
 * selection and the money in a scrolling part. It takes its values from the screen model and hands
 * them down without calculating, so amounts and odds arrive here already formatted for display.
 */
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { SingleReceipt } from '../../model/receipts/receiptModel';
import { BetReceiptHeader } from './BetReceiptHeader';
import { ReceiptRunnerDetails } from './selection/ReceiptRunnerDetails';
import { ShareBetslipButton } from './share/ShareBetslipButton';
import { SingleBetSlipStraightBetSummary } from './summary/SingleBetSlipStraightBetSummary';

/** One straight bet: what was backed, at which price, and its money. */
export function SingleBetSlipReceipt({ screen }: { screen: SingleReceipt }) {
  // The whole screen still goes to the share button, which tells receipt types apart by itself.
  const { betRow, betId } = screen;
  // The previous price goes only to the selection details, where a boost is shown as a pair; the
  // summary lists just the current price.
  const { runnerDisplayCurrentOdds, runnerDisplayPreviousOdds } = betRow.oddsDetails;
  // The header stays outside the ScrollView, so the bet id and the share button remain in view
  // while the details scroll.
  return (
    <Column fill>
      <BetReceiptHeader title={QVLocalisedString('betReceipt.header.straight.title')} betId={betId}>
        <ShareBetslipButton receipt={screen} />
      </BetReceiptHeader>
      <ScrollView>
        <ReceiptRunnerDetails
          runner={betRow.runner}
          placeBetSelectedPitcher={betRow.placeBetSelectedPitcher}
          runnerDisplayCurrentOdds={runnerDisplayCurrentOdds}
          runnerDisplayPreviousOdds={runnerDisplayPreviousOdds}
        />
        <RowDivider fullWidth />
        <SingleBetSlipStraightBetSummary
          wager={screen.totalWager}
          odds={runnerDisplayCurrentOdds}
          toWin={screen.potentialWinnings}
          totalPayout={screen.potentialPayout}
          rewardUsed={screen.rewardUsed}
          bonusFundsUsedAmount={screen.bonusFundsUsedAmount}
          totalChargeIncludingFee={screen.totalChargeIncludingFee}
        />
      </ScrollView>
    </Column>
  );
}
