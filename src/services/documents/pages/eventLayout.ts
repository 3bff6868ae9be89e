import type { ById, CompetitionRecord, EventRecord, MarketRecord } from '#/store/content/contentRecords';
import { toCompetitionRecords, toEventRecords } from '../records/eventRecords';
import { mapRecords, toMarketRecords, type WireMarket } from '../records/marketRecords';
import { NO_BLURBS, type PageDocument } from './pageDocuments';

/** Only the event of that id; an empty record when it isn't there. */
export function filterEventRecordsById(events: ById<EventRecord>, eventId: number | undefined): ById<EventRecord> {
  const event = eventId === undefined ? undefined : events[eventId];
  return event ? { [String(eventId)]: event } : {};
}

type Convert<Wire, Result = Wire> = (records: ById<Wire>) => ById<Result>;

export function layoutEventDocumentParserInternal(
  document: PageDocument | undefined,
  toMarkets: Convert<WireMarket, MarketRecord>,
  toCompetitions: Convert<CompetitionRecord>,
  toEvents: Convert<EventRecord>,
  filterEvents: typeof filterEventRecordsById,
) {
  const layout = document?.layout ?? {};
  const { markets, competitions, events, eventTypes } = (document?.layout && document.attachments) ?? {};
  const [eventType] = Object.values(eventTypes ?? {});
  const tabs = mapRecords(layout.tabs ?? {}, ({ id, title, cards = [] }) => ({ id, title, cards }));
  return {
    cards: mapRecords(layout.cards ?? {}, ({ id, type, title, display, attachmentsFullyLoaded }) => ({
      id,
      type,
      title,
      display: display ?? [],
      attachmentsFullyLoaded: attachmentsFullyLoaded ?? false,
    })),
    tabs,
    defaultTab: layout.defaultTab ?? '',
    tabsDisplayOrder: layout.tabsDisplayOrder?.filter((id) => Object.hasOwn(tabs, id)) ?? [],
    page: layout.page ?? {},
    markets: toMarkets(markets ?? {}),
    competitions: mapRecords(toCompetitions(competitions ?? {}), (competition) => ({
      ...competition,
      eventTypeId: eventType?.eventTypeId,
    })),
    events: filterEvents(toEvents(events ?? {}), layout.page?.eventId),
    marketBlurbs: { ...NO_BLURBS, ...layout.marketBlurbs },
  };
}

/** Turns the answer for an event's page into what the page works with. */
export const layoutEventDocumentParser = {
  parse: ({ response }: { response?: PageDocument }) =>
    layoutEventDocumentParserInternal(
      response,
      toMarketRecords,
      toCompetitionRecords,
      toEventRecords,
      filterEventRecordsById,
    ),
};
export type EventLayout = ReturnType<typeof layoutEventDocumentParser.parse>;
