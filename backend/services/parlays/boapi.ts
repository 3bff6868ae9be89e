/*
 * Answers the home, hub and trending-leg requests for suggested bets. Each handler validates its
 * input, lets findEvents choose events that suit the request and the customer's country, and has
 * the opportunity builders make cards from them. Cards are filtered before toAnswer, which
 * collects attachments for just the cards being sent. Home mixes all kinds, while the hub can also
 * narrow by odds, sport or a single event.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { OpportunitiesAnswer, Opportunity } from '#/services/opportunities/opportunityDocuments';
import { BettingOpportunitySource, BettingOpportunityType } from '#/services/opportunities/vocabulary';
import { commaSeparated, readInput } from '../../refusal.ts';
import { isBlockedIn } from '../../world/book/countryRules.ts';
import { rulesOf } from '../../world/sports/sports.ts';
import type { Side, SportEvent, World } from '../../world/worldTypes.ts';
import { listCompetitions, listEvents, listSports } from '../content/worldLists.ts';
import { toLiveTeam } from '../live/teams.ts';
import { countryOf, liveData, requireRegion, service, type ServiceCall } from '../service.ts';
import { badgeOf } from '../wire/pictures.ts';
import {
  attachAll,
  INFLUENCER_ID,
  listParlays,
  listSameGameParlays,
  listSameGameParlaysPlus,
  listTrendingLegs,
} from './opportunities.ts';

/**
 * The cap also limits the parlays of separate games: nine events give at most two groups of four.
 */
const mostEvents = 9;

const list = v.optional(commaSeparated, '');
/**
 * A missing number stays undefined, so handlers can tell "not asked for" from a real value.
 */
const number = v.optional(v.pipe(v.string(), v.decimal(), v.transform(Number)));
const homeQuery = v.object({
  _ak: v.pipe(v.string(), v.nonEmpty()),
  competitionIds: list,
  source: list,
  types: list,
  withFilters: v.optional(v.string()),
});
const hubQuery = v.object({
  _ak: v.pipe(v.string(), v.nonEmpty()),
  bettingOpportunityType: list,
  eventTypeId: number,
  competitionIds: list,
  fromOdds: number,
  toOdds: number,
  eventId: number,
});
const trending = v.object({
  legs: v.array(v.object({ eventId: v.number(), marketId: v.string(), selectionId: v.number() })),
});

const { PARLAY, SGP, SGP_PLUS } = BettingOpportunityType;
const filters = [
  { type: 'ALL', label: 'All', types: [] },
  { type: PARLAY, label: 'Parlays', types: [PARLAY] },
  { type: SGP, label: 'Same Game Parlays', types: [SGP, SGP_PLUS] },
];
/**
 * Keyed by the same ID that the editors' cards carry as influencerId; the two must agree for a
 * card to find its look.
 */
const influencers = {
  [INFLUENCER_ID]: {
    cardBackground: { fromColor: '#101c4c', toColor: '#2c3e9e' },
    image: {
      'url@1x': badgeOf({ abbreviation: 'QV', colour: '#0a7b8a' }),
      alt: 'Picked by our editors',
      width: 26,
      height: 26,
    },
  },
};

/**
 * An empty list sets no limit: with no types named "SGP" passes, with only "PARLAY" named it does
 * not.
 */
const isOneOf = (names: readonly string[], name: string) => names.length === 0 || names.includes(name);

/** Events that the customer might bet on: the next ones that belong to these competitions, if any are named. */
function findEvents(call: ServiceCall, competitionIds: readonly string[], isWanted: (event: SportEvent) => boolean) {
  // Blocked competitions are dropped before the list is cut to nine, so they don't use up places.
  const country = countryOf(call);
  return listEvents(
    call.world,
    (event) =>
      isWanted(event) &&
      isOneOf(competitionIds, String(event.competitionId)) &&
      !isBlockedIn(country, event.competitionId),
  ).slice(0, mostEvents);
}

/**
 * Each event gives only its first same game parlay, and its index is passed as the turn so that
 * neighbouring cards tell different stories. Parlays may draw on a separate list of events;
 * without one they use the same.
 */
function listAllKinds(world: World, events: readonly SportEvent[], ofParlays = events): Opportunity[] {
  return [
    ...listParlays(world, ofParlays),
    ...events.flatMap((event, index) => listSameGameParlays(world, event, index).slice(0, 1)),
    ...listSameGameParlaysPlus(world, events),
  ];
}

const toAnswer = (world: World, opportunities: Opportunity[], more: Partial<OpportunitiesAnswer> = {}) =>
  liveData({
    popularBettingOpportunities: opportunities,
    attachments: attachAll(world, opportunities),
    influencers,
    ...more,
  } satisfies OpportunitiesAnswer);

/** Its letters lead the name of a team: "WES Gales". */
function toTeamOfGroup(side: Side, { eventTypeId }: SportEvent) {
  // Where the away team is named first, the result is like "WES Gales"; in other team sports it is
  // "WES" alone, and tennis players get no short name.
  const isPlayer = eventTypeId === EventTypeId.TENNIS;
  const name = rulesOf(eventTypeId).isAwayFirst ? ` ${side.shortName}` : '';
  return { ...toLiveTeam(side), shortName: isPlayer ? undefined : `${side.abbreviation}${name}` };
}

/**
 * Groups keep the order of the events, and an event with no same game parlay left gets no group.
 */
function groupByEvent(opportunities: readonly Opportunity[], events: readonly SportEvent[]) {
  return events.flatMap((event) => {
    const { eventId, home, away } = event;
    const own = opportunities.filter((opportunity) => opportunity.type === 'SGP' && opportunity.eventId === eventId);
    if (own.length === 0) return [];
    const bettingOpportunityIds = own.map(({ bettingOpportunityId }) => bettingOpportunityId);
    return [
      { eventId, bettingOpportunityIds, homeTeam: toTeamOfGroup(home, event), awayTeam: toTeamOfGroup(away, event) },
    ];
  });
}

function listCompetitionOptions(world: World, eventTypeId: number | undefined) {
  const sports = eventTypeId === undefined ? listSports(world) : [eventTypeId];
  return sports
    .flatMap((sport) => listCompetitions(world, sport))
    .map(({ competitionId, name }) => ({ id: String(competitionId), competitionIds: [competitionId], text: name }));
}

export const opportunitiesService = service(HostType.BOAPI, {
  'GET /betting-opportunities/home': (call) => {
    requireRegion(call);
    const { world } = call;
    const { competitionIds, source, types, withFilters } = readInput(homeQuery, call.query);
    // The two event lists are cut to nine separately, so a parlay can hold an upcoming game that
    // the first list had no room for.
    const opportunities = listAllKinds(
      world,
      findEvents(call, competitionIds, () => true),
      // Of several games that are on, one pauses every minute: a parlay of them would come and go.
      findEvents(call, competitionIds, ({ phase }) => phase === 'upcoming'),
    ).filter(({ type, isManuallyCreated }) => {
      const origin = isManuallyCreated ? BettingOpportunitySource.MANUAL : BettingOpportunitySource.ORGANIC;
      return isOneOf(types, type) && isOneOf(source, origin);
    });
    return toAnswer(world, opportunities, withFilters === 'true' ? { filters } : {});
  },

  'GET /betting-opportunities/hub': (call) => {
    requireRegion(call);
    const { world } = call;
    const { competitionIds, eventTypeId, eventId, bettingOpportunityType, ...query } = readInput(hubQuery, call.query);
    // Without bounds every price from 1 up passes. Both ends are inclusive: 3 to 10 keeps cards
    // priced at exactly 3 or 10.
    const { fromOdds = 1, toOdds = Infinity } = query;
    const isNextToStart = bettingOpportunityType.includes(BettingOpportunityType.NEXT_TO_START);
    // Naming an event lifts the demand that it be upcoming, so a live game can be opened by its
    // ID. The sport must still match if one is given, and findEvents still applies the country
    // rules.
    const isWanted = (event: SportEvent) =>
      (eventTypeId ?? event.eventTypeId) === event.eventTypeId &&
      // The prices of live games would have moved long before the next answer.
      (eventId === undefined ? event.phase === 'upcoming' : event.eventId === eventId);
    const events = findEvents(call, competitionIds, isWanted);
    // In this mode every same game variant of each event is listed and the requested types are not
    // applied.
    const isByEvent = eventId !== undefined || isNextToStart;
    // MULTIPLE_TYPES is no kind of card, so it must not reach the comparison. If it is the only
    // value asked for, the list becomes empty and all kinds pass.
    const types = bettingOpportunityType.filter((type) => type !== BettingOpportunityType.MULTIPLE_TYPES);
    const all = isByEvent
      ? events.flatMap((event) => listSameGameParlays(world, event))
      : listAllKinds(world, events).filter(({ type }) => isOneOf(types, type));
    const opportunities = all.filter(({ trueOdds }) => trueOdds >= fromOdds && trueOdds <= toOdds);
    return toAnswer(world, opportunities, {
      eventIdGroups: isByEvent ? groupByEvent(opportunities, events) : [],
      filterOptions: { competition: listCompetitionOptions(world, eventTypeId) },
    });
  },

  /** More of the games that the legs are on. */
  'POST /betting-opportunities/trending-legs': (call) => {
    requireRegion(call);
    const { world } = call;
    const { legs } = readInput(trending, call.body);
    const events = findEvents(call, [], ({ eventId }) => legs.some((leg) => leg.eventId === eventId));
    // Takes the event first and returns a test for legs, so that each event is handed only its own
    // legs.
    const isOn =
      ({ eventId }: SportEvent) =>
      (leg: (typeof legs)[number]) =>
        leg.eventId === eventId;
    return toAnswer(
      world,
      events.flatMap((event) => listTrendingLegs(world, event, legs.filter(isOn(event)))),
    );
  },
});
