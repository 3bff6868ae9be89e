import { getBonusAmount } from '#/services/documents/betOperations';
import type { MyBetDetails, MyBetLeg } from '#/services/documents/myBetRecords';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { getSGPMultiLegCount } from '../betGroups';
import {
  createParlayBetHeaderTitle,
  getHeaderEventName,
  getRoundRobinTitle,
  getTeaserTitle,
  getTitledLegCount,
} from '../betNames';
import { generatePriceFields, isRewardOneOfType } from '../betPrices';
import {
  anyLegPartInPlay,
  anyLegPartShowScoreboard,
  createMyBetsScoreboard,
  firstPartOf,
  getBetEventName,
  getBetSlipTime,
  isBetExpanded,
  isGain,
  ofBetType,
} from './betFacts';
import { type BetRequest, createParlayLegRows, createSGPBetLegs, createTeaserLegRows } from './legRows';
import type { BetHeader, BetWithLegsRow, ParlayBetRow, SGPBetRow, SGPMultiBetRow } from './rowTypes';

type HeaderRequest = Omit<BetRequest, 'sportsbookRegion'>;

/** A no sweat token gives a bonus bet for a lost bet only: the customer is told of either outcome. */
export const getHasNoSweatTokenInfoPanel = (isNoSweat: boolean, { isSettled, result }: MyBetDetails): boolean =>
  isNoSweat && isSettled === true && (result === MyBetResult.LOST || result === MyBetResult.VOID);

export const hasNoSweatPanel = (bet: MyBetDetails) =>
  getHasNoSweatTokenInfoPanel(isRewardOneOfType(bet.appliedReward, 'NO_SWEAT'), bet);

const idsOf = ({ betId, betReceiptId }: MyBetDetails) => ({ betId, betReceiptId });

const headerOf = (bet: MyBetDetails) => ({
  ...idsOf(bet),
  bonusAmount: getBonusAmount(bet.operationInfo),
  isExpanded: isBetExpanded(bet),
  isGain: isGain(bet),
});

export const createParlayBetHeader = ({ bet, currentDisplayOddsType }: HeaderRequest): BetHeader => ({
  ...headerOf(bet),
  ...generatePriceFields(bet, currentDisplayOddsType),
  kind: 'Parlay',
  title: createParlayBetHeaderTitle(bet),
  concatenatedName: getHeaderEventName(bet),
  hasNoSweatTokenInfoPanel: hasNoSweatPanel(bet),
  result: bet.result,
  appliedReward: bet.appliedReward,
});

export const createRoundRobinBetHeader = (bet: MyBetDetails): BetHeader => ({
  ...headerOf(bet),
  kind: 'RoundRobin',
  price: '',
  title: getRoundRobinTitle(bet),
  concatenatedName: getHeaderEventName(bet),
  result: bet.result,
});

export const createTeaserBetHeader = ({ bet, currentDisplayOddsType }: HeaderRequest): BetHeader => ({
  ...headerOf(bet),
  kind: 'Teaser',
  price: getRunnerDisplayOdds(currentDisplayOddsType, bet.betPrice, bet.americanBetPrice),
  title: getTeaserTitle(bet),
  concatenatedName: getHeaderEventName(bet, true),
  result: bet.result,
  appliedReward: bet.appliedReward,
});

export const createParlayBet = (request: BetRequest): ParlayBetRow => ({
  ...idsOf(request.bet),
  ...ofBetType,
  kind: 'ParlayBetRow',
  key: `${request.bet.betId}-${request.bet.betReceiptId}-parlay-bet`,
  parlayBetHeader: createParlayBetHeader(request),
  parlayBetLegs: createParlayLegRows(request),
});

export const createRoundRobinBet = (request: BetRequest): BetWithLegsRow => ({
  ...idsOf(request.bet),
  ...ofBetType,
  kind: 'RoundRobinBetRow',
  key: `${request.bet.betId}-${request.bet.betReceiptId}-rr-bet`,
  betHeader: createRoundRobinBetHeader(request.bet),
  betLegs: createParlayLegRows(request),
});

export const createTeaserBet = (request: BetRequest): BetWithLegsRow => ({
  ...idsOf(request.bet),
  ...ofBetType,
  kind: 'TeaserRow',
  key: `${request.bet.betId}-${request.bet.betReceiptId}-teaser-bet`,
  betHeader: createTeaserBetHeader(request),
  betLegs: createTeaserLegRows(request.bet, request.sportsbookRegion),
});

interface WithinSGPMulti {
  isSGPMultiLeg?: boolean;
  /** The group whose price the header shows. */
  ref?: string;
}

/** Within a same game parlay plus, money and rewards belong to the whole bet and not to one of its games. */
export function createSGPBetHeader({
  bet,
  sportsbookRegion,
  currentDisplayOddsType,
  isSGPMultiLeg = false,
  ref,
}: BetRequest & WithinSGPMulti): BetHeader {
  const header = headerOf(bet);
  return {
    ...header,
    ...generatePriceFields(bet, currentDisplayOddsType, ref),
    kind: 'SGP',
    title: QVLocalisedString('myBets.sgp.title'),
    eventName: getBetEventName(bet),
    betSlipTime:
      // A bet can be cashed out, or lost, while its game goes on.
      bet.isSettled && !isSGPMultiLeg && bet.legs.every(({ result }) => result)
        ? QVLocalisedString('myBets.sgp.finished')
        : getBetSlipTime(bet, sportsbookRegion),
    inPlay: anyLegPartInPlay(bet),
    result: bet.result,
    ...(isSGPMultiLeg
      ? { bonusAmount: 0, concatenatedName: '', isExpanded: true }
      : { concatenatedName: getHeaderEventName(bet), appliedReward: bet.appliedReward }),
  };
}

interface SGPBetRequest extends BetRequest, WithinSGPMulti {
  key: string;
  isFirstMultiLeg?: boolean;
  isLastMultiLeg?: boolean;
}

export function createSGPBet(request: SGPBetRequest): SGPBetRow {
  const { bet, key, sportsbookRegion, isFirstMultiLeg } = request;
  const part = firstPartOf(bet);
  return {
    ...idsOf(bet),
    ...ofBetType,
    kind: 'SGPBetRow',
    key,
    betHeader: createSGPBetHeader(request),
    betLegs: createSGPBetLegs(request),
    betScoreboard: part && anyLegPartShowScoreboard(bet) ? createMyBetsScoreboard(part, sportsbookRegion) : undefined,
    isFirstMultiLeg,
    eventId: part?.eventId,
    eventStartTime: part?.startTime,
    links: bet.links,
    comp: part?.comp,
    isScoreAvailable: part?.isScoreAvailable,
    isSettled: bet.isSettled,
  };
}

export function createSGPMultiBetHeader({ bet, currentDisplayOddsType }: HeaderRequest): BetHeader {
  const { sgp, straight } = getSGPMultiLegCount(bet);
  return {
    ...headerOf(bet),
    ...generatePriceFields(bet, currentDisplayOddsType),
    kind: 'SGPMulti',
    title: QVLocalisedString('myBets.sgpMulti.title', { count: getTitledLegCount(bet) }),
    hasNoSweatTokenInfoPanel: hasNoSweatPanel(bet),
    appliedReward: bet.appliedReward,
    result: bet.result,
    sgpLegCount: sgp,
    straightLegCount: straight,
  };
}

/** One same game parlay for each game, then what stands alone, then what can no longer be bet on. */
export function createSGPMultiLegRows(request: BetRequest): SGPMultiBetRow['betLegs'] {
  const { bet } = request;
  const groups: Record<string, MyBetLeg[]> = {};
  const straight: MyBetLeg[] = [];
  const unavailable: MyBetLeg[] = [];
  for (const leg of bet.legs) {
    const groupKey = leg.parts[0]?.groupRef?.[0];
    if (groupKey) (groups[groupKey] ??= []).push(leg);
    else (leg.result === MyBetResult.UNAVAILABLE ? unavailable : straight).push(leg);
  }
  const sameGames = Object.entries(groups).map(([groupKey, legs], index, all) =>
    createSGPBet({
      ...request,
      bet: { ...bet, legs, isSGP: true },
      key: `${bet.betReceiptId}-sgp-ref-${groupKey}-bet`,
      ref: groupKey,
      isSGPMultiLeg: true,
      isFirstMultiLeg: index === 0,
      isLastMultiLeg: index === all.length - 1 && straight.length === 0,
    }),
  );
  const others = { ...bet, legs: [...straight, ...unavailable] };
  return [...sameGames, ...createParlayLegRows({ ...request, bet: others, isWithinSGPMulti: true })];
}

export const createSGPMultiBet = (request: BetRequest): SGPMultiBetRow => ({
  ...idsOf(request.bet),
  ...ofBetType,
  kind: 'SGPMultiBetRow',
  key: `${request.bet.betId}-${request.bet.betReceiptId}-sgp-multi-bet`,
  betHeader: createSGPMultiBetHeader(request),
  betLegs: createSGPMultiLegRows(request),
});
