import type { BetType, RunnerFailureCode } from './betting';
import type { OddsRecord } from './odds';

/** Which bets the pricing service is to imply from the selections. */
export const SCOPE = { MULTIPLES: 'MULTIPLES', TEASER: 'TEASER', PREVIEW: 'PREVIEW', SINGLES: 'SINGLES' } as const;
export type SCOPE = (typeof SCOPE)[keyof typeof SCOPE];
export const PRICEPOLICY = { SUGGESTED: 'SUGGESTED' } as const;
export type PRICEPOLICY = (typeof PRICEPOLICY)[keyof typeof PRICEPOLICY];

/** Which pitchers must start for a bet on a baseball game to stand. */
export const WinRunnerOddsOptionType = {
  ACTION_PITCHER: 'ACTION_PITCHER',
  LISTED_AWAY_PITCHER: 'LISTED_AWAY_PITCHER',
  LISTED_HOME_PITCHER: 'LISTED_HOME_PITCHER',
  LISTED_BOTH_PITCHER: 'LISTED_BOTH_PITCHER',
} as const;

export const BetFeature = { SGM_MULTIPLES: 'SGM_MULTIPLES' } as const;

interface RunnerKey {
  marketId: string;
  selectionId: number;
}

/** A reward token that a bet can take, or a spread that a teaser can have. */
export interface EdgeOfferOnWire {
  edge: string;
  tokenId?: number | string;
  description?: string;
  expirationDate?: string;
  /** The boost in percent. */
  generosity?: number;
  /** In dollars. */
  edgeMaxStake?: number;
  /** Points by which a teaser moves the lines. */
  offset?: number;
  /** What the bet pays with it. */
  edgePrice?: OddsRecord;
  /** A boost for bets on games under way only. */
  inplayRestricted?: boolean;
  /** The legs that an early win can be for. */
  eligibleRunners?: RunnerKey[];
}

/** A reward that comes with texts of its own. */
export interface ApplicableRewardOnWire {
  reward?: {
    /** A text may end in "#" and a suffix. */
    id: number | string;
    description?: string;
    expirationDate?: string;
    /** How many bets can have it. */
    quantity?: number;
    /** In dollars. */
    restrictions?: { restrictionType?: { stake?: { min?: number; max?: number } } }[];
    /** A JSON text. */
    metadata?: { cmsData?: string };
  };
}

/** A bet that the selections make possible. Amounts are in dollars. */
export interface BetCombination {
  betType?: BetType;
  numLines?: number;
  /** The legs of one same game parlay have a `legGroup` in common. */
  legCombinations?: { legType?: string; runners?: RunnerKey[]; legGroup?: string }[];
  winAvgOdds?: OddsRecord;
  betMinStake?: number;
  /** For each line. */
  betMaxStake?: number;
  betMaxPayout?: number;
  betFee?: { value: number };
  /** Placing sends it back. */
  betReference?: string;
  applicableWallets?: WalletId[];
  applicableRewards?: ApplicableRewardOnWire[];
  hasCashout?: boolean;
  combinationGroup?: string;
  features?: string[];
  isSGM?: boolean;
  pitcherOptions?: { optionType: string; name: string }[];
  availableEdges?: string[];
  edgeOffers?: EdgeOfferOnWire[];
}

export interface BetFailureOnWire {
  failureCode?: RunnerFailureCode;
  failedRunner?: RunnerKey;
  /** The first one names the selections that can't be combined with each other. */
  combinationGroups?: string[];
  isClosed?: boolean;
  suspended?: boolean;
}

/** Compare them as texts; the services take back their own form only. */
export type WalletId = number | string;

export interface WalletOnWire {
  walletId: WalletId;
  type: string;
  redeemable?: boolean;
  amount?: number;
  label?: string;
  minStake?: number;
  expirationDate?: string;
}

/** Any member may be missing. */
export interface ImplyBetsAnswer {
  winRunnerOdds?: { runner: RunnerKey & { handicap?: number }; odds?: OddsRecord }[];
  /** The bet on all selections comes first. */
  betCombinations?: BetCombination[];
  betFailures?: BetFailureOnWire[];
  wallets?: WalletOnWire[];
  /** By token id. */
  tokens?: Readonly<Record<string, EdgeOfferOnWire>>;
  /** What else the selections can be bet as. */
  alternativeScopes?: SCOPE[];
}
