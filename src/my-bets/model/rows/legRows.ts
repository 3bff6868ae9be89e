/*
 * Turns the legs of a bet into list rows, one for each part of a leg. The three exported functions
 * serve parlays, teasers and same game parlays along one path: partsOf flattens and orders the
 * parts, describePart fills the fields they have in common, and each function then adds its own
 * key, runner name and price. A row's place on the line that joins the legs comes from partsOf, so
 * the callers tell it whether other legs stand above or below. Nothing is kept between calls.
 */
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import type { MyBetDetails, MyBetLeg, MyBetLegPart } from '#/services/documents/myBetRecords';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import { formatPartHandicap, getParlayLegRunnerName } from '../betNames';
import { getPartPrice } from '../betPrices';
import { myBetsIsOverUnder } from '../myBetsVocabulary';
import { createMyBetsScoreboard, getBetLegRewardIconMyBets, getDeadHeatBets, isWinningBet } from './betFacts';
import type { BetLegRow } from './rowTypes';

export interface BetRequest {
  bet: MyBetDetails;
  sportsbookRegion: string | undefined;
  currentDisplayOddsType: OddsDisplayType | undefined;
}

interface LegPart {
  leg: MyBetLeg;
  part: MyBetLegPart;
  /**
   * Position in bet.legs, taken before unavailable legs are moved down. Row keys are built from
   * it, so a leg that becomes unavailable changes its place but keeps its key.
   */
  legIndex: number;
  /** The first part of a leg has the leg's own key. */
  partSuffix: string;
  /** Where the line that joins the legs begins and ends. */
  isFirstLeg: boolean;
  /**
   * Counted within the leg's own group, on offer or unavailable, not over the whole bet.
   */
  isLastLeg: boolean;
}

/**
 * Judges by the result of the whole leg, so the parts of one leg stay in the same group.
 */
const isOnOffer = ({ leg }: Pick<LegPart, 'leg'>) => leg.result !== MyBetResult.UNAVAILABLE;

/** What can no longer be bet on stands apart, below the rest, which may be joined to other legs of the bet. */
function partsOf({ legs }: MyBetDetails, isJoinedAbove = false, isJoinedBelow = false): LegPart[] {
  const parts = legs.flatMap((leg, legIndex) =>
    leg.parts.map((part, index) => ({ leg, part, legIndex, partSuffix: index > 0 ? `-${index}` : '' })),
  );
  // Runs after the filter, because the ends of the line depend on which parts are left in the
  // group. A lone part that is joined to nothing is both first and last.
  const join = (group: typeof parts, isJoinedAbove = false, isJoinedBelow = false) =>
    group.map((part, index) => ({
      ...part,
      isFirstLeg: index === 0 && !isJoinedAbove,
      isLastLeg: index === group.length - 1 && !isJoinedBelow,
    }));
  // With legs A, B and C of which B is unavailable, the order is A, C, B: A is first, C is last,
  // and B is both in its own group. The second group gets no join flags, so its line never runs on
  // into other legs.
  return [
    ...join(parts.filter(isOnOffer), isJoinedAbove, isJoinedBelow),
    ...join(parts.filter((part) => !isOnOffer(part))),
  ];
}

/**
 * Counts over the whole bet, so its rows share one number from 0 to 2. describePart runs only for
 * an existing part, which gives Math.max at least one number; with none it would return -Infinity.
 */
const getMostLogosOfLeg = ({ legs }: MyBetDetails) =>
  Math.max(
    ...legs.flatMap(({ parts }) =>
      parts.map(({ primaryLogoUrl, secondaryLogoUrl }) => [primaryLogoUrl, secondaryLogoUrl].filter(Boolean).length),
    ),
  );

/** What the legs of all kinds of bets say. */
function describePart(bet: MyBetDetails, { leg, part, isFirstLeg, isLastLeg }: LegPart, region: string | undefined) {
  return {
    rewardIcon: getBetLegRewardIconMyBets(leg, bet.appliedReward),
    betId: bet.betId,
    betReceiptId: bet.betReceiptId,
    deadHeatGradedBets: isWinningBet(bet) ? getDeadHeatBets(bet.legs) : [],
    marketName: part.eventMarketDescription,
    eventName: part.eventDescription,
    competitionName: part.competitionName,
    eventId: part.eventId,
    eventTypeId: part.eventTypeId,
    marketLevel: part.marketLevel,
    betSlipTime: formatAbsoluteDatesAbbreviated(part.startTime, region),
    result: leg.result,
    inPlay: part.inPlay,
    overOrUnder: part.overOrUnder,
    primaryLogoUrl: part.primaryLogoUrl,
    secondaryLogoUrl: part.secondaryLogoUrl,
    mostLogosOfLeg: getMostLogosOfLeg(bet),
    isScoreAvailable: part.isScoreAvailable,
    comp: part.comp,
    isFirstLeg,
    isLastLeg,
  };
}

const createLegScoreboard = (part: MyBetLegPart, region: string | undefined) =>
  part.showScoreboard ? createMyBetsScoreboard(part, region) : undefined;

export function createParlayLegRows({
  bet,
  sportsbookRegion,
  currentDisplayOddsType,
  isWithinSGPMulti = false,
}: BetRequest & { isWithinSGPMulti?: boolean }): BetLegRow[] {
  // Only the top can be joined here: within a same game parlay plus the first row does not begin
  // the line, but the last row on offer still ends it.
  return partsOf(bet, isWithinSGPMulti).map((legPart) => {
    const { leg, part, legIndex, partSuffix } = legPart;
    return {
      ...describePart(bet, legPart, sportsbookRegion),
      rewardRemoteIconUrl: bet.appliedReward?.type === 'ADAPTIVE' ? bet.appliedReward.rewardUsedTag : undefined,
      kind: 'GenericBetLegRow',
      key: `${bet.betReceiptId}-parlay-leg-${legIndex}${partSuffix}`,
      runnerName: getParlayLegRunnerName(part, myBetsIsOverUnder(leg.legType)),
      handicap: part.handicap,
      parsedHandicap: part.parsedHandicap,
      price: getPartPrice(part, currentDisplayOddsType),
      marketId: part.marketId,
      selectionId: part.selectionId,
      scoreboard: createLegScoreboard(part, sportsbookRegion),
      isSaved: bet.isSaved,
      legId: leg.legId,
    };
  });
}

/** The moved line stands where other legs have their odds. */
export const createTeaserLegRows = (bet: MyBetDetails, sportsbookRegion: string | undefined): BetLegRow[] =>
  partsOf(bet).map((legPart) => {
    const { leg, part, legIndex, partSuffix } = legPart;
    return {
      ...describePart(bet, legPart, sportsbookRegion),
      kind: 'GenericBetLegRow',
      key: `${bet.betReceiptId}-teaser-leg-${legIndex}${partSuffix}`,
      runnerName: part.selectionName ?? '',
      price: formatPartHandicap(part, myBetsIsOverUnder(leg.legType)),
      scoreboard: createLegScoreboard(part, sportsbookRegion),
    };
  });

interface SGPLegsRequest extends BetRequest {
  /**
   * Start of each row's key. It has to differ between same game parlays shown in one list, since
   * the rest of the key counts legs from 0 in each of them.
   */
  key: string;
  isSGPMultiLeg?: boolean;
  /**
   * Has an effect only together with isSGPMultiLeg.
   */
  isLastMultiLeg?: boolean;
}

export function createSGPBetLegs({
  bet,
  sportsbookRegion,
  currentDisplayOddsType,
  key,
  isSGPMultiLeg = false,
  isLastMultiLeg = false,
}: SGPLegsRequest): BetLegRow[] {
  // A parlay that stands alone is joined to nothing. As a part of a bigger bet it is joined above,
  // and also below unless it is the last: two legs in a middle part give no first and no last leg,
  // while in the last part the second one ends the line.
  return partsOf(bet, isSGPMultiLeg, isSGPMultiLeg && !isLastMultiLeg).map((legPart) => {
    const { leg, part, legIndex, partSuffix } = legPart;
    // The common fields come first, so that the inPlay below, which turns a missing value into
    // false, wins over the one from describePart.
    return {
      ...describePart(bet, legPart, sportsbookRegion),
      kind: 'SGPBetLegRow',
      key: `${key}-leg-${legIndex}${partSuffix}`,
      runnerName: getParlayLegRunnerName(part, myBetsIsOverUnder(leg.legType)),
      handicap: part.handicap,
      parsedHandicap: part.parsedHandicap,
      price: getPartPrice(part, currentDisplayOddsType),
      marketId: part.marketId,
      externalMarketId: part.externalMarketId,
      marketType: part.marketType,
      competitionId: part.competitionId ?? undefined,
      selectionId: part.selectionId,
      inPlay: part.inPlay ?? false,
      isSaved: bet.isSaved,
      legId: leg.legId,
    };
  });
}
