import type { BetMoney } from '#/betslip/model/receipts/receiptModel';

/** What the head of a bet shows of its money. */
export const betDetails = ({ oddsDetails, rewardUsed, bonusFundsUsedAmount }: BetMoney) => ({
  ...oddsDetails,
  rewardUsed,
  bonusFundsUsedAmount,
});
