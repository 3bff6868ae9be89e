import type { RunnerResult } from '../worldTypes.ts';

/** All money is in whole cents. */
export type Cents = number;

export type RewardKind = 'BONUS_BET' | 'PROFIT_BOOST' | 'NO_SWEAT';

export interface Reward {
  rewardId: number;
  kind: RewardKind;
  /** Bonus bet: what it stakes. No sweat: the most that it gives back. */
  amount?: Cents;
  /** Profit boost: what it adds to the profit. */
  percent?: number;
  /** World time. */
  expiresAt: number;
  isUsed: boolean;
}

export interface Wallets {
  deposit: Cents;
  winnings: Cents;
  bonus: Cents;
}

export interface Customer {
  customerId: number;
  email: string;
  wallets: Wallets;
  rewards: Reward[];
}

/** One selection as it was taken. */
export interface BetPart {
  marketId: string;
  selectionId: number;
  handicap: number;
  decimalOdds: number;
  /** Kept with the bet: the world forgets an event after a day. */
  result?: RunnerResult;
}

/** One selection, or several of one event that must all win. */
export interface BetLeg {
  parts: BetPart[];
  decimalOdds: number;
}

export type BetState = 'open' | 'settled' | 'cashedOut';

export interface Bet {
  betId: number;
  receiptId: string;
  customerId: number;
  legs: BetLeg[];
  /** How many legs each line takes: 3 legs by 2 make 3 lines; all legs make one. */
  foldSize: number;
  stakePerLine: Cents;
  /** Decimal odds of the whole, as promised; round robins have none. */
  decimalOdds?: number;
  rewardId?: number;
  placedAt: number;
  settledAt?: number;
  state: BetState;
  /** What the customer got back, the stake included. */
  returned: Cents;
  results: (RunnerResult | undefined)[];
}
