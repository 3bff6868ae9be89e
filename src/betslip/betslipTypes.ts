import type { OddsRecord } from '#/services/documents/odds';
import type { EntryValue } from '#/store/maths/betInput';
import type { OddsChange } from '#/store/prices/movement';
import type { BetRewardData } from '#/store/rewards/selectedReward';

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

export interface BetLeg {
  marketId: string;
  selectionId: number;
  handicap?: number;
}

export interface Bet {
  entryValue: EntryValue;
  numLines: number;
  legs: BetLeg[];
  betType?: string;
  betFee?: { value: number };
  rewardData?: BetRewardData;
}

/** A single bet: the selection is the bet. */
export interface Selection extends Bet {
  /** The runner's key; equals the key in the map. */
  id: string;
  name?: string;
  nameAbbr?: string;
  logo?: string;
  pitcherOptions?: { optionType: string; name: string }[];
}

export interface BetWithOdds {
  bet: Bet;
  winAvgOdds?: OddsRecord;
  oddsChange?: OddsChange;
}

export type PlacingBetStatus =
  | { type: 'NotPlacingBet' }
  | { type: 'PlacingBet' }
  | { type: 'Success'; receiptScreen: unknown }
  | { type: 'Error'; code: string; reason?: string; forceCheckingOdds?: boolean; cameFrom?: BetslipMode };

export interface SameGameParlay {
  type: string;
  eventId: number;
  betWithOdds?: BetWithOdds;
  marketIds?: string[];
}

export interface BetslipState {
  currentBetType: CurrentBetType;
  isBetNowButtonDisabled: boolean;
  selections: Record<string, Selection>;
  selectionCount: number;
  parlay: { betWithOdds?: BetWithOdds };
  roundRobin: { bets: Record<string, BetWithOdds>; isEligible?: boolean; requestingBets?: boolean };
  teaser: { bets: Record<string, { teaserBet: BetWithOdds; groupId: number }>; isEligible?: boolean };
  requestingBetslipBets: boolean;
  checkingOdds: boolean;
  placingBetStatus: PlacingBetStatus;
  betslipMode: BetslipMode;
  quickActionMode: QuickActionMode;
  previousQuickActionMode: QuickActionMode;
  sameGameParlay: Record<string, SameGameParlay>;
  sameGameMultiples: { betWithOdds?: BetWithOdds; betCombination?: unknown };
  wallets: Record<string, { redeemable: boolean }>;
  retainedSelections: boolean;
  isOverlayVisible: boolean;
  acceptLowerOdds: boolean;
  betslipExpanders: { straightsExpanded: boolean; sgpExpanded: boolean; trendingLegsExpanded: boolean };
  teaserRoundRobinTabs: Record<string, unknown>;
}
