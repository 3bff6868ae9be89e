import type { ById, CompetitionRecord, EventRecord } from '#/store/content/contentRecords';
import { backFillEventRecords } from './backFill';
import { toCompetitionRecords } from './eventRecords';
import { mapRecords, toMarketRecords, type WireMarket } from './marketRecords';

/** Markets that don't come with a page, and what they belong to. */
export interface LinkedAttachments {
  sportsBookMarkets?: ById<WireMarket & { topLevelEventId?: number }>;
  competitions?: ById<CompetitionRecord & { eventId?: number }>;
  events?: ById<EventRecord>;
}

/** Each record may say by way of another one only which sport and competition it belongs to: links need both. */
export function toLinkedRecords({ sportsBookMarkets = {}, competitions = {}, events }: LinkedAttachments) {
  const competitionIds = new Map(
    Object.values(competitions).flatMap((known) => (known?.eventId ? [[known.eventId, known.competitionId]] : [])),
  );
  const markets = mapRecords(sportsBookMarkets, (market) => ({
    ...market,
    competitionId: market.competitionId ?? competitionIds.get(market.topLevelEventId ?? 0),
  }));
  const sports = new Map(Object.values(markets).map((market) => [market?.competitionId, market?.eventTypeId]));
  return {
    markets: toMarketRecords(markets),
    events: backFillEventRecords(markets, events),
    competitions: mapRecords(toCompetitionRecords(competitions), (competition) => ({
      ...competition,
      eventTypeId: competition.eventTypeId ?? sports.get(competition.competitionId),
    })),
  };
}
