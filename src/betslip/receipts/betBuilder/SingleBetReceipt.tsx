/*
 * Puts together the receipt of one bet from its record: header, the selection with its odds, and
 * the money. Nothing is kept in state; the one value derived here is the reward, built from the
 * bonus bet's amount.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { Box, Flex } from '#/design-system/talvora';
import { BetReceiptHeader } from './BetReceiptHeader';
import { BetReceiptLegDetails } from './details/BetReceiptLegDetails';
import type { SingleBetReceiptRecord } from './receiptRecords';
import { SingleBetsSummary } from './summary/SingleBetsSummary';

/** One bet on one selection. */
export function SingleBetReceipt({ receipt }: { receipt: SingleBetReceiptRecord }) {
  // An amount of 5 becomes a BONUS_BET reward with the balance 5, while 0 or no amount gives no
  // reward. Bonus funds go to the summary on their own.
  const { legDescription, bonusBetAmount } = receipt;
  // Without a description the header and the money are left out as well, and an empty box takes up
  // the space.
  if (!legDescription) return <Box flex={1} />;
  return (
    <Flex direction="column" flex={1} justify="end">
      <BetReceiptHeader
        title={LocalisedString('betReceipt.header.straight.title')}
        betId={receipt.betId}
        date={receipt.date}
      />
      <Box bg="backgroundLayer">
        <BetReceiptLegDetails
          title={legDescription}
          eventName={receipt.singleEventName}
          betSlipTime={receipt.singleFormattedEventTime}
          currentOdds={receipt.oddsDisplay}
        />
      </Box>
      <SingleBetsSummary
        wager={receipt.totalWager}
        totalChargeIncludingFee={receipt.totalChargeIncludingFee}
        odds={receipt.odds}
        winnings={receipt.winnings}
        payout={receipt.payout}
        bonusFundsUsedAmount={receipt.bonusFundsAmount}
        rewardUsed={bonusBetAmount ? { type: 'BONUS_BET', balance: bonusBetAmount } : undefined}
      />
    </Flex>
  );
}
