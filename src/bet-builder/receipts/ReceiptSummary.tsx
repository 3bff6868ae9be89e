import { BoostedOdds } from '#/betslip/betCell/BoostedOdds';
import { MoneySummary } from '#/betslip/receipts/rows/MoneySummary';
import { kitCopyTree } from '#/config/copy/LocalisedString';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import type { MultiBetReceiptRecord, ReceiptMoney } from './receiptRecords';

type SummedUp = ReceiptMoney &
  Partial<Pick<MultiBetReceiptRecord, 'content' | 'profitBoostUsed' | 'multiBonusBetsUsed'>>;

/** What the bets of a receipt cost together and what they can pay. */
export function ReceiptSummary({ receipt }: { receipt: SummedUp }) {
  const { totalOdds, originalTotalOdds, profitBoostAmount, bonusBetAmount } = receipt;
  const boost: RewardUsed = { type: 'PROFIT_BOOST', generosity: profitBoostAmount };
  const isBoosted = profitBoostAmount !== 0;
  return (
    <MoneySummary
      titles={kitCopyTree.betReceipt[receipt.content === 'SGP' ? 'multiple' : 'single'].summary}
      wager={receipt.totalWager}
      totalChargeIncludingFee={receipt.totalChargeIncludingFee}
      odds={
        totalOdds && isBoosted && originalTotalOdds ? (
          <BoostedOdds priceColor="copy" before={originalTotalOdds} after={totalOdds} prefixTestID="bet-receipt" />
        ) : (
          totalOdds
        )
      }
      toWin={receipt.winnings}
      totalPayout={receipt.payout}
      rewardsUsed={{
        wager: bonusBetAmount ? [{ type: 'BONUS_BET', balance: bonusBetAmount }] : [],
        odds: isBoosted ? [boost] : [],
        toWin: receipt.profitBoostUsed ? [boost] : [],
      }}
      bonusFundsAmount={receipt.bonusFundsAmount}
      multipleBonusBetsUsed={receipt.multiBonusBetsUsed}
    />
  );
}
