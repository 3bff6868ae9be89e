import type { BetType } from '#/services/documents/betting';
import type { BetCombination, WalletOnWire } from '#/services/documents/implyBets';
import type { OddsRecord } from '#/services/documents/odds';
import type { EntryValue } from '#/store/maths/betInput';
import type { OddsChange } from '#/store/prices/movement';
import type { EdgeOffer } from '#/rewards/model/edges';
import type { BetRewardData } from '#/rewards/model/selectedReward';
import type { CombinedRRTeaserState } from './combinedRRTeaserSlice';
import type { KeptDecision } from './decisions/decisions';
import type { ReceiptScreen } from './receipts/receiptModel';
import type { BetNowSource } from './betNowSource';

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

/** Whether a same game parlay can be bet on. */
export const SGPStatus = { BETTABLE: 'BETTABLE', CONFLICT: 'CONFLICT' } as const;
export type SGPStatus = (typeof SGPStatus)[keyof typeof SGPStatus];

export const ToggleSelectionIntention = { TOGGLE_ON: 'TOGGLE_ON', TOGGLE_OFF: 'TOGGLE_OFF' } as const;
export type ToggleSelectionIntention = (typeof ToggleSelectionIntention)[keyof typeof ToggleSelectionIntention];

export interface BetLeg {
  marketId: string;
  selectionId: number;
  handicap?: number;
}

export interface Bet {
  /** The amounts as they stand now; what the customer has decided lies in `decisions`. */
  entryValue: EntryValue;
  numLines: number;
  legs: BetLeg[];
  /** Of several selections: ids of those that its last price was asked for, and that it goes without. */
  missingSelections?: string[];
  /** Those of them that nobody could bet on then. */
  stoppedSelections?: string[];
  betType?: BetType;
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
  /** Price edges on offer; of a teaser its spreads, the smallest first. */
  offers?: EdgeOffer[];
  rewardData: BetRewardData;
}

/** Where the press that added a selection came from, kept for the analytics of its placement. */
export interface SelectionContext {
  analyticsModule?: string;
  pageName?: string;
  pageLastLevelPath?: string;
  position?: number | string;
  savedBetKey?: string;
  deepLinkUrl?: string;
  marketIdHash?: string;
  socialSharerAccountId?: string;
  tabSource?: string;
  couponPillSource?: string;
  selectionSourceId?: string;
  eventLabel?: string;
  partnerName?: string;
  /** The legs of the ready-made bet that has brought it: a changed version takes its place. */
  cardId?: string;
}

export interface SelectionSource {
  kind: string;
  promoId?: number | string;
  linkId?: number | string;
  shareBetId?: string;
  /** The group build that the selection comes from. */
  collabBetSlipId?: string;
  info?: string;
}

/** A single bet: the selection is the bet. */
export interface Selection extends Bet, SelectionContext {
  /** The runner's key; equals the key in the map. */
  id: string;
  name?: string;
  nameAbbr?: string;
  logo?: string;
  source?: SelectionSource;
  includeInRoundRobin: boolean;
  includeInTeaser: boolean;
  /** Those of the last pricing answer: its boosts raise these odds, and no others. */
  pricedTrueOdds?: OddsRecord['trueOdds'];
  /** Of a baseball money line. */
  selectedPitcher?: string;
  pitcherOptions?: { optionType: string; name: string }[];
}

export interface BetWithOdds {
  bet: Bet;
  winAvgOdds?: OddsRecord;
  oddsChange?: OddsChange;
  /** The spread of a teaser. */
  chosenOffer?: EdgeOffer;
  /** Of a same-game multiple: its plain selections and its same game parlays. */
  selections?: number;
  sameGameParlays?: number;
}

/** A bet as the pricing service offers it, with the rewards that it can take. */
export type ImpliedBet = Omit<BetCombination, 'edgeOffers' | 'availableEdges'> & {
  rewardData: BetRewardData;
  availableEdges?: EdgeOffer['edge'][];
  edgeOffers?: EdgeOffer[];
};

export type PlacingBetStatus =
  | { type: 'NotPlacingBet' }
  /** The customer has pressed; the bets are sent once they are priced. */
  | { type: 'AwaitingPrice' }
  /** With all selections that stood on the betslip at the press: a link may bring others meanwhile. */
  | { type: 'PlacingBet'; placedSelections: string[] }
  /**
   * The service takes all bets of a placement or none; should it refuse some, the receipt says how many. Its selections
   * leave the betslip with it; what the customer has added since stays.
   */
  | { type: 'Success'; receiptScreen: ReceiptScreen; unplacedBets?: number; placedSelections: string[] }
  /** A refusal that comes late says which bets it is about. */
  | {
      type: 'Error';
      code: string;
      reason?: string;
      about?: string;
      source?: BetNowSource;
      forceCheckingOdds?: boolean;
    };

export interface SameGameParlay {
  type: SGPStatus;
  /** Of runners that can't be combined: the group that pricing put them in. */
  eventId: number | string;
  /** All legs are shown. */
  expanded: boolean;
  /** Runners that can't be combined. */
  runnerConflicts: BetLeg[];
  /** Of a bettable one. */
  betWithOdds?: BetWithOdds;
}

export interface TeaserGroup {
  groupId: number;
  /** Absent until the group has a price. */
  teaserBet?: BetWithOdds;
  competitionId?: string;
  runnerFailures: { failureCode?: string }[];
  /** What the group shows, in this order. */
  displayLegs: BetLeg[];
}

export interface BetslipState {
  currentBetType: CurrentBetType;
  /** In the order in which they were added. */
  selections: Record<string, Selection>;
  selectionCount: number;
  /** Some can't be bet on any more and were taken off, which the customer reads until they go on. */
  haveSelectionsGone: boolean;
  /** Whoever has gone on with it last wasn't logged in. */
  isVisitors: boolean;
  parlay: { betWithOdds?: BetWithOdds };
  /** By bet type. */
  roundRobin: {
    bets: Record<string, BetWithOdds>;
    isEligible?: boolean;
    requestingBets?: boolean;
    /** Those of the selections, by id, that the bets were priced at. */
    pricedTrueOdds?: Record<string, OddsRecord['trueOdds']>;
  };
  /** By group id. */
  teaser: { bets: Record<string, TeaserGroup>; isEligible?: boolean };
  requestingBetslipBets: boolean;
  /** How often in a row no price came: for the round robins, and for the bets of the other views. */
  failedPricings: { roundRobins: number; others: number };
  checkingOdds: boolean;
  placingBetStatus: PlacingBetStatus;
  /**
   * Bets of which nobody knows yet whether they were taken: their keys, by the reference that they were sent with.
   * Those of another state have none: here the same bet is a new one.
   */
  unansweredBets: Record<string, string | undefined>;
  betslipMode: BetslipMode;
  quickActionMode: QuickActionMode;
  /** By event id. */
  sameGameParlay: Record<string, SameGameParlay>;
  sameGameMultiples: {
    betWithOdds?: BetWithOdds;
    betCombination?: ImpliedBet;
    selections?: number;
    sameGameParlays?: number;
  };
  /** Ids of the selections that the last price of these bets was asked for. */
  pricedSelections: string[];
  /** Those of them that couldn't be bet on then: what they make with the others, the next price tells. */
  stoppedAtPricing: readonly string[];
  /** What the bets themselves say follows from it, with what is on offer. Of two about one bet the last one counts. */
  decisions: KeptDecision[];
  wallets: Record<string, WalletOnWire>;
  retainedSelections: boolean;
  isOverlayVisible: boolean;
  acceptLowerOdds: boolean;
  betslipExpanders: {
    straightsExpanded: boolean;
    sgpExpanded: boolean;
    trendingLegsExpanded: boolean;
    /** The panel above the tabs shows its header only. */
    fastBetCollapsed?: boolean;
  };
  teaserRoundRobinTabs: CombinedRRTeaserState;
}
