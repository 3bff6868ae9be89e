/*
 * Answers the faceted search in three steps. The request is checked against a schema, findHits
 * turns its filter into a flat list of hits, and that same list then feeds both the nested facets
 * and the attachments. Facets carry ids while the attachments carry names and details, so building
 * both from one list keeps them in step.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import type { FacetAnswer } from '#/services/search/facetDocuments';
import { readInput } from '../../refusal.ts';
import { findParent, isInPlay } from '../../world/parents.ts';
import type { World } from '../../world/worldTypes.ts';
import { listEvents } from '../content/worldLists.ts';
import { requireApplicationKey, service } from '../service.ts';
import { attach } from '../wire/attachments.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { hasWords } from './words.ts';

/** One find: a competition, an event or a market, with what it belongs to. */
interface Hit {
  /**
   * A hit from a text search is a competition itself, so it lacks the three optional fields; a hit
   * from a list of events lacks just marketId.
   */
  competitionId: number;
  eventTypeId: number;
  eventId?: number;
  marketId?: string;
  inPlay?: boolean;
}

/**
 * Ties the facet types of the request to the fields of a hit. The schema takes its allowed types
 * from these keys, so a new facet needs an entry here and a field in Hit.
 */
const facetKeys = {
  COMPETITION: 'competitionId',
  EVENT_TYPE: 'eventTypeId',
  EVENT: 'eventId',
  MARKET: 'marketId',
  IN_PLAY: 'inPlay',
} as const satisfies Record<string, keyof Hit>;

const facetType = v.picklist(Object.keys(facetKeys) as (keyof typeof facetKeys)[]);
/**
 * The literals and one-item tuples pin down the values that this search handles; a request with
 * another currency, region code or product type doesn't match the schema.
 */
const search = v.object({
  textQuery: v.optional(v.object({ query: v.string(), facetsToSearch: v.tuple([v.literal('COMPETITION')]) })),
  filter: v.object({
    eventTypeIds: v.optional(v.array(v.number())),
    competitionIds: v.optional(v.array(v.number())),
    marketIds: v.optional(v.array(v.string())),
    contentGroup: v.object({ language: v.string(), regionCode: v.literal('NAMERICA') }),
    productTypes: v.tuple([v.literal('SPORTSBOOK')]),
  }),
  facets: v.array(v.object({ type: facetType, next: v.optional(v.object({ type: facetType })) })),
  currencyCode: v.literal('USD'),
});
type Search = v.InferOutput<typeof search>;

/**
 * The first criterion present decides: market ids, then a text, then competition ids. Event types
 * narrow the text search and have no effect on the other two.
 */
function findHits(world: World, { textQuery, filter }: Search): Hit[] {
  const { marketIds, competitionIds, eventTypeIds } = filter;
  if (marketIds) {
    // Markets whose parent event can't be found are left out, since a hit needs the ids of its
    // competition and sport.
    return findOpenMarkets(world, marketIds).flatMap((market) => {
      const parent = findParent(world, market.eventId);
      if (!parent) return [];
      const { competitionId, eventTypeId, eventId } = parent;
      return [{ competitionId, eventTypeId, eventId, marketId: market.marketId, inPlay: isInPlay(world, market) }];
    });
  }
  if (textQuery) {
    return [...world.competitions.values()].filter(
      ({ name, eventTypeId }) => hasWords(name, textQuery.query) && (eventTypeIds?.includes(eventTypeId) ?? true),
    );
  }
  // Without competition ids no event matches, so the hits, and with them the facet values, are
  // empty.
  return listEvents(world, ({ competitionId }) => competitionIds?.includes(competitionId) ?? false).map(
    ({ competitionId, eventTypeId, eventId, phase }) => ({
      competitionId,
      eventTypeId,
      eventId,
      inPlay: phase === 'live',
    }),
  );
}

/** The hits by one of their ids, each group by the next. */
function createFacet(hits: readonly Hit[], { type, next }: Search['facets'][number]): object {
  const key = facetKeys[type];
  // The ?? drops hits that lack the id but keeps an inPlay of false, which || would lose. The set
  // leaves one value per id, in order of first appearance.
  const ids = new Set(hits.flatMap((hit) => hit[key] ?? []));
  // The next facet sees just the hits that share this id. With EVENT_TYPE followed by COMPETITION,
  // each sport lists its own competitions.
  const values = [...ids].map((id) => ({
    key: { [key]: id },
    value: String(id),
    ...(next && {
      next: createFacet(
        hits.filter((hit) => hit[key] === id),
        next,
      ),
    }),
  }));
  return { type, values };
}

function attachHits(world: World, hits: readonly Hit[]): FacetAnswer['attachments'] {
  const { markets } = attach(
    world,
    hits.flatMap(({ marketId }) => marketId ?? []),
  );
  // Hits on several markets of one event repeat its parent here; Object.fromEntries below folds
  // them into one entry, as they share the event id.
  const parents = hits.flatMap(({ eventId }) => (eventId && findParent(world, eventId)) || []);
  const competitions = new Set(hits.flatMap(({ competitionId }) => world.competitions.get(competitionId) ?? []));
  return {
    sportsBookMarkets: Object.fromEntries(
      Object.entries(markets).map(([id, market]) => [id, { ...market, topLevelEventId: market.eventId }]),
    ),
    // The search describes an event in few words: the rest follows from its markets and its competition.
    events: Object.fromEntries(
      parents.map(({ eventId, name, openDate, marketIds: [primaryMarketId] }) => [
        eventId,
        { eventId, name, openDate, primaryMarketId },
      ]),
    ),
    competitions: Object.fromEntries(
      [...competitions].map(({ competitionId, name }) => {
        // The competition's first listed event lends it an event id, which stays undefined when no
        // event is listed.
        const event = listEvents(world, (candidate) => candidate.competitionId === competitionId)[0];
        return [competitionId, { competitionId, name, eventId: event?.eventId }];
      }),
    ),
  };
}

export const facetSearchService = service(HostType.MGA, {
  'POST /api/sports/navigation/facet/v1.0/search': (call) => {
    // The key is checked before the body is read, so a call refused for its key doesn't get as far
    // as the schema.
    requireApplicationKey(call);
    const request = readInput(search, call.body);
    const hits = findHits(call.world, request);
    const facets = request.facets.map((facet) => createFacet(hits, facet));
    return { facets, attachments: attachHits(call.world, hits) };
  },
});
