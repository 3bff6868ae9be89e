/*
 * Turns an answer of opportunities into cards whose legs are all present, and hands on the filters
 * and groups that came with them. One source of records is made from the attachments; each
 * opportunity then goes through the switch on its type to a transform, which maps the legs and
 * passes them to a check for completeness. An error thrown on the way costs that one card, because
 * buildCards catches and logs it. Undefined instead leaves a card out without a log entry.
 */
import { Flag } from '#/config/flags/flag';
import type { EventRecord } from '#/store/content/contentRecords';
import { entriesWith } from '../documents/readAnswer';
import { buildCards, type DeveloperLog, type OpportunityModule } from './buildCards';
import { type CardSource, createCardSource, lineOf, pricesOf, toCardBase, toWinOf } from './cardSource';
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
import { getSportsIcon } from '#/config/sports/sportsIcons';

/**
 * Gives undefined when the market no longer has the selection, and throws when the market's record
 * is missing. Both end up costing the card, as callers require all legs.
 */
function mapParlaySelection(source: CardSource, selection: OpportunitySelection, event: EventRecord) {
  const found = source.findRunner(selection);
  if (!found) return undefined;
  const { market, runner } = found;
  return {
    ...pricesOf(runner),
    ...lineOf(runner),
    selectionId: runner.selectionId,
    marketId: market.marketId,
    eventId: event.eventId,
    eventTypeId: event.eventTypeId,
    eventName: event.name,
    displayEventName: selection.abbreviatedEventNameLong || event.name,
    marketLevel: market.marketLevels?.[0],
    eventTime: market.marketTime,
    isSelectionEditable: Boolean(selection.isSelectionEditable),
    selectionName: selection.preferredRunnerName || runner.runnerName,
    marketName: selection.preferredMarketName || market.marketName,
    teamLogo: selection.teamLogo,
    sportsIcon: getSportsIcon(event.eventTypeId),
    abbreviatedEventNameShort: selection.abbreviatedEventNameShort,
    abbreviatedEventNameLong: selection.abbreviatedEventNameLong,
  };
}

/** With the names that the catalogue has for market and runner. */
function mapSelectionOfEvent(source: CardSource, selection: OpportunitySelection, event: EventRecord) {
  const found = source.findRunner(selection);
  if (!found) return undefined;
  const { market, runner } = found;
  return {
    ...lineOf(runner),
    selectionId: selection.selectionId,
    marketId: selection.marketId,
    isSelectionEditable: selection.isSelectionEditable,
    selectionName: runner.runnerName,
    marketName: market.marketName,
    teamLogo: selection.teamLogo,
    sportsIcon: getSportsIcon(event.eventTypeId),
  };
}

/**
 * The preferred names replace the catalogue's. An empty name counts as none: with "" the runner's
 * own name stays.
 */
function mapSgpSelection(source: CardSource, selection: OpportunitySelection, event: EventRecord) {
  const leg = mapSelectionOfEvent(source, selection, event);
  return (
    leg && {
      ...leg,
      selectionName: selection.preferredRunnerName || leg.selectionName,
      marketName: selection.preferredMarketName || leg.marketName,
    }
  );
}

/**
 * Keeps the catalogue's names, unlike mapSgpSelection, and takes the short event name from the
 * group, not from the selection.
 */
function mapSgpPlusSgpSelection(
  source: CardSource,
  selection: OpportunitySelection,
  event: EventRecord,
  { abbreviatedEventNameShort }: SameGameGroup,
) {
  const leg = mapSelectionOfEvent(source, selection, event);
  return leg && { ...leg, abbreviatedEventNameShort };
}

/**
 * Turns a leg that is gone into an error, so that buildCards reports the card and leaves it out.
 * Of two legs with one undefined, one is known, and 1 < 2 throws. An empty list passes, and is
 * dealt with by the caller of toCard.
 */
function complete<Leg>(legs: readonly (Leg | undefined)[], message: string): Leg[] {
  const known = legs.filter((leg) => leg !== undefined);
  if (known.length < legs.length) throw new Error(message);
  return known;
}

/** What parlays and same game parlays have in common. */
const toPlainCard = (source: CardSource, opportunity: ParlayOpportunity | SameGameOpportunity) => ({
  ...toCardBase(opportunity),
  isEditable: Boolean(opportunity.isEditable),
  narrative: opportunity.narrative,
  toWin: toWinOf(opportunity),
  americanOdds: opportunity.americanOdds,
  decimalOdds: opportunity.decimalOdds,
  influencerCard: source.influencerOf(opportunity),
});

function transformParlay(source: CardSource, opportunity: ParlayOpportunity) {
  // The legs may each be of another event, so the event is looked up per selection.
  const legs = opportunity.selections.map((selection) =>
    mapParlaySelection(source, selection, source.eventOf(selection)),
  );
  const selections = complete(legs, 'Incomplete parlay due to missing parlay selection');
  return { type: opportunity.type, ...toPlainCard(source, opportunity), selections };
}

function transformSameGameParlay(source: CardSource, opportunity: SameGameOpportunity) {
  const event = source.eventOf(opportunity);
  // All legs share the one event found above; it is needed here for the sports icon.
  const legs = opportunity.selections.map((selection) => mapSgpSelection(source, selection, event));
  return {
    type: opportunity.type,
    ...toPlainCard(source, opportunity),
    ...source.levelAndTimeOf(opportunity),
    selections: complete(legs, 'Incomplete sgp due to missing sgp selection'),
    eventId: opportunity.eventId,
    eventName: event.name,
    eventTypeId: event.eventTypeId,
    competitionName: source.competitionOf(opportunity).name,
    abbreviatedEventNameShort: opportunity.abbreviatedEventNameShort,
    abbreviatedEventNameLong: opportunity.abbreviatedEventNameLong,
    homeTeam: opportunity.homeTeam,
    awayTeam: opportunity.awayTeam,
  };
}

/** Its price is that of all legs. */
const INCOMPLETE_PLUS = 'Incomplete sgp plus due to missing selection';

function toSingleMember(source: CardSource, selection: OpportunitySelection & { type: 'PARLAY' }) {
  // Event and competition are looked up before the leg, so a missing record throws its own message
  // and not the one for a missing selection.
  const event = source.eventOf(selection);
  const competitionName = source.competitionOf(event).name;
  const leg = mapParlaySelection(source, selection, event);
  return leg && { type: selection.type, ...leg, competitionName };
}

/**
 * An incomplete group throws through the whole plus: the group isn't dropped on its own, as the
 * other members would then stand under a price that includes it.
 */
function toGroupMember(source: CardSource, group: SameGameGroup) {
  const event = source.eventOf(group);
  return {
    type: group.type,
    bettingOpportunityId: group.bettingOpportunityId,
    eventId: group.eventId,
    americanOdds: group.americanOdds,
    decimalOdds: group.decimalOdds,
    trueOdds: group.trueOdds,
    abbreviatedEventNameShort: group.abbreviatedEventNameShort,
    abbreviatedEventNameLong: group.abbreviatedEventNameLong,
    competitionName: source.competitionOf(group).name,
    eventName: event.name,
    eventTypeId: event.eventTypeId,
    ...source.levelAndTimeOf(group),
    selections: complete(
      group.selections.map((selection) => mapSgpPlusSgpSelection(source, selection, event, group)),
      INCOMPLETE_PLUS,
    ),
  };
}

function transformSameGameParlayPlus(source: CardSource, opportunity: SameGamePlusOpportunity) {
  type Member = NonNullable<ReturnType<typeof toSingleMember>> | ReturnType<typeof toGroupMember>;
  return {
    type: opportunity.type,
    ...toCardBase(opportunity),
    winAmount: toWinOf(opportunity),
    decimalOdds: opportunity.decimalOdds,
    combinedAmericanOdds: opportunity.americanOdds,
    combinedDecimalOdds: opportunity.decimalOdds,
    selections: complete(
      opportunity.selections.map((member): Member | undefined => {
        // A member of an unknown type becomes undefined and so counts as a missing leg, which
        // rejects the card.
        if (member.type === 'PARLAY') return toSingleMember(source, member);
        return member.type === 'SGP' ? toGroupMember(source, member) : undefined;
      }),
      INCOMPLETE_PLUS,
    ),
  };
}

/**
 * Derived from the transforms, so a field added to one of them reaches the readers of the cards
 * without a second declaration.
 */
export type BettingOpportunity =
  | ReturnType<typeof transformParlay>
  | ReturnType<typeof transformSameGameParlay>
  | ReturnType<typeof transformSameGameParlayPlus>;

function toCard(
  source: CardSource,
  opportunity: Opportunity,
  module: OpportunityModule,
): BettingOpportunity | undefined {
  switch (opportunity.type) {
    case 'PARLAY':
      return transformParlay(source, opportunity);
    case 'SGP':
      return transformSameGameParlay(source, opportunity);
    case 'SGP_PLUS':
      // Legacy passes without reading the flag. In the new module the flag is asked for each plus,
      // and when it is off the card is left out without a log entry.
      return module === 'legacy' || QVFeatureFlags.get(Flag.QUELTS_POPULAR_MODULE_SGP_PLUS)
        ? transformSameGameParlayPlus(source, opportunity)
        : undefined;
    default:
      return undefined;
  }
}

export interface BettingOpportunitiesResult {
  /** Null, like all the rest, where the answer has none. */
  bettingOpportunities: BettingOpportunity[] | null;
  attachments: OpportunityAttachments | null;
  filters: unknown;
  /** Of the parlay hub: which of them are on the same game. */
  eventIdGroups?: EventIdGroup[];
  /** Of the parlay hub: what its filters offer. */
  filterOptions?: OpportunityFilterOptions;
}

/** They stay in the store: odd ones would keep the hub down after the service is well again. */
const readFilterOptions = ({ competition, ...others }: OpportunityFilterOptions): OpportunityFilterOptions => ({
  ...others,
  ...(Array.isArray(competition) && { competition: entriesWith(competition, 'id', 'competitionIds', 'text') }),
});

/**
 * Nulls stand for an answer without cards, while groups and filter options are keys that may be
 * absent altogether. The module defaults to new, so a caller for the hub must name legacy, or its
 * plus cards depend on the flag.
 */
export function transformBettingOpportunities(
  {
    popularBettingOpportunities: opportunities,
    attachments,
    influencers,
    filters,
    eventIdGroups,
    filterOptions,
  }: OpportunitiesAnswer,
  analytics: DeveloperLog,
  module: OpportunityModule = 'new',
): BettingOpportunitiesResult {
  // Read before the check below, so that the options are handed on even when there are no cards.
  // Without options this is undefined, and spreading it adds no key.
  const options = filterOptions && { filterOptions: readFilterOptions(filterOptions) };
  // An empty list counts as no answer too, so a result from here has null where the path below
  // could give an empty array, which happens when all cards are left out.
  if (!opportunities?.length || !attachments) {
    return { bettingOpportunities: null, attachments: null, filters: null, ...options };
  }
  // Shared by all cards of this answer; a lookup that fails for one of them changes nothing for
  // the next.
  const source = createCardSource(attachments, influencers);
  // The check on legs comes after toCard because a parlay with an empty list passes complete.
  // Undefined from toCard falls through the same expression.
  const build = (opportunity: Opportunity) => {
    const card = toCard(source, opportunity, module);
    // Without a leg there is nothing to bet on.
    return card?.selections.length ? card : undefined;
  };
  // Groups are copied only if the answer has them, so their key is absent otherwise; filters
  // become null instead.
  return {
    bettingOpportunities: buildCards(opportunities, build, analytics, module),
    attachments,
    filters: filters ?? null,
    ...(eventIdGroups && { eventIdGroups: entriesWith(eventIdGroups, 'eventId', 'bettingOpportunityIds') }),
    ...options,
  };
}
