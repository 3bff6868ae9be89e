import type { BetRunner, EdgeContext } from '#/services/betting/betDefinitions';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import type { RewardExclusivity } from '#/rewards/model/rewardKinds';

/** The layout of a receipt: one straight bet, or anything else. */
export const Receipt = { Single: 'Single', List: 'List' } as const;
export type Receipt = (typeof Receipt)[keyof typeof Receipt];

/** What a list receipt holds. Copy keys end in these texts. */
export const Content = {
  Parlay: 'parlay',
  SGP: 'SGP',
  SGMMultiples: 'sgmMultiples',
  Straights: 'straights',
  Mixed: 'mixed',
  RoundRobin: 'roundRobin',
  SingleTeaser: 'singleTeaser',
} as const;
export type Content = (typeof Content)[keyof typeof Content];

export const Row = {
  /** A selection without money: a leg of a parlay, or the one bet of a single receipt. */
  StraightSimple: 'StraightSimple',
  StraightDetail: 'StraightDetail',
  Parlay: 'Parlay',
  RoundRobin: 'RoundRobin',
  SGP: 'SGP',
  Teaser: 'Teaser',
  /** A leg of a teaser, without money. */
  TeaserSimple: 'TeaserSimple',
  SGPMulti: 'SGPMulti',
} as const;
export type Row = (typeof Row)[keyof typeof Row];

type Runner = BetRunner['runner'];

/** Prices as the customer reads them, empty where there is none. */
export interface OddsDetails {
  runnerDisplayPreviousOdds: string;
  runnerDisplayCurrentOdds: string;
}

export interface StraightSimpleRow {
  type: typeof Row.StraightSimple;
  runner?: Runner;
  oddsDetails: OddsDetails;
  rewardUsed?: RewardUsed;
  placeBetSelectedPitcher?: string;
  legRewardUsed?: 'EARLY_WIN';
}

export interface TeaserSimpleRow {
  type: typeof Row.TeaserSimple;
  runner?: Runner;
  /** With the points by which the line has moved. */
  edgeContext?: EdgeContext;
}

/** The money of one bet, as display texts. */
export interface BetMoney {
  totalWager: string;
  betId: string;
  toWin: string;
  totalPotentialReturn: string;
  /** In dollars. */
  bonusFundsUsedAmount?: number;
  rewardUsed?: RewardUsed;
  numberOfLegs: number;
  /** What was bet on. */
  runners: Runner[];
  oddsDetails?: OddsDetails;
  /** Absent for a bet without a fee. */
  feesDetail?: { totalChargeIncludingFee: string; fees: string };
}

export type StraightDetailRow = BetMoney & {
  type: typeof Row.StraightDetail;
  runner?: Runner;
  placeBetSelectedPitcher?: string;
};
export type ParlayDetailRow = BetMoney &
  (
    | { type: typeof Row.Parlay | typeof Row.SGP | typeof Row.SGPMulti }
    | { type: typeof Row.Teaser; marketId?: string; edgeContext?: EdgeContext }
  );
export type RoundRobinRow = BetMoney & {
  type: typeof Row.RoundRobin;
  /** The legs of each line. */
  betTypeAsNumber: number;
  numberOfLines?: number;
};

export type BetRow = StraightSimpleRow | TeaserSimpleRow | StraightDetailRow | ParlayDetailRow | RoundRobinRow;

interface ReceiptMoney {
  totalWager: string;
  betId: string;
  potentialWinnings: string;
  potentialPayout: string;
  /** Absent without a fee. */
  totalChargeIncludingFee?: string;
}

export interface SingleReceipt extends ReceiptMoney {
  type: typeof Receipt.Single;
  /** In dollars. */
  bonusFundsUsedAmount?: number;
  rewardUsed?: RewardUsed;
  betRow: StraightSimpleRow;
}

/** Same game parlays and plain selections that make one bet together. */
export interface SGPMultiples {
  sameGameParlaysCount: number;
  selectionCount: number;
}

/** The rewards of a whole receipt, one record for each kind. */
export interface RewardsUsed {
  /** Shown beside the odds and the winnings. */
  boostedRewards: RewardUsed[];
  /** Shown beside the wager. */
  nonBoostedRewards: RewardUsed[];
  multipleBonusBetsUsed: boolean;
  /** How a boosted price stands out. */
  exclusivity?: RewardExclusivity;
}

export interface ListReceipt extends ReceiptMoney {
  type: typeof Receipt.List;
  content: Content;
  sgpMultiples?: SGPMultiples;
  betRows: BetRow[];
  /** In dollars. */
  bonusFundsUsedAmount: number;
  rewardsUsed: RewardsUsed;
  oddsDetails: OddsDetails;
}

export type ReceiptScreen = SingleReceipt | ListReceipt;
