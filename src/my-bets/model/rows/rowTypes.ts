/*
 * Describes the rows that the lists of bets draw. The kind field tells the members of MyBetsRow
 * apart, so a check of it narrows a row to its own fields. Rows of bets with several legs carry a
 * header and the legs themselves; listLegs reads both and sets the legs after their bet when it is
 * expanded. Leg rows are therefore a type of their own and no member of MyBetsRow.
 */
import type { AppliedReward } from '#/services/documents/appliedReward';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import type { MyBetDetails, MyBetLegPart } from '#/services/documents/myBetRecords';
import type { Competitor } from '#/markets/model/layout/eventNames';
import type { EventContentDisplayTypes } from '#/services/documents/content';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import type { BetGroup, BetWithLegsHeaderKind, MyBetsLegKinds, MyBetsRowKinds } from '../myBetsVocabulary';

export interface SelectionReference {
  marketId: string;
  selectionId: number | string;
}

/**
 * What a scoreboard needs to be drawn, with day and time already given as text.
 */
export interface MyBetsScoreboard {
  competitors: Competitor[];
  eventDay: string;
  eventId: number;
  eventTime: string;
  inPlay: boolean;
  primaryMarketId?: string;
  isInPostInplayPeriod: boolean;
}

interface Row<Kind extends MyBetsRowKinds> {
  /**
   * Fixed by each row type to its own literal, which makes the union below a discriminated one. A
   * new kind has to be added to MyBetsRowKinds as well, or it will not compile here.
   */
  kind: Kind;
  type: typeof EventContentDisplayTypes.BetType;
  /** Unique within one list. */
  key: string;
}

/**
 * Base of the rows that belong to a bet. BetsList reports the bets in sight by betId, so rows
 * without one are passed over there.
 */
interface BetRow<Kind extends MyBetsRowKinds> extends Row<Kind> {
  betId: string;
  betReceiptId?: string;
}

/** What every row says of the selection that was backed. */
interface BackedSelection {
  runnerName: string;
  marketName?: string;
  eventName?: string;
  betSlipTime: string;
  /**
   * Text that is ready to show. Teaser legs put their handicap here instead of odds.
   */
  price?: string;
  handicap?: number;
  parsedHandicap?: number;
  result?: string;
  inPlay?: boolean;
  eventId?: number;
  eventTypeId?: number | string;
  competitionName?: string | null;
  marketLevel?: string;
  marketId?: string;
  selectionId?: number;
  overOrUnder?: string;
  primaryLogoUrl?: string;
  secondaryLogoUrl?: string;
  comp?: string;
  isScoreAvailable?: boolean;
  /**
   * Required even where there is nothing to tell: leg rows hold an empty list unless the bet has
   * won.
   */
  deadHeatGradedBets: MyBetLegPart[];
  scoreboard?: MyBetsScoreboard;
}

export interface StraightBetRow extends BetRow<'StraightBetRow'>, BackedSelection {
  isGain: boolean;
  boostedPrice?: string;
  bonusAmount: number;
  eventStartTime?: string;
  externalMarketId?: string;
  competitionId?: number | string;
  marketType?: string;
  legType?: string;
  isSettled?: boolean;
  links?: string[];
  appliedReward?: AppliedReward;
  hasNoSweatTokenInfoPanel: boolean;
}

/**
 * One part of a leg. It repeats the ids of its bet because listLegs makes it a row of the same
 * list, apart from the bet's own row.
 */
export interface BetLegRow extends BackedSelection {
  /**
   * The highest count of logos on any part of the bet, not of this leg alone, so the rows of one
   * bet share it.
   */
  mostLogosOfLeg: number;
  kind: MyBetsLegKinds;
  /**
   * Shares a list with the keys of the bets once the legs are listed, so it must differ from those
   * too.
   */
  key: string;
  betId: string;
  betReceiptId?: string;
  rewardIcon?: TokenIconName;
  /**
   * Set on parlay legs when the applied reward is of type ADAPTIVE.
   */
  rewardRemoteIconUrl?: string;
  isFirstLeg: boolean;
  isLastLeg: boolean;
  externalMarketId?: string;
  marketType?: string;
  competitionId?: number | string;
  isSaved?: boolean;
  legId?: string;
}

/**
 * The summary of a bet with legs. listLegs hands it to its caller's test, which decides whether
 * the legs are shown.
 */
export interface BetHeader {
  kind: BetWithLegsHeaderKind;
  betId: string;
  betReceiptId?: string;
  title: string;
  price?: string;
  boostedPrice?: string;
  bonusAmount: number;
  concatenatedName?: string;
  isExpanded: boolean;
  isGain: boolean;
  result?: string;
  appliedReward?: AppliedReward;
  hasNoSweatTokenInfoPanel?: boolean;
  /** Of a same game parlay. */
  eventName?: string;
  betSlipTime?: string;
  inPlay?: boolean;
  /** Of a same game parlay plus. */
  sgpLegCount?: number;
  straightLegCount?: number;
}

/**
 * Names its header and legs differently from the other rows with legs; readBet finds out by these
 * names which pair to read.
 */
export interface ParlayBetRow extends BetRow<'ParlayBetRow'> {
  parlayBetHeader: BetHeader;
  parlayBetLegs: BetLegRow[];
}

export interface BetWithLegsRow extends BetRow<'RoundRobinBetRow' | 'TeaserRow'> {
  betHeader: BetHeader;
  betLegs: BetLegRow[];
}

export interface SGPBetRow extends BetRow<'SGPBetRow'> {
  betHeader: BetHeader;
  betLegs: BetLegRow[];
  betScoreboard?: MyBetsScoreboard;
  /** Absent unless it is a part of a same game parlay plus. */
  isFirstMultiLeg?: boolean;
  eventId?: number;
  eventStartTime?: string;
  links?: string[];
  comp?: string;
  isScoreAvailable?: boolean;
  isSettled?: boolean;
}

/**
 * Can hold whole same game parlays beside single legs, so legs nest two levels deep. With one
 * parlay of two legs and one single leg, the list has five rows when both headers are expanded,
 * and three when the inner one is closed.
 */
export interface SGPMultiBetRow extends BetRow<'SGPMultiBetRow'> {
  betHeader: BetHeader;
  betLegs: (SGPBetRow | BetLegRow)[];
}

export interface BetDefaultRow extends BetRow<'BetDefaultRow'> {
  placedDate: string;
  isGain: boolean;
}

export interface BetDetailsRow extends BetRow<'BetDetailsRow'> {
  placedDate: string;
  /**
   * When undefined, BetDetailsCell leaves the wager out; 0 is still shown.
   */
  totalWager?: number;
  /**
   * Formatted already. BetDetailsCell leaves an empty text out.
   */
  totalPotentialReturn: string;
  isBonusBetReturned?: boolean;
  isSettled: boolean;
  betGroup: BetGroup;
  result?: string;
  sportName: string;
  bonusBetsUsed: boolean;
  reuseSelections: SelectionReference[];
  betBackTokens?: TokenReward[];
  concatenatedEventName: string;
  title: string;
  price?: string;
  isSaved: boolean;
  marketAndSelectionIds: SelectionReference[];
  /** Others can bet on the same, while it is open. */
  shareableBet?: MyBetDetails;
  appliedReward?: AppliedReward;
  betFee?: number;
  /** What was backed, where it can be followed outside the app. */
  trackableBet?: StraightBetRow | SGPBetRow;
}

/**
 * Extends Row and not BetRow, so it has no betId although it can stand above a bet's card.
 */
export interface WinnerBannerRow extends Row<'WinnerBannerRow'> {
  rewardUsedIcon?: TokenIconName;
  rewardIconRemoteUrl?: string;
}

export type SpaceRow = Row<'SpaceRow'>;
export type StaticRow = Row<'StateSelectionRow' | 'ViewRacingBetsRow'>;

/**
 * Rows that stand at the top level of a list. Code that switches on kind should be checked when a
 * member is added.
 */
export type MyBetsRow =
  | StraightBetRow
  | ParlayBetRow
  | BetWithLegsRow
  | SGPBetRow
  | SGPMultiBetRow
  | BetDefaultRow
  | BetDetailsRow
  | WinnerBannerRow
  | SpaceRow
  | StaticRow;
