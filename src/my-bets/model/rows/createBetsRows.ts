import { weakMapMemoize } from '@reduxjs/toolkit';
import { formatAbsoluteDatesSlashFormat } from '#/config/dates/dateFormats';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import { getBonusAmount } from '#/services/documents/betOperations';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import type { BetBackTokens } from '../myBetsActions';
import { getBetGroup } from '../betGroups';
import { calculateBetTitle, getEventMarketDescription, getHeaderEventName, getSportName } from '../betNames';
import {
  calculateBetPrice,
  generatePriceFields,
  getReturnedBonusBet,
  getReturnsAmount,
  isRewardOneOfType,
} from '../betPrices';
import { BetGroup } from '../myBetsVocabulary';
import { buildAddToBetslip, buildReuseSelections, hasBlockedCompetitions } from '../reuseSelections';
import {
  createMyBetsScoreboard,
  createSpaceRow,
  createWinnerBannerRow,
  firstPartOf,
  getBetEventName,
  getBetPlacedDate,
  getBetSlipTime,
  getDeadHeatBets,
  getStraightBetRunnerName,
  isGain,
  isWinningBet,
  ofBetType,
} from './betFacts';
import {
  createParlayBet,
  createRoundRobinBet,
  createSGPBet,
  createSGPMultiBet,
  createTeaserBet,
  hasNoSweatPanel,
} from './betsWithLegs';
import type { BetRequest } from './legRows';
import type { BetDefaultRow, BetDetailsRow, MyBetsRow, StraightBetRow } from './rowTypes';

export function createStraightBetRow({ bet, sportsbookRegion, currentDisplayOddsType }: BetRequest): StraightBetRow {
  const part = firstPartOf(bet);
  return {
    ...generatePriceFields(bet, currentDisplayOddsType),
    ...ofBetType,
    kind: 'StraightBetRow',
    key: `${bet.betId}-${bet.betReceiptId}-straightbet-row`,
    betId: bet.betId,
    betReceiptId: bet.betReceiptId,
    bonusAmount: getBonusAmount(bet.operationInfo),
    runnerName: getStraightBetRunnerName(bet),
    marketName: getEventMarketDescription(bet),
    eventName: getBetEventName(bet),
    betSlipTime: getBetSlipTime(bet, sportsbookRegion),
    eventStartTime: part?.startTime,
    deadHeatGradedBets: isWinningBet(bet) ? getDeadHeatBets(bet.legs) : [],
    result: bet.result,
    isGain: isGain(bet),
    handicap: part?.handicap,
    parsedHandicap: part?.parsedHandicap,
    eventTypeId: part?.eventTypeId,
    marketLevel: part?.marketLevel,
    marketId: part?.marketId,
    externalMarketId: part?.externalMarketId,
    selectionId: part?.selectionId,
    eventId: part?.eventId,
    competitionName: part?.competitionName,
    competitionId: part?.competitionId ?? undefined,
    marketType: part?.marketType,
    legType: bet.legs[0]?.legType,
    inPlay: part?.inPlay,
    scoreboard: part?.showScoreboard ? createMyBetsScoreboard(part, sportsbookRegion) : undefined,
    overOrUnder: part?.overOrUnder,
    primaryLogoUrl: part?.primaryLogoUrl,
    secondaryLogoUrl: part?.secondaryLogoUrl,
    isSettled: bet.isSettled,
    links: bet.links,
    comp: part?.comp,
    isScoreAvailable: part?.isScoreAvailable,
    appliedReward: bet.appliedReward,
    hasNoSweatTokenInfoPanel: hasNoSweatPanel(bet),
  };
}

/** For bets of a kind that this version doesn't know. */
export const createDefaultRow = ({
  bet,
  sportsbookRegion,
}: Omit<BetRequest, 'currentDisplayOddsType'>): BetDefaultRow => ({
  ...ofBetType,
  kind: 'BetDefaultRow',
  key: `${bet.betId}-${bet.betReceiptId}-default-bet`,
  betId: bet.betId,
  betReceiptId: bet.betReceiptId,
  placedDate: getBetPlacedDate(bet, sportsbookRegion, formatAbsoluteDatesSlashFormat),
  isGain: isGain(bet),
});

export const createBetDetailsRow = (
  { bet, sportsbookRegion, currentDisplayOddsType }: BetRequest,
  betGroup: BetGroup,
  betBackTokens?: TokenReward[],
): BetDetailsRow => ({
  ...ofBetType,
  kind: 'BetDetailsRow',
  key: `${bet.betId}-${bet.betReceiptId}-bet-details`,
  betId: bet.betId,
  betReceiptId: bet.betReceiptId,
  placedDate: getBetPlacedDate(bet, sportsbookRegion, formatAbsoluteDatesSlashFormat),
  totalWager: bet.currentSize,
  totalPotentialReturn: getReturnsAmount(bet),
  isBonusBetReturned: getReturnedBonusBet(bet) !== undefined,
  isSettled: bet.isSettled ?? false,
  betGroup,
  // Nobody has won who gets back less than they paid.
  result: isWinningBet(bet) && !isGain(bet) ? undefined : bet.result,
  sportName: getSportName(bet.legs),
  bonusBetsUsed: isRewardOneOfType(bet.appliedReward, 'BONUS_BET'),
  reuseSelections: buildReuseSelections(bet.isSettled, bet.legs),
  betBackTokens,
  concatenatedEventName: getHeaderEventName(bet),
  title: calculateBetTitle(bet, betGroup),
  price: calculateBetPrice(bet, betGroup, currentDisplayOddsType),
  isSaved: bet.isSaved,
  shareableBet: bet.isShareable && !hasBlockedCompetitions(bet) ? bet : undefined,
  marketAndSelectionIds: bet.isSaved ? buildAddToBetslip(bet.legs) : [],
  appliedReward: bet.appliedReward,
  betFee: bet.betFee,
});

function createMainRow(request: BetRequest, betGroup: BetGroup): MyBetsRow {
  const { bet } = request;
  switch (betGroup) {
    case BetGroup.SINGLE:
      return bet.legs.length > 1 ? createParlayBet(request) : createStraightBetRow(request);
    case BetGroup.PARLAY:
      return createParlayBet(request);
    case BetGroup.ROUND_ROBIN:
      return createRoundRobinBet(request);
    case BetGroup.TEASER:
      return createTeaserBet(request);
    case BetGroup.SAME_GAME_PARLAY:
      return createSGPBet({ ...request, key: `${bet.betId}-${bet.betReceiptId}-sgp-bet` });
    case BetGroup.SGP_MULTI:
      return createSGPMultiBet(request);
    case BetGroup.UNKNOWN:
      return createDefaultRow(request);
  }
}

/** Of a bet that hasn't changed they stay the same: lists draw only the others anew. */
const createRowsOfBet = weakMapMemoize(
  (
    bet: MyBetDetails,
    sportsbookRegion: string | undefined,
    currentDisplayOddsType: OddsDisplayType | undefined,
  ): MyBetsRow[] => {
    const request = { bet, sportsbookRegion, currentDisplayOddsType };
    const betGroup = getBetGroup(bet);
    const main = createMainRow(request, betGroup);
    const details = createBetDetailsRow(request, betGroup);
    const isTrackable = main.kind === 'StraightBetRow' || main.kind === 'SGPBetRow';
    return [
      ...(isGain(bet) ? [createWinnerBannerRow(bet)] : []),
      main,
      isTrackable ? { ...details, trackableBet: main } : details,
      createSpaceRow(bet.betId, bet.betReceiptId),
    ];
  },
);

const offerTokens = weakMapMemoize((rows: readonly MyBetsRow[], betBackTokens: TokenReward[]): MyBetsRow[] =>
  rows.map((row) => (row.kind === 'BetDetailsRow' ? { ...row, betBackTokens } : row)),
);

interface BetsRowsRequest<Row> extends Omit<BetRequest, 'bet'> {
  /** The rows are added to this list. */
  initialValue: Row[];
  betsStateForSelection: readonly MyBetDetails[];
  betBackTokens?: BetBackTokens;
}

export function createBetsRows<Row = MyBetsRow>({
  initialValue,
  betsStateForSelection,
  betBackTokens,
  sportsbookRegion,
  currentDisplayOddsType,
}: BetsRowsRequest<Row | MyBetsRow>): (Row | MyBetsRow)[] {
  for (const bet of betsStateForSelection) {
    const rows = createRowsOfBet(bet, sportsbookRegion, currentDisplayOddsType);
    const tokens = betBackTokens?.[bet.betId];
    initialValue.push(...(tokens ? offerTokens(rows, tokens) : rows));
  }
  return initialValue;
}
