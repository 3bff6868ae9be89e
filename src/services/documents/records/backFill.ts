import type { ById, CompetitionRecord, EventRecord } from '#/store/content/contentRecords';
import { toCompetitionRecords, toEventRecords } from './eventRecords';
import type { WireMarket } from './marketRecords';

type Markets = ById<WireMarket> | undefined;

/** The first market of each parent. One pass: pages hold hundreds of markets. */
function indexMarkets(markets: Markets, parentOf: (market: WireMarket) => number | undefined) {
  const firstMarkets = new Map<number, WireMarket>();
  for (const market of Object.values(markets ?? {})) {
    const parent = market && parentOf(market);
    if (parent !== undefined && !firstMarkets.has(parent)) firstMarkets.set(parent, market as WireMarket);
  }
  return firstMarkets;
}

function completeCompetitions(
  markets: Markets,
  competitions: ById<CompetitionRecord> | undefined,
  complete: (market: WireMarket) => object,
): ById<CompetitionRecord> {
  const firstMarkets = indexMarkets(markets, ({ competitionId }) => competitionId);
  const completed = Object.entries(competitions ?? {}).flatMap(([id, competition]) => {
    const market = competition && firstMarkets.get(competition.competitionId);
    return market ? [[id, { ...competition, ...complete(market) }] as const] : [];
  });
  return toCompetitionRecords(Object.fromEntries(completed));
}

/** Competitions learn their sport from their markets; one without a market has nothing to show and is left out. */
export const backFillCompetitionRecords = (markets: Markets, competitions: ById<CompetitionRecord> | undefined) =>
  completeCompetitions(markets, competitions, ({ eventTypeId }) => ({ eventTypeId }));

/** The live page's competitions also know an event of theirs. */
export const buildCompetitionRecords = (markets: Markets, competitions: ById<CompetitionRecord> | undefined) =>
  completeCompetitions(markets, competitions, ({ eventId, eventTypeId }) => ({ eventId, eventTypeId }));

/** Events learn from their markets what they don't say themselves; events without a market stay. */
export function backFillEventRecords(markets: Markets, events: ById<EventRecord> | undefined): ById<EventRecord> {
  const firstMarkets = indexMarkets(markets, ({ eventId }) => eventId);
  const completed = Object.entries(events ?? {}).flatMap(([id, event]) => {
    if (!event) return [];
    const market = firstMarkets.get(event.eventId);
    return [
      [
        id,
        {
          ...event,
          eventTypeId: event.eventTypeId ?? market?.eventTypeId,
          competitionId: event.competitionId ?? market?.competitionId,
          inPlay: event.inPlay ?? market?.inPlay,
        },
      ] as const,
    ];
  });
  return toEventRecords(Object.fromEntries(completed));
}
