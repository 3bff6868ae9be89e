import { BET_EVENTS } from '../catalogue/eventNames';
import {
  type BetEvent,
  countDistinct,
  getBetPlacedDate,
  getBetPosition,
  getBetType,
  getBonusFundsProperties,
  getEarliestStart,
  getInPlay,
  getInPlayGroup,
  isDefined,
  onOrOff,
  sumOf,
  toCents,
  toCentsIfGiven,
} from './betSummaries';
import { getRewardUseEvent, isSupportedAnalyticsRewardType, UNDETERMINED } from './betVocabulary';

interface StandardSelection {
  eventId?: number | string;
  eventName?: string;
  inPlay?: boolean;
  marketName?: string;
  selectionId?: number | string;
  marketId?: string;
  externalMarketId?: string;
  selectionName?: string;
  competitionName?: string;
  selectionDecimalOdds?: number;
  sport?: string;
  selectionSourceId?: string;
  eventStartTime?: string;
}

interface AddToBetslipSucceeded {
  type: string;
  payload: {
    betDecimalOdds?: number;
    module?: string;
    eventLabel?: string;
    savedBetKey?: string;
    position?: number | string;
    couponPillActive?: string;
    page?: string;
    deepLinkUrl?: string;
    marketIdHash?: string;
    socialSharerAccountId?: string;
    partnerName?: string;
    tab?: string;
    selections: StandardSelection[];
  };
}

export function onAddToBetslipSucceeded({ type, payload }: AddToBetslipSucceeded): BetEvent[] {
  if (type !== 'STANDARD_ADD_TO_BETSLIP_SUCCESS') return [];
  const { selections, module = UNDETERMINED } = payload;
  const selectionCount = selections.length;
  const betEventCount = countDistinct(selections.map(({ eventName }) => eventName));

  const common = {
    betCompetitionCount: countDistinct(selections.map(({ competitionName }) => competitionName).filter(isDefined)),
    betEventCount,
    betSportCount: countDistinct(selections.map(({ sport }) => sport).filter(isDefined)),
    betOdds: toCentsIfGiven(payload.betDecimalOdds),
    betType: getBetType(selectionCount, betEventCount),
    betSettings: [
      {
        deepLinkUrl: payload.deepLinkUrl,
        marketIdHash: payload.marketIdHash,
        socialSharerAccountId: payload.socialSharerAccountId,
        teaserSpread: undefined,
        savedBet: `${Boolean(payload.savedBetKey)}`,
        savedBetKey: payload.savedBetKey,
        partnerName: payload.partnerName,
      },
    ],
    couponPillActive: payload.couponPillActive,
    eventLabel: payload.eventLabel,
    module: payload.module,
    page: payload.page,
    position: payload.position,
    selectionCount,
    tab: payload.tab,
  };

  const added = selections.map((selection) => ({
    eventName: BET_EVENTS.ADD_SELECTION_TO_BETSLIP,
    payload: {
      ...common,
      eventId: String(selection.eventId ?? UNDETERMINED),
      eventName: selection.eventName ?? UNDETERMINED,
      inPlay: getInPlay(selection.inPlay),
      marketName: selection.marketName,
      marketId: selection.marketId,
      externalMarketId: selection.externalMarketId,
      marketSelectionName: selection.selectionName,
      selectionCompetition: selection.competitionName ?? UNDETERMINED,
      selectionId: selection.selectionId,
      selectionOdds: toCentsIfGiven(selection.selectionDecimalOdds),
      selectionSport: [selection.sport ?? UNDETERMINED],
      selectionSource: [module],
      selectionSourceId: [selection.selectionSourceId ?? 'none'],
      eventStartTime: selection.eventStartTime,
    },
  }));
  if (selectionCount <= 1) return added;

  const bet = {
    ...common,
    selectionCompetition: selections.map(({ competitionName }) => competitionName ?? UNDETERMINED),
    eventName: selections.map(({ eventName }) => eventName ?? UNDETERMINED),
    eventId: selections.map(({ eventId }) => String(eventId ?? UNDETERMINED)),
    selectionSport: selections.map(({ sport }) => sport ?? UNDETERMINED),
    selectionSource: selections.map(() => module),
    inPlay: getInPlayGroup(selections),
    eventStartTime: getEarliestStart(selections),
  };
  return [...added, { eventName: BET_EVENTS.BET_ADDED, payload: bet }];
}

interface PlacedSelection extends StandardSelection {
  partnerName?: string;
  rewardInfo?: object;
  eventLabel?: string;
  selectionSource?: string;
  position?: number | string;
  selectionPageNameSource?: string;
  pageLastLevelPath?: string;
  savedBetKey?: string;
  deepLinkUrl?: string;
  marketIdHash?: string;
  socialSharerAccountId?: string;
  tabSource?: string;
  couponPillSource?: string;
}

interface PlacedBet {
  numLines?: number;
  betId?: string;
  betReceiptId?: string;
  betPotentialReturn?: number;
  betStake?: number;
  /** The part of the stake that a bonus bet paid: the return leaves it out, the odds don't. */
  bonusBetStake?: number;
  bonusFundsUtilization?: string;
  /** Absent for plain bonus funds. */
  rewardTypeUsed?: string;
  selections: PlacedSelection[];
}

interface BetPlacementSucceeded {
  type: string;
  payload: {
    betPlacedModule?: string;
    bonusFundsToggle: boolean;
    hasBonusFunds: boolean;
    oddsChangeToggle: boolean;
    transactionLocation?: string;
    pageLastLevelPath?: string;
    customerRef?: string;
    partnerName?: string;
    bets: PlacedBet[];
  };
}

export function getBetslipProperties(payload: BetPlacementSucceeded['payload']) {
  const { bets } = payload;
  const betslipSettings = [
    {
      bonusFundsAvailable: `${payload.hasBonusFunds}`,
      bonusFundsToggle: onOrOff(payload.bonusFundsToggle),
      ...getBonusFundsProperties(payload.bonusFundsToggle, bets),
      oddsChangeToggle: onOrOff(payload.oddsChangeToggle),
      transactionLocation: payload.transactionLocation,
    },
  ];
  const stakes = bets.map(({ betStake }) => betStake).filter(isDefined);
  const returns = bets.map(({ betPotentialReturn }) => betPotentialReturn).filter(isDefined);
  const bonusBetStake = sumOf(bets.map((bet) => bet.bonusBetStake ?? 0));
  if (stakes.length < bets.length || returns.length < bets.length) return { betslipSettings };
  return {
    betslipSettings,
    betslipPotentialReturn: toCents(sumOf(returns)),
    betslipStake: toCents(sumOf(stakes)),
    betslipOdds: toCents((sumOf(returns) + bonusBetStake) / sumOf(stakes)),
  };
}

export function getBetProperties(bet: PlacedBet, module: string | undefined, customerRef: string | undefined) {
  const { selections, betStake, betPotentialReturn, bonusBetStake = 0 } = bet;
  const countOf = (key: 'competitionName' | 'selectionPageNameSource' | 'selectionSource' | 'sport') =>
    countDistinct(selections.map((selection) => selection[key]).filter(isDefined));
  const betEventCount = countDistinct(selections.map(({ eventId }) => eventId));
  return {
    betCompetitionCount: countOf('competitionName'),
    betPageNameSourceCount: countOf('selectionPageNameSource'),
    betSourceCount: countOf('selectionSource'),
    betSportCount: countOf('sport'),
    betEventCount,
    betId: bet.betId,
    betReceiptId: bet.betReceiptId,
    betOdds: betStake && betPotentialReturn ? toCents((betPotentialReturn + bonusBetStake) / betStake) : undefined,
    betPlacedDate: getBetPlacedDate(),
    betPotentialReturn: toCentsIfGiven(betPotentialReturn),
    betStake: toCentsIfGiven(betStake),
    betType: getBetType(selections.length, betEventCount),
    selectionCount: selections.length,
    module,
    customerRef,
  };
}

/** Where the bet's selections came from, as the betslip stored it when they were added. */
function getSelectionSources({ selections, numLines = 1 }: PlacedBet) {
  /** An entry for each leg, so that the lists go together. */
  const listOf = (key: keyof PlacedSelection) => selections.map((selection) => selection[key] ?? UNDETERMINED);
  const [first] = selections;
  return {
    betSettings: [
      {
        deepLinkUrl: first?.deepLinkUrl,
        marketIdHash: first?.marketIdHash,
        socialSharerAccountId: first?.socialSharerAccountId,
        savedBet: `${Boolean(first?.savedBetKey)}`,
        savedBetKey: first?.savedBetKey,
        partnerName: first?.partnerName,
        // Of a round robin it would be that of the parlay beside it.
        ...(numLines === 1 && first?.rewardInfo),
      },
    ],
    eventId: listOf('eventId').map(String),
    eventName: listOf('eventName'),
    selectionCompetition: listOf('competitionName'),
    selectionSport: listOf('sport'),
    selectionSource: listOf('selectionSource'),
    selectionPageNameSource: listOf('selectionPageNameSource'),
    tabSource: listOf('tabSource'),
    couponPillSource: listOf('couponPillSource'),
    position: getBetPosition(new Set(selections.map(({ position }) => position).filter(isDefined))),
    inPlay: getInPlayGroup(selections),
    eventStartTime: getEarliestStart(selections),
  };
}

/** For each bet its success and the use of its reward, then the betslip's own success. */
export function onBetPlacementSucceeded({ type, payload }: BetPlacementSucceeded): BetEvent[] {
  if (type !== 'STANDARD_BET_PLACED_SUCCESS') return [];
  const { bets, betPlacedModule: module, customerRef, pageLastLevelPath, partnerName } = payload;
  const betslip = getBetslipProperties(payload);

  const betEvents = bets.flatMap((bet): BetEvent[] => {
    const properties = {
      ...betslip,
      ...getSelectionSources(bet),
      ...getBetProperties(bet, module, customerRef),
      pageLastLevelPath,
    };
    const success = { eventName: BET_EVENTS.BET_SUCCESS, payload: properties };
    const { rewardTypeUsed } = bet;
    if (!isSupportedAnalyticsRewardType(rewardTypeUsed)) return [success];
    return [success, { eventName: getRewardUseEvent(rewardTypeUsed), payload: { ...properties, rewardTypeUsed } }];
  });
  const selections = bets.flatMap((bet) => bet.selections);
  const betslipPayload = {
    ...betslip,
    betCount: bets.length,
    module,
    customerRef,
    partnerName,
    pageLastLevelPath,
    inPlay: getInPlayGroup(selections),
    selectionCount: countDistinct(selections.map(({ marketId, selectionId }) => `${marketId}-${selectionId}`)),
  };
  return [...betEvents, { eventName: BET_EVENTS.BETSLIP_SUCCESS, payload: betslipPayload }];
}
