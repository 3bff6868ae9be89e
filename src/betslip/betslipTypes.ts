/*
 * Describes the betslip's state, from a single leg up to the whole slice. A Bet is the common
 * core: a Selection extends it with what belongs to a single runner, while bets of several legs
 * are wrapped in BetWithOdds together with their price. Parlays, round robins, teasers and
 * same-game bets in BetslipState hold such wrapped bets. The modes and kinds are constant objects
 * with a type of the same name, so one import serves as value and as type.
 */
import type { OddsRecord } from '#/services/documents/odds';
import type { BetInputField, EntryValue } from '#/store/maths/betInput';
import type { OddsChange } from '#/store/prices/movement';
import type { BetRewardData } from '#/store/rewards/selectedReward';

/**
 * The values are plain strings equal to their keys, so they can be stored and compared as they
 * are.
 */
export const QuickActionMode = { FAST_BET: 'FAST_BET', BAB: 'BAB', OBP_FAST_BET: 'OBP_FAST_BET' } as const;
export type QuickActionMode = (typeof QuickActionMode)[keyof typeof QuickActionMode];

export const BetslipMode = {
  STRAIGHTS: 'STRAIGHTS',
  ROUND_ROBIN: 'ROUND_ROBIN',
  TEASERS: 'TEASERS',
  COMBINED_RR_TEASERS: 'COMBINED_RR_TEASERS',
  CLOSED: 'CLOSED',
} as const;
export type BetslipMode = (typeof BetslipMode)[keyof typeof BetslipMode];

export const CurrentBetType = {
  EMPTY_BETSLIP: 'EMPTY_BETSLIP',
  STRAIGHT: 'STRAIGHT',
  PARLAY: 'PARLAY',
  SGP: 'SGP',
  SGP_PLUS: 'SGP_PLUS',
} as const;
export type CurrentBetType = (typeof CurrentBetType)[keyof typeof CurrentBetType];

/**
 * marketId and selectionId together name the runner; the handicap is left out where the leg has
 * none.
 */
export interface BetLeg {
  marketId: string;
  selectionId: number;
  handicap?: number;
}

export interface Bet {
  /**
   * Can be an empty object: a combined bet without a predecessor starts that way, whereas a new
   * single has both fields.
   */
  entryValue: EntryValue;
  /** The field that was written last. */
  latestUpdated?: BetInputField;
  /**
   * 1 for a single, and for a combination that comes without a number.
   */
  numLines: number;
  legs: BetLeg[];
  betType?: string;
  /** Limits in dollars. */
  betMinStake?: number;
  betMaxStake?: number;
  betMaxPayout?: number;
  betFee?: { value: number };
  betReference?: string;
  hasCashout?: boolean;
  combinationGroup?: string;
  /** Contains SGM_MULTIPLES for a same-game multiple. */
  features?: string[];
  /** Price edges on offer. */
  offers?: object[];
  rewardData?: BetRewardData;
  /** Ids of wallets. */
  applicableWallets?: string[];
  /**
   * In combined bets a subset of applicableWallets: ids that stop applying are filtered out at
   * each new price.
   */
  selectedWallets?: string[];
}

/** A single bet: the selection is the bet. */
export interface Selection extends Bet {
  /** The runner's key; equals the key in the map. */
  id: string;
  name?: string;
  nameAbbr?: string;
  logo?: string;
  /** Where the tap came from. */
  source?: { kind: string; promoId?: string; linkId?: string; shareBetId?: string; info?: unknown };
  /**
   * These two belong to the selection and not to the round robin or teaser, so they go when it is
   * removed.
   */
  includeInRoundRobin?: boolean;
  includeInTeaser?: boolean;
  /** Of a baseball money line. */
  selectedPitcher?: string;
  pitcherOptions?: { optionType: string; name: string }[];
}

/**
 * winAvgOdds is kept beside the bet so that the next price can be compared with it; oddsChange is
 * the outcome of the last comparison.
 */
export interface BetWithOdds {
  bet: Bet;
  winAvgOdds?: OddsRecord;
  oddsChange?: OddsChange;
  /** Of a teaser. */
  chosenOffer?: object;
  /** Of a same-game multiple: its plain selections and its same game parlays. */
  selections?: number;
  /**
   * Both counts are 0 for combined bets of another kind.
   */
  sameGameParlays?: number;
}

/**
 * Check `type` first: code, reason and cameFrom exist only on an error, receiptScreen only on a
 * success.
 */
export type PlacingBetStatus =
  | { type: 'NotPlacingBet' }
  | { type: 'PlacingBet' }
  | { type: 'Success'; receiptScreen: unknown }
  | { type: 'Error'; code: string; reason?: string; forceCheckingOdds?: boolean; cameFrom?: BetslipMode };

export interface SameGameParlay {
  type: string;
  eventId: number;
  /** All legs are shown. */
  expanded?: boolean;
  /** Runners that can't be combined. */
  runnerConflicts?: BetLeg[];
  betWithOdds?: BetWithOdds;
  marketIds?: string[];
}

export interface TeaserGroup {
  groupId: number;
  teaserBet: BetWithOdds;
  competitionId?: number;
  runnerFailures?: object[];
  displayLegs?: object[];
}

export interface BetslipState {
  currentBetType: CurrentBetType;
  isBetNowButtonDisabled: boolean;
  /**
   * The key is the id of the selection. A bet on a runner can thus be in the betslip only once.
   */
  selections: Record<string, Selection>;
  /**
   * Equals the number of keys in selections. Code that changes the map must renew it as well.
   */
  selectionCount: number;
  parlay: { betWithOdds?: BetWithOdds };
  /**
   * requestingBets is absent until the first request, which reads as not waiting.
   */
  roundRobin: { bets: Record<string, BetWithOdds>; isEligible?: boolean; requestingBets?: boolean };
  teaser: { bets: Record<string, TeaserGroup>; isEligible?: boolean };
  requestingBetslipBets: boolean;
  checkingOdds: boolean;
  placingBetStatus: PlacingBetStatus;
  betslipMode: BetslipMode;
  quickActionMode: QuickActionMode;
  previousQuickActionMode: QuickActionMode;
  sameGameParlay: Record<string, SameGameParlay>;
  sameGameMultiples: { betWithOdds?: BetWithOdds; betCombination?: unknown };
  wallets: Record<string, { redeemable: boolean }>;
  /**
   * Set by retainSelections; closing or clearing the betslip ends it.
   */
  retainedSelections: boolean;
  isOverlayVisible: boolean;
  acceptLowerOdds: boolean;
  betslipExpanders: { straightsExpanded: boolean; sgpExpanded: boolean; trendingLegsExpanded: boolean };
  teaserRoundRobinTabs: Record<string, unknown>;
}
