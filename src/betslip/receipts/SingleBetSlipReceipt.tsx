/*
 * Lays out the receipt of one straight bet from a single record. The header with the bet's id and
 * the share button stays in place, while the selection's details and the money summary scroll
 * beneath it. The component holds no state and computes nothing: it hands the fields of the record
 * on to its children, and the share button gets the whole record.
 */
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { SingleReceipt } from '../model/receipts/receiptModel';
import { BetReceiptHeader } from './rows/BetReceiptHeader';
import { SingleBetSummary } from './rows/SingleBetSummary';
import { ReceiptRunnerDetails } from './selection/ReceiptRunnerDetails';
import { ShareBetslipButton } from '../sharing/receipt/ShareBetslipButton';

/** One straight bet: what was backed, at which price, and its money. */
export function SingleBetSlipReceipt({ screen }: { screen: SingleReceipt }) {
  const { betRow, betId } = screen;
  // The current odds go to the details and to the summary, so both work from the same price. The
  // reward reaches both as well, but the details are told not to show rewards.
  const { runnerDisplayCurrentOdds, runnerDisplayPreviousOdds } = betRow.oddsDetails;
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
          rewardUsed={screen.rewardUsed}
          showsRewards={false}
        />
        <RowDivider fullWidth />
        <SingleBetSummary
          titles={QVLocalisedString('betReceipt.single.summary')}
          wager={screen.totalWager}
          totalChargeIncludingFee={screen.totalChargeIncludingFee}
          odds={runnerDisplayCurrentOdds}
          toWin={screen.potentialWinnings}
          totalPayout={screen.potentialPayout}
          payoutFontSize="subheading"
          rewardUsed={screen.rewardUsed}
          bonusFundsAmount={screen.bonusFundsUsedAmount}
        />
      </ScrollView>
    </Column>
  );
}
