/*
 * Turns what happens to OBP bets into analytics events and returns them without logging:
 * selections added or removed, and a betslip submitted, failed or accepted. Each handler looks at
 * the action's type; for an unknown one removal throws, while the others return an empty list. The
 * three betslip handlers share createPlacementEvents, which takes the betslip's figures and each
 * bet's properties and lets the handler add fields of its own last. No state is kept between
 * calls.
 */
import { BET_EVENTS, type EventName } from '../catalogue/eventNames';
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
} from './betSummaries';
import { UNDETERMINED } from './betVocabulary';

/** The market name of every bet-builder selection. */
export const OBP_MARKET_NAME = 'OBP';

/**
 * Nearly everything may be missing, so the builders either drop absent values from their lists or
 * pass undefined on.
 */
interface ObpSelection {
  choiceId?: number | string;
  choiceDescription?: string;
  competitionName?: string;
  eventId?: number | string;
  eventName?: string;
  activeFilters?: { filterName: 'market'; filterValue: string }[];
  inPlay?: boolean;
  source?: string;
  sport?: string;
  position?: number | string;
  selectionDecimalOdds?: number;
  tab?: string;
  couponPillActive?: string;
  page?: string;
  eventStartTime?: string;
}

/**
 * Odds and stake may be absent and then count as 0 in the sums. The potential return given here is
 * used for accepted bets only; elsewhere it is worked out.
 */
interface ObpBet {
  betOdds?: number;
  betStake?: number;
  bonusFundsUtilization?: string;
  rewardInfo?: object;
  betId?: string;
  betPotentialReturn?: number;
  selections: ObpSelection[];
}

interface ObpPlacement {
  source?: string;
  betPlacedSource?: { pageName?: string; pagePath?: string; tab?: string; couponPillActive?: string };
  bonusFundsToggle: boolean;
  hasBonusFunds: boolean;
  oddsChangeToggle: boolean;
  bets: ObpBet[];
}

/**
 * Ids become text so that 7 and '7' count as one event. Selections without an id all share one
 * placeholder, and so count together as a single event.
 */
const eventIdOf = ({ eventId }: ObpSelection) => String(eventId ?? UNDETERMINED);
/**
 * Stake included: 10 at odds of 2.5 returns 25.
 */
const returnOf = ({ betOdds = 0, betStake = 0 }: ObpBet) => betStake * betOdds;

/**
 * Missing values are dropped, so a list can be shorter than the selections, and its positions need
 * not match those of another list.
 */
function listOf<Key extends keyof ObpSelection>(selections: readonly ObpSelection[], key: Key) {
  return selections.map((selection) => selection[key]).filter(isDefined);
}

interface ObpAdd {
  type: string;
  payload: {
    source?: string;
    betDecimalOdds?: number;
    position?: number | string;
    eventLabel?: string;
    errorType?: string;
    selections: ObpSelection[];
  };
}

/**
 * A success gives one event for each selection and, from two selections on, one more for the bet
 * as a whole. A blocked bet gives a single event with the reason.
 */
export function onAddToOBPBetslip({ type, payload }: ObpAdd): BetEvent[] {
  const { selections, source } = payload;
  const eventId = selections.map(eventIdOf);
  // These lists do double duty: they are counted below and sent whole with the events about the
  // entire bet.
  const lists = {
    eventId,
    eventName: listOf(selections, 'eventName'),
    selectionCompetition: listOf(selections, 'competitionName'),
    selectionSport: listOf(selections, 'sport'),
  };
  // Figures of the whole bet, repeated on each selection's event. Three selections from two events
  // give a selectionCount of 3, a betEventCount of 2 and the type 'sgp_parlay_plus'.
  const common = {
    betCompetitionCount: countDistinct(lists.selectionCompetition),
    betEventCount: countDistinct(eventId),
    betSportCount: countDistinct(lists.selectionSport),
    betOdds: payload.betDecimalOdds,
    betType: getBetType(selections.length, countDistinct(eventId)),
    eventLabel: payload.eventLabel,
    position: payload.position,
    module: source,
    betSettings: [],
    selectionCount: selections.length,
  };
  // For events about the bet as a whole, where lists and summaries replace the values of a single
  // selection.
  const group = {
    ...common,
    ...lists,
    inPlay: getInPlayGroup(selections),
    eventStartTime: getEarliestStart(selections),
  };

  if (type === 'OBP_BET_ADD_BLOCKED') {
    return [{ eventName: BET_EVENTS.ADD_TO_BETSLIP_BLOCKED, payload: { ...group, errorType: payload.errorType } }];
  }
  if (type !== 'OBP_BET_ADD_SUCCESS') return [];
  // The selection's own eventId, inPlay and start go beside the common figures. Sport and source
  // are wrapped in lists of one, even when the value is undefined.
  const added = selections.map((selection) => ({
    eventName: BET_EVENTS.ADD_SELECTION_TO_BETSLIP,
    payload: {
      ...common,
      eventId: eventIdOf(selection),
      inPlay: getInPlay(selection.inPlay),
      eventName: selection.eventName,
      marketName: OBP_MARKET_NAME,
      filtersActive: selection.activeFilters,
      marketSelectionId: selection.choiceId,
      marketSelectionName: selection.choiceDescription,
      selectionCompetition: selection.competitionName,
      selectionOdds: selection.selectionDecimalOdds,
      selectionSport: [selection.sport],
      selectionSource: [selection.source],
      tab: selection.tab,
      eventStartTime: selection.eventStartTime,
    },
  }));
  // With a single selection, the bet would only repeat what that selection's event has said.
  if (selections.length <= 1) return added;
  const bet = { ...group, selectionSource: listOf(selections, 'source') };
  return [...added, { eventName: BET_EVENTS.BET_ADDED, payload: bet }];
}

/**
 * The type decides the payload's shape, so it must be checked before the payload is taken apart.
 */
type ObpRemoval =
  | {
      type: 'OBP_REMOVE_SELECTION';
      payload: { source?: string; position?: number | string; selection: ObpSelection };
    }
  | { type: 'OBP_BET_REMOVE_ALL'; payload: { source?: string; inPlay?: boolean; page?: string } };

/**
 * Gives one event and not a list, as a removal concerns either one selection or the entire
 * betslip.
 */
export function onRemoveFromOBPBetslip(removal: ObpRemoval): BetEvent {
  if (removal.type === 'OBP_REMOVE_SELECTION') {
    const { selection, source, position } = removal.payload;
    return {
      eventName: BET_EVENTS.SELECTION_REMOVED,
      payload: {
        module: source,
        marketSelectionId: selection.choiceId,
        marketSelectionName: selection.choiceDescription,
        marketName: OBP_MARKET_NAME,
        eventId: selection.eventId,
        eventName: selection.eventName,
        position,
        selectionCompetition: selection.competitionName,
        selectionSport: selection.sport,
        selectionOdds: selection.selectionDecimalOdds,
        inPlay: getInPlay(selection.inPlay),
        tab: selection.tab,
        eventStartTime: selection.eventStartTime,
      },
    };
  }
  if (removal.type === 'OBP_BET_REMOVE_ALL') {
    const { source, inPlay, page } = removal.payload;
    return {
      eventName: BET_EVENTS.ALL_SELECTIONS_REMOVED,
      payload: { module: source, inPlay: getInPlay(inPlay), page },
    };
  }
  // The types rule this out, but an action from untyped code can still get here, and there is no
  // event to return for it.
  throw new Error('Invalid type');
}

/**
 * The betslip's odds are the bets' odds weighted by stake. Stakes of 10 at 2.5 and 30 at 1.5
 * return 25 + 45 = 70 on 40, so the odds are 1.75.
 */
export function getBetslipProperties({ bets, bonusFundsToggle, hasBonusFunds, oddsChangeToggle }: ObpPlacement) {
  const betslipPotentialReturn = sumOf(bets.map(returnOf));
  const betslipStake = sumOf(bets.map(({ betStake = 0 }) => betStake));
  return {
    betslipPotentialReturn,
    betslipStake,
    betslipOdds: betslipPotentialReturn / betslipStake,
    betslipSettings: [
      {
        transactionLocation: 'betslip',
        oddsChangeToggle: onOrOff(oddsChangeToggle),
        bonusFundsAvailable: `${hasBonusFunds}`,
        bonusFundsToggle: onOrOff(bonusFundsToggle),
        ...getBonusFundsProperties(bonusFundsToggle, bets),
      },
    ],
  };
}

/**
 * Describes one bet from its selections. The reward's fields are spread after savedBet and would
 * replace it if they carried the same key.
 */
export function getBetProperties({ selections, betOdds, betStake, rewardInfo }: ObpBet) {
  const eventId = selections.map(eventIdOf);
  const lists = {
    selectionCompetition: listOf(selections, 'competitionName'),
    eventName: listOf(selections, 'eventName'),
    eventId,
    selectionSport: listOf(selections, 'sport'),
    selectionSource: listOf(selections, 'source'),
    selectionPageNameSource: listOf(selections, 'page'),
    tabSource: listOf(selections, 'tab'),
    couponPillSource: listOf(selections, 'couponPillActive'),
  };
  // Taken from the ids with their placeholder, so selections of unknown events still count,
  // together, as one.
  const betEventCount = countDistinct(eventId);
  // Undefined counts as a value of its own here: true beside undefined gives 'mixed', whereas
  // getInPlayGroup would give undefined. If all are undefined, the result is undefined too.
  const inPlayValues = new Set(selections.map(({ inPlay }) => inPlay));
  return {
    betSettings: [{ savedBet: 'false', ...rewardInfo }],
    betType: getBetType(selections.length, betEventCount),
    betCount: 1,
    betCompetitionCount: countDistinct(lists.selectionCompetition),
    betPageNameSourceCount: countDistinct(lists.selectionPageNameSource),
    betSourceCount: countDistinct(lists.selectionSource),
    betSportCount: countDistinct(lists.selectionSport),
    betEventCount,
    betOdds,
    betStake,
    inPlay: inPlayValues.size === 1 ? getInPlay([...inPlayValues][0]) : 'mixed',
    selectionCount: selections.length,
    ...lists,
    position: getBetPosition(new Set(listOf(selections, 'position'))),
    eventStartTime: getEarliestStart(selections),
  };
}

/** One event for each bet, then one for the betslip, all with the betslip's figures. */
function createPlacementEvents(
  payload: ObpPlacement,
  eventNames: { bet: EventName; betslip: EventName },
  forBet: (bet: ObpBet, position: number) => object = () => ({}),
  forBetslip: object = {},
): BetEvent[] {
  const { bets, source: module } = payload;
  const betslip = getBetslipProperties(payload);
  const betPlacedSource = [payload.betPlacedSource];
  // Kept in the order of the bets, as they are looked up by position below and read again for the
  // betslip's inPlay.
  const properties = bets.map(getBetProperties);

  // The order of the spreads matters: what forBet returns comes last, so an accepted bet can
  // replace the calculated return with its own.
  const betEvents = bets.map((bet, position) => ({
    eventName: eventNames.bet,
    payload: {
      ...betslip,
      ...properties[position],
      betPotentialReturn: returnOf(bet),
      betPlacedSource,
      module,
      ...forBet(bet, position),
    },
  }));
  // A bet that is itself 'mixed' makes a lone betslip 'mixed' as well. Without bets the value is
  // undefined.
  const inPlayTexts = new Set(properties.map(({ inPlay }) => inPlay));
  // A choice that stands in two bets counts once in the betslip's selectionCount, so that number
  // can be below the sum over the bets.
  const choiceIds = bets.flatMap(({ selections }) => selections.map(({ choiceId }) => choiceId));
  const betslipPayload = {
    ...betslip,
    betCount: bets.length,
    module,
    betPlacedSource,
    inPlay: inPlayTexts.size > 1 ? 'mixed' : [...inPlayTexts][0],
    selectionCount: countDistinct(choiceIds),
    ...forBetslip,
  };
  // The betslip's event closes the list, after those of its bets.
  return [...betEvents, { eventName: eventNames.betslip, payload: betslipPayload }];
}

interface ObpSubmitted {
  type: string;
  payload: ObpPlacement;
}

export function onOBPBetslipSubmitted({ type, payload }: ObpSubmitted): BetEvent[] {
  if (type !== 'OBP_BETSLIP_SUBMITTED') return [];
  return createPlacementEvents(payload, { bet: BET_EVENTS.BET_SUBMITTED, betslip: BET_EVENTS.BETSLIP_SUBMITTED });
}

interface ObpFailed {
  type: string;
  /** The errors stand in the order of the bets; the service may leave out the last ones. */
  payload: ObpPlacement & { errors: { resultCode: string }[] };
}

export function onOBPBetslipFailed({ type, payload }: ObpFailed): BetEvent[] {
  if (type !== 'OBP_BETSLIP_FAILED') return [];
  // With the codes OTHER_FAILURE_IN_REQUEST and X for three bets, the betslip gets X. The first
  // bet keeps its own code, the second has X, and the third, left without a code, takes X from the
  // betslip.
  const codes = payload.errors.map(({ resultCode }) => resultCode);
  // The other bets fail only because one did.
  const errorType = codes.find((code) => code !== 'OTHER_FAILURE_IN_REQUEST') ?? codes[0];
  return createPlacementEvents(
    payload,
    { bet: BET_EVENTS.BET_FAILED, betslip: BET_EVENTS.BETSLIP_FAILED },
    (_bet, position) => ({ errorType: codes[position] ?? errorType }),
    { errorType },
  );
}

export function onOBPBetslipSuccess({ type, payload }: ObpSubmitted): BetEvent[] {
  if (type !== 'OBP_BETSLIP_SUCCESS') return [];
  // The return stated for the bet wins over stake times odds, even when it is 0, since only a
  // missing value falls back.
  return createPlacementEvents(
    payload,
    { bet: BET_EVENTS.BET_SUCCESS, betslip: BET_EVENTS.BETSLIP_SUCCESS },
    (bet) => ({
      betId: bet.betId,
      betPotentialReturn: bet.betPotentialReturn ?? returnOf(bet),
      betPlacedDate: getBetPlacedDate(),
    }),
  );
}
