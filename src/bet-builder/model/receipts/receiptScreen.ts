import type { OddsRecord } from '#/services/documents/odds';
import type { BuilderRewardType } from '../betRewards/rewardReducers';

// What is kept of a placement for its receipt. Names and times are looked up when it is shown.

export const ObpReceiptType = {
  /** One bet on one choice. */
  Single: 'Single',
  List: 'List',
} as const;

export const ObpRowType = {
  /** A leg, whose money stands above all legs. */
  ObpStraight: 'ObpStraight',
  ObpStraightDetail: 'ObpStraightDetail',
  ObpSGP: 'ObpSGP',
  ObpSGPPlus: 'ObpSGPPlus',
  ObpParlay: 'ObpParlay',
} as const;
export type ObpRowType = (typeof ObpRowType)[keyof typeof ObpRowType];

/** What a receipt of several legs or bets holds. Copy keys end in these texts. */
export type ReceiptContent = 'straights' | 'mixed' | 'parlay' | 'SGP' | 'sgmMultiples';

export interface PlacedOdds {
  winAvgOdds?: OddsRecord;
  /** Before a boost. */
  originalOdds?: OddsRecord;
}

export interface FeesDetail {
  totalChargeIncludingFee: string;
  fees: string;
}

export type BoostType = Exclude<BuilderRewardType, 'BONUS_BET'>;

/** What has paid for a bet or raised its price; 0 for none. */
interface UsedRewards {
  /** In dollars. */
  bonusBetAmount: number;
  bonusFundsAmount: number;
  /** In percent. */
  profitBoostAmount: number;
  boostType?: BoostType;
}

interface PlacedLegRow extends UsedRewards {
  type: typeof ObpRowType.ObpStraight;
  choiceId: string;
  odds: PlacedOdds;
  feesDetail?: FeesDetail;
}

/** One of several bets, with its money. */
interface PlacedBetRow extends UsedRewards {
  odds: PlacedOdds;
  betId: string;
  totalWager: string;
  toWin: string;
  totalPotentialReturn: string;
  feesDetail?: FeesDetail;
}
interface PlacedSingleRow extends PlacedBetRow {
  type: typeof ObpRowType.ObpStraightDetail;
  choiceId: string;
}
interface PlacedMultiRow extends PlacedBetRow {
  type: typeof ObpRowType.ObpSGP | typeof ObpRowType.ObpSGPPlus | typeof ObpRowType.ObpParlay;
  choiceIds: string[];
  numberOfLegs: number;
}
export type PlacedRow = PlacedLegRow | PlacedSingleRow | PlacedMultiRow;

interface ReceiptTotals {
  totalWager: string;
  potentialWinnings: string;
  potentialPayout: string;
  /** In dollars; 0 for none. */
  bonusBetAmount: number;
  bonusFundsAmount: number;
  /** Absent without a fee. */
  totalChargeIncludingFee?: string;
  placedDate: string;
}

export interface ObpSingleReceipt extends ReceiptTotals {
  type: typeof ObpReceiptType.Single;
  betId: string;
  betRow: { type: typeof ObpRowType.ObpStraight; choiceId: string };
  odds: PlacedOdds;
}

export interface ObpListReceipt extends ReceiptTotals {
  type: typeof ObpReceiptType.List;
  content: ReceiptContent;
  betRows: PlacedRow[];
  /** These are of the one bet, and absent or 0 for several. */
  betId?: string;
  totalOdds?: OddsRecord;
  originalTotalOdds?: OddsRecord;
  boostType?: BoostType;
  profitBoostAmount: number;
  /** Some of several bets had a boost. */
  profitBoostUsed: boolean;
  multiBonusBetsUsed: boolean;
}

export type ObpReceiptScreen = ObpSingleReceipt | ObpListReceipt;
