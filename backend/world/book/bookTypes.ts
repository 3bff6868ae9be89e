import type { RewardType } from '#/rewards/model/rewardKinds';
import type { MarketParent } from '../parents.ts';
import type { Market, RunnerResult } from '../worldTypes.ts';

/** All money is in whole cents. */
export type Cents = number;

const kinds: Record<RewardType, true> = {
  BONUS_BET: true,
  PROFIT_BOOST: true,
  LIVE_PROFIT_BOOST: true,
  BOOST_BUILDER: true,
  EARLY_WIN: true,
  NO_SWEAT: true,
  BET_BACK: true,
  SWEEPSTAKE: true,
  ADAPTIVE: true,
};
export const REWARD_KINDS = Object.keys(kinds) as RewardType[];

export interface Reward {
  rewardId: number;
  kind: RewardType;
  /** Bonus bet: what it stakes. Others that pay something back: the most that they do. */
  amount?: Cents;
  /** Boosts: what they add to the profit. */
  percent?: number;
  /** Early win: the lead that wins the bet. */
  lead?: number;
  /** The one sport that it is for. */
  eventTypeId?: number;
  /** It ends with the customer's paid membership. */
  isForMembers?: boolean;
  /** World time. */
  expiresAt: number;
  isUsed: boolean;
}

/** A reward before it is somebody's. */
export type Gift = Pick<Reward, 'kind' | 'amount' | 'percent' | 'lead' | 'eventTypeId' | 'isForMembers'>;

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
  /** The most that they want to stake within a day. */
  dailyLimit?: Cents;
  /** What they have played in the casino. */
  rounds: CasinoRound[];
  /** They have accepted the invitation. */
  isVip?: boolean;
}

export interface CasinoRound {
  playedAt: number;
  paid: Cents;
  returned: Cents;
}

/** One selection as it was taken. */
export interface BetPart {
  marketId: string;
  selectionId: number;
  handicap: number;
  decimalOdds: number;
  /** These three are kept with the bet: the world forgets an event after a day. */
  market: Market;
  parent?: MarketParent;
  result?: RunnerResult;
  /** Of a dead heat: the part of the stake that won. */
  wonShare?: number;
}

/** One selection, or several of one event that must all win. */
export interface BetLeg {
  parts: BetPart[];
  decimalOdds: number;
}

export type BetState = 'open' | 'settled' | 'cashedOut' | 'voidedWithToken';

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
  /** What the state takes for each bet; it comes on top of the stake. */
  fee: Cents;
  /** Where it was placed: each region keeps the bets of its own. */
  region?: string;
  /** What each wallet paid of the stake; nothing when a bonus bet did. */
  payment: Wallets;
  /** The selection that an early win is for. */
  earlyWinMarketId?: string;
  /** Its side led by enough before the game had ended. */
  isEarlyWin?: boolean;
  /** By how many points the lines of a teaser were moved. */
  teaserPoints?: number;
  placedAt: number;
  settledAt?: number;
  state: BetState;
  /** What the customer got back, the stake included. */
  returned: Cents;
  results: (RunnerResult | undefined)[];
}
