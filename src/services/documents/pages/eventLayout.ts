import type { ById, EventRecord } from '#/store/content/contentRecords';
import { toCompetitionRecords, toEventRecords } from '../records/eventRecords';
import { mapRecords, toMarketRecords } from '../records/marketRecords';
import { NO_BLURBS, type PageDocument } from './pageDocuments';

/** Only the event of that id; an empty record when it isn't there. */
function filterEventRecordsById(events: ById<EventRecord>, eventId: number | undefined): ById<EventRecord> {
  const event = eventId === undefined ? undefined : events[eventId];
  return event ? { [String(eventId)]: event } : {};
}

function parse({ response: document }: { response?: PageDocument }) {
  const layout = document?.layout ?? {};
  const { markets, competitions, events, eventTypes } = (document?.layout && document.attachments) ?? {};
  const [eventType] = Object.values(eventTypes ?? {});
  const tabs = mapRecords(layout.tabs ?? {}, ({ id, title, cards }) => ({
    id,
    title,
    // The page's own cards are records by id: an empty one may stand here, too.
    cards: Array.isArray(cards) ? cards : [],
  }));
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
    markets: toMarketRecords(markets ?? {}),
    competitions: mapRecords(toCompetitionRecords(competitions ?? {}), (competition) => ({
      ...competition,
      eventTypeId: eventType?.eventTypeId,
    })),
    events: filterEventRecordsById(toEventRecords(events ?? {}), layout.page?.eventId),
    marketBlurbs: { ...NO_BLURBS, ...layout.marketBlurbs },
  };
}

/** Turns the answer for an event's page into what the page works with. */
export const layoutEventDocumentParser = { parse };
export type EventLayout = ReturnType<typeof parse>;
