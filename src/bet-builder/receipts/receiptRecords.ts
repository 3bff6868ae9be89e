import type { BoostType, FeesDetail, ObpRowType, ReceiptContent } from '../model/receipts/receiptScreen';

// What a placement of the bet builder hands to its receipt: texts as the customer reads them.

/** Which layout a receipt has. */
export const BetReceiptType = { SINGLE: 'SINGLE', MULTI: 'MULTI' } as const;
export type BetReceiptType = (typeof BetReceiptType)[keyof typeof BetReceiptType];

export interface ReceiptMoney {
  date: string;
  totalWager: string;
  winnings: string;
  payout: string;
  /** Absent without a fee. */
  totalChargeIncludingFee?: string;
  /** In dollars; 0 for none. */
  bonusBetAmount: number;
  bonusFundsAmount: number;
}

export interface SingleBetReceiptRecord extends ReceiptMoney {
  betId: string;
  /** Without it there is nothing to tell of the bet. */
  legDescription: string;
  /** "--" where the price can't be told; the summary leaves it out. */
  oddsDisplay: string;
  odds: string;
  singleEventName: string;
  inPlay?: boolean;
  singleFormattedEventTime: string;
}

interface ObpRowEvent {
  eventName?: string;
  inPlay?: boolean;
  formattedEventTime?: string;
}

export interface ObpStraightRow extends ObpRowEvent {
  type: typeof ObpRowType.ObpStraight;
  choiceDescription: string;
}

/** One of several bets, with its money. */
interface ObpBetRowMoney extends ObpRowEvent {
  betId: string;
  totalWager: string;
  toWin: string;
  totalPotentialReturn: string;
  feesDetail?: FeesDetail;
  /** In dollars; 0 for none. */
  bonusBetAmount: number;
  bonusFundsAmount: number;
  currentOdds: string;
  /** Before a boost. */
  originalOdds?: string;
  /** In percent; 0 for none. */
  profitBoostAmount: number;
  boostType?: BoostType;
}

export interface ObpStraightDetailRow extends ObpBetRowMoney {
  type: typeof ObpRowType.ObpStraightDetail;
  choiceDescription: string;
}

export interface ObpMultiLegRow extends ObpBetRowMoney {
  type: typeof ObpRowType.ObpSGP | typeof ObpRowType.ObpSGPPlus | typeof ObpRowType.ObpParlay;
  numberOfLegs: number;
}

export type ObpBetRow = ObpStraightRow | ObpStraightDetailRow | ObpMultiLegRow;

export interface MultiBetReceiptRecord extends ReceiptMoney {
  /** Of the one bet. */
  betId?: string;
  /** Of the one bet, with its boost and before it. */
  totalOdds?: string;
  originalTotalOdds?: string;
  content: ReceiptContent;
  betRows: ObpBetRow[];
  /** Of the one bet, in percent; 0 for none. */
  profitBoostAmount: number;
  boostType?: BoostType;
  /** Some of several bets had a boost. */
  profitBoostUsed: boolean;
  multiBonusBetsUsed: boolean;
}
