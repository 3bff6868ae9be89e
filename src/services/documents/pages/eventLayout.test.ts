/*
 * Checks the parser for an event's page with small hand-made answers: a full one, and others that
 * lack a layout, have null parts or name an event that isn't attached. The shared `attachments`
 * hold more than the page uses, so the expectations show what is left out, replaced or filled in.
 */
import { expect, test } from 'vitest';
import { layoutEventDocumentParser } from './eventLayout';
import type { PageDocument } from './pageDocuments';

const parse = (response?: object) => layoutEventDocumentParser.parse({ response: response as PageDocument });

const attachments = {
  markets: { '734.1': { marketId: '734.1', eventId: 7 } },
  competitions: { 5: { competitionId: 5, name: 'League', eventTypeId: 1 } },
  events: { 7: { eventId: 7, name: 'A @ B' }, 8: { eventId: 8, name: 'C @ D' } },
  eventTypes: { 12: { eventTypeId: 12 }, 13: { eventTypeId: 13 } },
};

test("keeps the page's own event, the known tabs in their order, and of a card what the page uses", () => {
  const layout = {
    page: { eventId: 7 },
    tabs: { 2: { id: '2', title: 'Game', cards: [{ id: 'a' }], seo: {} }, 3: { id: '3', title: 'Props' } },
    tabsDisplayOrder: [2, 5],
    cards: { a: { id: 'a', type: 'EVENT_CARD', title: 'Lines', links: [] } },
  };
  const page = parse({ layout, attachments });
  expect(page.cards).toEqual({
    a: { id: 'a', type: 'EVENT_CARD', title: 'Lines', display: [], attachmentsFullyLoaded: false },
  });
  expect(page.tabs).toEqual({
    2: { id: '2', title: 'Game', cards: [{ id: 'a' }] },
    3: { id: '3', title: 'Props', cards: [] },
  });
  // 5 names no tab and is dropped; tab 3 is missing from the order and isn't added to it.
  expect(page.tabsDisplayOrder).toEqual([2]);
  expect(page.markets).toMatchObject({ '734.1': { eventId: 7 } });
  // 12 is the first key of `eventTypes` and replaces the competition's own 1.
  expect(page.competitions).toEqual({ 5: { competitionId: 5, name: 'League', eventTypeId: 12 } });
  expect(page.events).toEqual({ 7: { eventId: 7, name: 'A @ B', videoAvailable: false } });
});

test('an answer without a layout is an empty page; a page that names no attached event has none', () => {
  const empty = {
    cards: {},
    tabs: {},
    defaultTab: '',
    tabsDisplayOrder: [],
    page: {},
    markets: {},
    competitions: {},
    events: {},
    marketBlurbs: { competitions: {}, markets: {} },
  };
  expect(parse()).toEqual(empty);
  expect(parse({ attachments })).toEqual(empty);
  // Null has to count as a missing part; default values in a destructuring would cover undefined
  // only.
  const nothing = { markets: null, competitions: null, events: null, eventTypes: null };
  expect(parse({ layout: { cards: null, tabs: null, page: null }, attachments: nothing })).toEqual(empty);
  expect(parse({ layout: { page: { eventId: 9 } }, attachments }).events).toEqual({});
  // With no event type attached, the competition's own 1 isn't used as a fallback.
  expect(
    parse({ layout: {}, attachments: { ...attachments, eventTypes: {} } }).competitions[5]?.eventTypeId,
  ).toBeUndefined();
});
