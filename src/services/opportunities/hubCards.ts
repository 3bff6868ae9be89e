/*
 * Turns the opportunities of an answer into plain card objects by joining their ids with the
 * records in the answer's attachments. The transform at the end makes one source of those records,
 * and a switch on the opportunity's type picks the parlay, same game or plus transform, which map
 * their legs through shared helpers. Two kinds of gap are told apart: a missing record throws and
 * costs the whole card, while a selection that has left its market merely drops out of the card's
 * legs.
 */
import { isNative } from '#/config/platform/platformChecks';
import type { EventRecord } from '#/store/content/contentRecords';
import { entriesWith } from '../documents/readAnswer';
import { buildCards, type DeveloperLog } from './buildCards';
import { type CardSource, createCardSource, lineOf, pricesOf, toCardBase, toWinOf } from './cardSource';
import { attemptAbbreviatedEventNameForBO } from './eventTeams';
import type {
  EventIdGroup,
  OpportunitiesAnswer,
  Opportunity,
  OpportunityAttachments,
  OpportunityFilterOptions,
  OpportunitySelection,
  ParlayOpportunity,
  SameGameGroup,
  SameGameOpportunity,
  SameGamePlusOpportunity,
} from './opportunityDocuments';

// The cards of the parlay hub, the event page and the betslip's trending legs. Their lists of names and ids are joined
// by commas, as analytics reports them.

/** What every leg has; nothing once the market no longer has the selection. */
function mapSelection(source: CardSource, selection: OpportunitySelection) {
  // A missing market throws here, whereas a market without this selectionId gives undefined, so
  // callers need to handle only the second case.
  const found = source.findRunner(selection);
  if (!found) return undefined;
  const { market, runner } = found;
  return {
    ...pricesOf(runner),
    ...lineOf(runner),
    selectionId: selection.selectionId,
    marketId: selection.marketId,
    selectionName: runner.runnerName,
    marketName: market.marketName,
    isLive: market.inPlay,
  };
}

/**
 * The caller looks up the event, which can throw, before it is known whether the leg still exists.
 */
export function mapParlaySelection(source: CardSource, selection: OpportunitySelection, event: EventRecord) {
  const leg = mapSelection(source, selection);
  if (!leg) return undefined;
  // This lookup can't fail: findRunner has already found the same market for the leg above.
  const { marketLevels, marketTime } = source.marketOf(selection);
  return {
    ...leg,
    isSelectionEditable: Boolean(selection.isSelectionEditable),
    displayEventName: attemptAbbreviatedEventNameForBO(event.name, selection.homeTeam, selection.awayTeam),
    eventName: event.name,
    eventTypeId: event.eventTypeId,
    eventId: event.eventId,
    eventTime: marketTime,
    marketLevel: marketLevels?.[0],
  };
}

/**
 * A leg of a same game bet carries no event, as its card or group tells that once. The editable
 * mark is passed on as it came and may be undefined, while mapParlaySelection makes it a boolean.
 */
export function mapSgpSelection(source: CardSource, selection: OpportunitySelection) {
  const leg = mapSelection(source, selection);
  return leg && { ...leg, isSelectionEditable: selection.isSelectionEditable };
}

/** Of all selections, also of those that are gone. */
export function getParlaySelectionsDetails(source: CardSource, selections: readonly OpportunitySelection[]) {
  // Only the market record is needed, not the runner. One missing market throws and so costs the
  // whole parlay.
  const markets = selections.map((selection) => source.marketOf(selection));
  // The lists keep the order of the selections, so the same place in each belongs to the same leg.
  // An undefined value joins as an empty place: true and undefined become "true,".
  return {
    competition: selections.map((selection) => source.competitionOf(selection).name).join(','),
    eventIds: selections.map(({ eventId }) => eventId).join(','),
    eventNames: selections.map((selection) => source.eventOf(selection).name).join(','),
    marketIds: selections.map(({ marketId }) => marketId).join(','),
    marketNames: markets.map(({ marketName }) => marketName).join(','),
    inPlay: markets.map(({ inPlay }) => inPlay).join(','),
  };
}

type SameGameLeg = NonNullable<ReturnType<typeof mapSgpSelection>>;

/**
 * Works on mapped legs, not on raw selections, so a selection that is gone is absent here too. Of
 * three selections with one gone, marketIds holds two ids, where getParlaySelectionsDetails gives
 * three.
 */
export const getSgpSelectionsDetails = (legs: readonly SameGameLeg[]) => ({
  marketIds: legs.map(({ marketId }) => marketId).join(','),
  marketNames: legs.map(({ marketName }) => marketName).join(','),
  inPlay: legs.map(({ isLive }) => isLive).join(','),
});

export function transformParlay(source: CardSource, opportunity: ParlayOpportunity) {
  // The joined lists cover all selections but the legs only those still on the market, so a place
  // in marketIds need not match the same index in selections.
  return {
    type: opportunity.type,
    ...toCardBase(opportunity),
    ...getParlaySelectionsDetails(source, opportunity.selections),
    isEditable: Boolean(opportunity.isEditable),
    narrative: opportunity.narrative,
    toWin: toWinOf(opportunity),
    combinedAmericanOdds: opportunity.americanOdds,
    combinedDecimalOdds: opportunity.decimalOdds,
    influencerCard: source.influencerOf(opportunity),
    selections: opportunity.selections.flatMap(
      (selection) => mapParlaySelection(source, selection, source.eventOf(selection)) ?? [],
    ),
  };
}

export function transformSameGameParlay(source: CardSource, opportunity: SameGameOpportunity, rank: number) {
  const event = source.eventOf(opportunity);
  // Mapped before the card is put together, because the joined lists are made from the surviving
  // legs as well.
  const selections = opportunity.selections.flatMap((selection) => mapSgpSelection(source, selection) ?? []);
  return {
    type: opportunity.type,
    ...toCardBase(opportunity),
    ...getSgpSelectionsDetails(selections),
    ...source.levelAndTimeOf(opportunity),
    /** The place in the answer, from 0. */
    rank,
    isEditable: Boolean(opportunity.isEditable),
    narrative: opportunity.narrative,
    winAmount: toWinOf(opportunity),
    americanOdds: opportunity.americanOdds,
    decimalOdds: opportunity.decimalOdds,
    influencerCard: source.influencerOf(opportunity),
    eventId: opportunity.eventId,
    eventName: event.name,
    eventTypeId: event.eventTypeId,
    competitionName: source.competitionOf(opportunity).name,
    homeTeam: opportunity.homeTeam,
    awayTeam: opportunity.awayTeam,
    selections,
  };
}

function toSingleMember(source: CardSource, selection: OpportunitySelection & { type: 'PARLAY' }) {
  const event = source.eventOf(selection);
  // A single leg finds its competition through its event's record; a group brings a competitionId
  // of its own.
  const competitionName = source.competitionOf(event).name;
  const leg = mapParlaySelection(source, selection, event);
  return leg && { type: selection.type, ...leg, competitionName };
}

function toGroupMember(source: CardSource, group: SameGameGroup) {
  const event = source.eventOf(group);
  // Legs that are gone are dropped, but the group itself stays, so this function has no undefined
  // result.
  const selections = group.selections.flatMap((selection) => mapSgpSelection(source, selection) ?? []);
  return {
    type: group.type,
    ...getSgpSelectionsDetails(selections),
    displayEventName: attemptAbbreviatedEventNameForBO(event.name, group.homeTeam, group.awayTeam),
    eventName: event.name,
    competitionName: source.competitionOf(group).name,
    eventTypeId: event.eventTypeId,
    eventId: group.eventId,
    marketLevel: source.levelAndTimeOf(group).marketLevel,
    americanOdds: group.americanOdds,
    decimalOdds: group.decimalOdds,
    selections,
  };
}

export function transformSameGameParlayPlus(source: CardSource, opportunity: SameGamePlusOpportunity) {
  // Names both shapes a member can take, so that the callback below can return either one, or an
  // empty array for none.
  type Member = NonNullable<ReturnType<typeof toSingleMember>> | ReturnType<typeof toGroupMember>;
  return {
    type: opportunity.type,
    ...toCardBase(opportunity),
    winAmount: toWinOf(opportunity),
    combinedAmericanOdds: opportunity.americanOdds,
    combinedDecimalOdds: opportunity.decimalOdds,
    selections: opportunity.selections.flatMap((member): Member | [] => {
      // An empty array vanishes in flatMap, so a leg that is gone leaves no hole in the list.
      if (member.type === 'PARLAY') return toSingleMember(source, member) ?? [];
      return member.type === 'SGP' ? toGroupMember(source, member) : [];
    }),
  };
}

export type HubOpportunity =
  | ReturnType<typeof transformParlay>
  | ReturnType<typeof transformSameGameParlay>
  | ReturnType<typeof transformSameGameParlayPlus>;

function toCard(source: CardSource, opportunity: Opportunity, rank: number): HubOpportunity | undefined {
  switch (opportunity.type) {
    case 'PARLAY':
      return transformParlay(source, opportunity);
    case 'SGP':
      return transformSameGameParlay(source, opportunity, rank);
    case 'SGP_PLUS':
      return transformSameGameParlayPlus(source, opportunity);
    default:
      // Other kinds can still arrive at run time. For undefined buildCards leaves the card out
      // without a log entry, since it reports only what is thrown.
      return undefined;
  }
}

export type HubEventGroup = EventIdGroup & Pick<EventRecord, 'openDate'> & { eventName?: string };

export interface HubOpportunitiesResult {
  /** Null where the answer has no list or no attachments. */
  bettingOpportunities: HubOpportunity[] | null;
  attachments: OpportunityAttachments | null;
  /** Only in the app. */
  eventIdGroups?: HubEventGroup[];
  filterOptions?: OpportunityFilterOptions;
}

/** Throws when a group's event is missing: without it the list has no headers. */
export function transformBettingOpportunities(
  answer: OpportunitiesAnswer,
  analytics: DeveloperLog,
): HubOpportunitiesResult {
  const { popularBettingOpportunities: opportunities, attachments, influencers, filterOptions } = answer;
  // An empty list of opportunities passes this check and gives an empty array, not null. The
  // filter options are handed on even without cards.
  if (!opportunities || !attachments) return { bettingOpportunities: null, attachments: null, filterOptions };
  const source = createCardSource(attachments, influencers);
  const build = (opportunity: Opportunity, index: number) => toCard(source, opportunity, index);
  // Runs outside buildCards, which catches only errors of single cards, so an error here ends the
  // whole transform.
  const addEvent = (group: EventIdGroup): HubEventGroup => {
    const { name: eventName, openDate } = source.eventOf(group);
    return { ...group, eventName, openDate };
  };
  return {
    bettingOpportunities: buildCards(opportunities, build, analytics, 'legacy'),
    attachments,
    eventIdGroups:
      isNative && answer.eventIdGroups
        ? entriesWith(answer.eventIdGroups, 'eventId', 'bettingOpportunityIds').map(addEvent)
        : undefined,
    filterOptions,
  };
}
