import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import type { BetLeg } from '../../model/betslipTypes';
import type { VM } from './VM';

export type SectionName =
  | 'bonusFunds'
  | 'parlay'
  | 'sgp'
  | 'sgpPlus'
  | 'suspendedOrClosed'
  | 'trendingLegs'
  | 'sgpExpander'
  | 'straightsExpander';

/** The bets whose legs begin with a line for screen readers; the value ends the key of its copy. */
export const BetslipContainerKey = { PARLAY: 'parlay', SGP: 'sgp', SGP_PLUS: 'sgpPlus' } as const;
export type BetslipContainerKey = (typeof BetslipContainerKey)[keyof typeof BetslipContainerKey];

type Plain<Kind extends VM> = { type: Kind };
type SelectionIds = Pick<BetLeg, 'marketId' | 'selectionId'>;

export interface OverviewAccessibilityLabelItem {
  type: typeof VM.OverviewAccessibilityLabel;
  betslipContainerKey: BetslipContainerKey;
  numberOfSelections?: number;
  legDetails?: { sgpCount: number; straightsCount: number };
}

/** A leg without inputs: of the parlay, beside same game parlays, or one that can't be bet on at the moment. */
export interface ParlayRunnerItem {
  type: typeof VM.ParlayRunner;
  runner: BetLeg;
  sectionName: SectionName;
  showTopJoiningLine: boolean;
  showBottomJoiningLine: boolean;
  isLast: boolean;
  sequence: number;
  isInSuspendedSection?: boolean;
  hideCashout?: boolean;
  paddingRight?: Space;
  paddingTop?: Space;
  paddingBottom?: Space;
  paddingLeft?: Space;
  singleRunnersCount?: number;
}

export interface SeparatorItem {
  type: typeof VM.Separator;
  sectionName: SectionName;
  /** -1 closes a section that folds. */
  sequence: number;
  isFullLength: boolean;
  paddingLeft: Space;
}

export interface JoiningSeparatorItem {
  type: typeof VM.JoiningSeparator;
  sectionName: SectionName;
  sequence: number;
  showJoiningLine: boolean;
  iconWidth: number;
}

export interface SectionSpaceItem {
  type: typeof VM.SectionSpace;
  sectionName: SectionName;
  position: 'before' | 'after' | 'between';
  /** Of a space between. */
  sequence?: number;
}

/** What the summary of a same game parlay says. Its price is the row's own: it moves without the list. */
export interface SameGameParlaySummary {
  eventId: number | string;
  noOfLegs: string;
  /** False for selections that exclude each other. */
  isPriced: boolean;
}

export interface SameGameParlayDetailsItem extends SameGameParlaySummary {
  type: typeof VM.SameGameParlayDetails;
}

export interface SameGameParlayPlusDetailsItem extends SameGameParlaySummary {
  type: typeof VM.SameGameParlayPlusDetails;
  sectionName: SectionName;
  showTopLine: boolean;
  showBottomLine: boolean;
}

export interface SameGameParlayInputsItem {
  type: typeof VM.SameGameParlayInputs;
  eventId: number | string;
}

export interface SameGameParlayRunnerItem extends SelectionIds {
  type: typeof VM.SameGameParlayRunner;
  sectionName: SectionName;
  isFirst: boolean;
  isLast: boolean;
  showTopJoiningLine: boolean;
  showBottomJoiningLine: boolean;
  sequence: number;
  numberOfSelections: number;
}

export interface SameGameParlayRunnerConflictItem extends SelectionIds {
  type: typeof VM.SameGameParlayRunnerConflict;
  sectionName: SectionName;
  isFirst: boolean;
  isLast: boolean;
  sequence: number;
}

export interface ConflictsCellItem {
  type: typeof VM.ConflictsCell;
  sectionName: SectionName;
  eventId: number | string;
}

export interface SameGameParlayExpansionItem {
  type: typeof VM.SameGameParlayExpansion;
  eventId: number | string;
}

export interface SelectionItem extends SelectionIds {
  type: typeof VM.Selection;
  marketSelectionId: string;
  lastSelection: boolean;
}

export interface BetFeeRowItem {
  type: typeof VM.BetFeeRow;
  sectionName: SectionName;
  /** The event of a same game parlay, the runner of a single. */
  betKey: string;
  betFee: { value: number };
  /** In dollars. */
  totalWagerAmount: number;
  usedBonusBetAmount: number;
}

/** One row of the betslip's list. Items are values: what has changed is a new item. */
export type BetslipItem =
  | Plain<typeof VM.LocationCheck>
  | Plain<typeof VM.BonusFunds>
  | OverviewAccessibilityLabelItem
  | ParlayRunnerItem
  | SeparatorItem
  | JoiningSeparatorItem
  | SectionSpaceItem
  | SameGameParlayDetailsItem
  | SameGameParlayPlusDetailsItem
  | SameGameParlayInputsItem
  | SameGameParlayRunnerItem
  | SameGameParlayRunnerConflictItem
  | ConflictsCellItem
  | SameGameParlayExpansionItem
  | Plain<typeof VM.StraightsExpanderHeader>
  | Plain<typeof VM.SameGameParlayExpanderHeader>
  | Plain<typeof VM.TrendingLegsExpanderHeader>
  | Plain<typeof VM.TrendingLegs>
  | SelectionItem
  | BetFeeRowItem
  | Plain<typeof VM.SuspendedSelectionsMessage>;

export type ItemOf<Kind extends VM> = Extract<BetslipItem, { type: Kind }>;
