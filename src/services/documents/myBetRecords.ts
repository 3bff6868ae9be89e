/*
 * Describes a bet as the service sends it and as the app keeps it, and turns the first into the
 * second. `toMyBetDetails` is the way in: it maps legs, their parts and the wallets of each
 * operation with one small function per level, and hands the untouched wire bet to
 * `getAppliedReward`. The wire types are derived from the app's own by `Omit`, so a change to the
 * latter carries over to them. Missing or null legs, parts, operations and wallets become empty
 * lists, which lets readers loop without a check.
 */
import { type AppliedReward, type BetFeatures, getAppliedReward } from './appliedReward';
import type { MyBetWallet, OperationInfo } from './betOperations';

type Nullable<Value> = Value | null;
interface WirePrice {
  decimalPrice?: number;
  americanPrice?: number;
}

/** A selection of a leg. */
export interface MyBetLegPart {
  americanPrice?: number;
  originalAmericanPrice?: number;
  price?: number;
  /** Before a boost. */
  originalPrice?: number;
  competitionName?: string | null;
  eventDescription?: string;
  eventId?: number;
  eventMarketDescription?: string;
  marketId?: string;
  marketLevel?: string;
  /** Null says that the service follows the selection but has no result yet. */
  result?: string | null;
  selectionName?: string;
  startTime?: string;
  handicap?: number;
  parsedHandicap?: number;
  eventTypeId?: number;
  deadHeatEachwayDeductions?: unknown;
  deadHeatWinDeductions?: unknown;
  inPlay?: boolean;
  /** The first one names the same game parlay that the selection belongs to. */
  groupRef?: string[];
  overOrUnder?: string;
  selectionId?: number;
  /** Under which the market is found again. */
  externalMarketId?: string;
  primaryLogoUrl?: string;
  secondaryLogoUrl?: string;
  marketType?: string;
  competitionId?: number;
  /** "NFL": as live statistics name the competition. */
  comp?: string;
  isScoreAvailable?: boolean;
  /** Added where the bets are stored. */
  showScoreboard?: boolean;
}

export interface MyBetLeg {
  legNumber?: number;
  legType?: string;
  result?: string;
  parts: MyBetLegPart[];
  /** Of saved bets. */
  legId?: string;
}

/** A same game parlay within a bet. */
export interface BetGroupDefinition {
  ref?: string[];
  category?: string;
  prices?: WirePrice;
}

/** A placed bet. Amounts are in dollars. */
export interface MyBetDetails {
  /**
   * The one member that a wire bet must have; `parseMyBetsResponse` picks the usable bets by it.
   */
  betId: string;
  betReceiptId?: string;
  /**
   * Decimal; the American price has a member of its own. A wire `betPrices.betPrice` of {
   * decimalPrice: 2.5, americanPrice: 150 } gives 2.5 here and 150 in `americanBetPrice`.
   */
  betPrice?: number;
  originalBetPrice?: number;
  betType?: string;
  /** The whole wager. */
  currentSize?: number;
  isSettled?: boolean;
  legs: MyBetLeg[];
  numLines?: number;
  operationInfo: OperationInfo[];
  /** What was paid out. */
  pandl?: number;
  placedDate?: string;
  potentialWin?: number;
  result?: string;
  settledDate?: string;
  /**
   * True whenever the wire's `sameGameMultis` is truthy; otherwise the service's own `isSGP` is
   * kept, undefined included.
   */
  isSGP?: boolean;
  americanBetPrice?: number;
  originalAmericanBetPrice?: number;
  /** Points that a teaser moves its lines by. */
  handicapSpread?: number;
  groupsDefinition?: BetGroupDefinition[];
  isShareable?: boolean;
  links?: string[];
  /**
   * `toMyBetDetails` sets it to false for each bet that comes from the service.
   */
  isSaved: boolean;
  appliedReward?: AppliedReward;
  betFee?: number;
}

/**
 * Members of a part that the wire names differently, may send as null, or doesn't have.
 */
type DerivedOfPart = 'eventDescription' | 'primaryLogoUrl' | 'secondaryLogoUrl' | 'showScoreboard';
/**
 * A member added to `MyBetLegPart` becomes one of the wire part by itself, but since
 * `toMyBetLegPart` copies by name, its value is lost until it is added there, too.
 */
export type WirePart = Omit<MyBetLegPart, DerivedOfPart> & {
  eventDescription?: Nullable<string>;
  logo?: string;
  secondaryLogo?: string;
};
export type WireLeg = Omit<MyBetLeg, 'parts' | 'legId'> & { parts?: Nullable<WirePart[]> };
type WireOperation = Omit<OperationInfo, 'wallets'> & { wallets?: MyBetWallet[] };
/**
 * Taken out of the wire bet because `toMyBetDetails` works them out: the prices from `betPrices`,
 * the last one as a constant.
 */
type Derived = 'betPrice' | 'originalBetPrice' | 'americanBetPrice' | 'originalAmericanBetPrice' | 'isSaved';

/** As the service sends it. */
export interface WireBet extends Omit<MyBetDetails, Derived | 'legs' | 'operationInfo' | 'appliedReward'> {
  betPrices?: Nullable<{ betPrice?: Nullable<WirePrice>; originalBetPrice?: Nullable<WirePrice> }>;
  legs?: Nullable<WireLeg[]>;
  operationInfo?: Nullable<WireOperation[]>;
  sameGameMultis?: boolean;
  features?: Nullable<BetFeatures>;
  rewardUsed?: Nullable<AppliedReward>;
}

/**
 * Copying by name keeps other members of the answer out of the app's records. `result` passes null
 * on, since null and undefined differ for a part; a null event description becomes undefined.
 */
const toMyBetLegPart = (part: WirePart): MyBetLegPart => ({
  americanPrice: part.americanPrice,
  originalAmericanPrice: part.originalAmericanPrice,
  price: part.price,
  originalPrice: part.originalPrice,
  competitionName: part.competitionName,
  eventDescription: part.eventDescription ?? undefined,
  eventId: part.eventId,
  eventMarketDescription: part.eventMarketDescription,
  marketId: part.marketId,
  marketLevel: part.marketLevel,
  result: part.result,
  selectionName: part.selectionName,
  startTime: part.startTime,
  handicap: part.handicap,
  parsedHandicap: part.parsedHandicap,
  eventTypeId: part.eventTypeId,
  deadHeatEachwayDeductions: part.deadHeatEachwayDeductions,
  deadHeatWinDeductions: part.deadHeatWinDeductions,
  inPlay: part.inPlay,
  groupRef: part.groupRef,
  overOrUnder: part.overOrUnder,
  selectionId: part.selectionId,
  externalMarketId: part.externalMarketId,
  primaryLogoUrl: part.logo,
  secondaryLogoUrl: part.secondaryLogo,
  marketType: part.marketType,
  competitionId: part.competitionId,
  comp: part.comp,
  isScoreAvailable: part.isScoreAvailable,
});

/**
 * Unlike a part's, a null result becomes undefined here.
 */
const toMyBetLeg = ({ legNumber, legType, result, parts }: WireLeg): MyBetLeg => ({
  legNumber,
  legType,
  result: result ?? undefined,
  parts: (parts ?? []).map(toMyBetLegPart),
});

const toMyBetWallet = ({ amount, nonRedeemableAmount, type }: MyBetWallet): MyBetWallet => ({
  amount,
  nonRedeemableAmount,
  type,
});

const toOperationInfo = ({ wallets, operationType }: WireOperation): OperationInfo => ({
  wallets: (wallets ?? []).map(toMyBetWallet),
  operationType,
});

/**
 * Needs a `betId`; the rest may be missing. The reward is read from the wire bet, not from the
 * mapped one, because `features` and `rewardUsed` don't survive the mapping.
 */
export const toMyBetDetails = (bet: WireBet): MyBetDetails => ({
  betId: bet.betId,
  betReceiptId: bet.betReceiptId,
  betPrice: bet.betPrices?.betPrice?.decimalPrice,
  originalBetPrice: bet.betPrices?.originalBetPrice?.decimalPrice,
  betType: bet.betType,
  currentSize: bet.currentSize,
  isSettled: bet.isSettled,
  legs: (bet.legs ?? []).map(toMyBetLeg),
  numLines: bet.numLines,
  operationInfo: (bet.operationInfo ?? []).map(toOperationInfo),
  pandl: bet.pandl,
  placedDate: bet.placedDate,
  potentialWin: bet.potentialWin,
  result: bet.result ?? undefined,
  settledDate: bet.settledDate,
  isSGP: bet.sameGameMultis ? true : bet.isSGP,
  americanBetPrice: bet.betPrices?.betPrice?.americanPrice,
  originalAmericanBetPrice: bet.betPrices?.originalBetPrice?.americanPrice,
  handicapSpread: bet.handicapSpread,
  groupsDefinition: bet.groupsDefinition,
  isShareable: bet.isShareable,
  links: bet.links,
  isSaved: false,
  appliedReward: getAppliedReward(bet),
  betFee: bet.betFee,
});
