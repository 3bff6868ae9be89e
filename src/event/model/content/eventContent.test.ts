/*
 * Checks the event page's reducer from the outside: documents go through the real parser, the
 * actions run in order from an empty state, and the resulting record of event 5 is compared.
 * `open` builds a document action from a short description of tabs, `reduce` runs the actions, and
 * `rowsOf` turns a tab's rows into short strings. Each call of `reduce` starts afresh, so no
 * record passes from one expectation to the next.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { type CardType, MarketLayoutTemplate } from '#/services/documents/content';
import { betOf } from '#/my-bets/model/testBets';
import { layoutEventDocumentParser } from '#/services/documents/pages/eventLayout';
import { type EventContentOptions, eventContentReceived } from '#/store/content/contentActions';
import type { MarketRecord } from '#/store/content/contentRecords';
import type { RootState } from '#/store/storeTypes';
import { marketOf } from '#/testing/marketRecords';
import { createGetIsFirstMarketOnDefaultTab } from '../eventRecordSelectors';
import { eventContentActions as actions, eventContentReducer } from './eventContentSlice';

createTestFlags();

/**
 * Without prices the two runners give way to a single one that has no odds, which is what makes
 * the reducer hold a place for the market.
 */
const market = (marketId: string, isPriced = true): MarketRecord => {
  const record = { ...marketOf(marketId, { selectionId: 1 }, { selectionId: 2 }), marketName: `Market ${marketId}` };
  return isPriced ? record : { ...record, runners: [{ selectionId: 1 }] };
};

interface Tab {
  title: string;
  markets?: MarketRecord[];
  type?: CardType;
  /** The markets share a name. */
  isOneGroup?: boolean;
}

/**
 * A tab's id also serves as the id of its one card. Leaving `markets` out means that the card's
 * attachments haven't loaded; an empty list means that they have and that there are none.
 */
function open(tabs: Record<string, Tab>, options: EventContentOptions = {}) {
  const entries = Object.entries(tabs);
  const markets = entries.flatMap((entry) => entry[1].markets ?? []);
  const document = layoutEventDocumentParser.parse({
    response: {
      layout: {
        page: { eventId: 5 },
        marketBlurbs: { competitions: {}, markets: { 9: ['Overtime counts'] } },
        tabs: Object.fromEntries(entries.map(([id, { title }]) => [id, { id, title, cards: [{ id }] }])),
        tabsDisplayOrder: entries.map(([id]) => id),
        cards: Object.fromEntries(
          entries.map(([id, { markets: ofTab, type = 'EVENT_CARD', isOneGroup }]) => {
            const ids = ofTab?.map(({ marketId }) => marketId);
            // Markets 1 and 2 give one row with both ids as a group, else two rows with one id
            // each.
            const groups = isOneGroup && ids ? [ids] : ids?.map((marketId) => [marketId]);
            const rows = groups?.map((marketIds) => ({ eventId: 5, marketIds }));
            const display = [{ marketLayoutTemplate: MarketLayoutTemplate.HeadToHead, rows }];
            return [id, { id, type, display, attachmentsFullyLoaded: ofTab !== undefined }];
          }),
        ),
      },
      attachments: { markets: Object.fromEntries(markets.map((record) => [record.marketId, record])) },
    },
  });
  return eventContentReceived(options)(document);
}

/**
 * The reducer is first run with undefined to get its initial state; 5 is the event id that `open`
 * writes into each document.
 */
const reduce = (...given: UnknownAction[]) =>
  given.reduce(eventContentReducer, eventContentReducer(undefined, { type: '' }))[5];
const rowsOf = (record: ReturnType<typeof reduce>, title: string) =>
  record?.displayDataPerPill[title]?.listData.map(({ type, id }) => `${type} ${id}`);

const lines = { title: 'Game Lines', markets: [market('1'), market('2')] };

test('a tab has its markets, or says that there are none, or that they are on their way', () => {
  const record = reduce(open({ a: lines, b: { title: 'Totals', markets: [] }, c: { title: 'Props' } }));
  expect(rowsOf(record, 'Game Lines')).toEqual([
    'PILL a',
    'MARKET_NAME a-1',
    'MARKET_HEADER a-1-layout-header',
    'MARKET a-1-layout',
    'MARKET_NAME a-2',
    'MARKET_HEADER a-2-layout-header',
    'MARKET a-2-layout',
  ]);
  expect(rowsOf(record, 'Totals')).toEqual(['PILL b', 'EMPTY_SECTION b-emptysection', 'SPACER b-emptysection-spacer']);
  expect(rowsOf(record, 'Props')?.[1]).toBe('UNRESOLVED_MARKET_NAME c-unresolvedmarkets');

  // The second document has no attachments for tab a, so its seven rows and the ids 1 and 2 stay,
  // while tab c adds 3.
  const later = reduce(
    open({ a: lines }),
    open({ a: { title: 'Game Lines' }, c: { title: 'Props', markets: [market('3')] } }),
  );
  expect(rowsOf(later, 'Game Lines')).toHaveLength(7);
  expect(later).toMatchObject({ allMarketIds: ['1', '2', '3'], selectedTab: 'a' });
});

test('a closed market leaves with its name; a tab of quick bets isn’t empty without markets', () => {
  const close = (...marketIds: string[]) => actions.marketClosedInEvent({ eventId: 5, marketIds });
  const page = open({ a: lines, q: { title: 'Quick Bets', markets: [], type: 'QUICK_BETS' } });
  expect(rowsOf(reduce(page, close('1')), 'Game Lines')).toEqual([
    'PILL a',
    'MARKET_NAME a-2',
    'MARKET_HEADER a-2-layout-header',
    'MARKET a-2-layout',
  ]);
  // Both markets stand under one name here, so the name stays while market 2 is open.
  const group = open({ a: { ...lines, isOneGroup: true } });
  expect(rowsOf(reduce(group, close('1')), 'Game Lines')?.[1]).toMatch('MARKET_NAME');
  const closed = reduce(page, close('1', '2'));
  expect(rowsOf(closed, 'Game Lines')?.[1]).toBe('EMPTY_SECTION a-emptysection');
  expect(rowsOf(closed, 'Quick Bets')).toEqual(['PILL q', 'QuickBets quick-bets-display-5']);
});

test('a market without prices holds its place until they come', () => {
  const page = open({ a: { title: 'Game Lines', markets: [market('9', false)] } });
  expect(reduce(page)?.marketsMissingPrices).toEqual(['9']);
  expect(rowsOf(reduce(page), 'Game Lines')?.[1]).toBe('PLACE_HOLDER_MARKET a-9-placeholder');
  // The action brings ids only; the market is laid out from what the placeholder row kept. The
  // empty section that stood behind the placeholder goes too, which leaves exactly five rows.
  const priced = reduce(page, actions.unpricedMarketsUpdated({ eventId: 5, marketIds: ['9'] }));
  expect(priced?.marketsMissingPrices).toEqual([]);
  expect(rowsOf(priced, 'Game Lines')?.map((row) => row.split(' ')[0])).toEqual([
    'PILL',
    'MARKET_NAME',
    'MARKET_HEADER',
    'MARKET_BLURB',
    'MARKET',
  ]);
});

test('the customer’s bets have a tab in front of the others', () => {
  // One open and one settled bet: the counter is 1, as it counts the open ones.
  const bets = actions.eventBetsReceived({ eventId: 5, bets: [betOf(), betOf({ isSettled: true })] });
  const withBets = reduce(open({ a: lines }), bets);
  expect(withBets?.tabs.tabRecords).toMatchObject([{ id: '0', counter: 1 }, { id: 'a' }]);
  const onBets = actions.selectTab({ eventId: 5, id: '0' });
  expect(reduce(open({ a: lines }), bets, onBets, open({ a: lines }))?.selectedTab).toBe('0');
  expect(reduce(open({ a: lines }), bets, onBets, actions.clearBetsTabFromEvent(5))).toMatchObject({
    selectedTab: 'a',
    selectedTabName: 'Game Lines',
  });
  expect(reduce(open({}))).toMatchObject({ selectedTab: '' });

  // No tab of the document is called my-bets, so the wish is remembered through the second
  // document and met when the bets arrive. A tab chosen in between cancels it.
  const byLink = open({ a: lines, b: { title: 'Totals' } }, { selectedTabName: 'my-bets' });
  expect(reduce(byLink, open({ a: lines }), bets)).toMatchObject({ selectedTab: '0', selectedTabName: 'My Bets' });
  expect(reduce(byLink, actions.selectTab({ eventId: 5, id: 'b' }), bets)?.selectedTab).toBe('b');
});

test('the first market of the first tab is known, also where other tabs came with it', () => {
  const record = reduce(open({ a: lines, b: { title: 'Totals', markets: [market('3')] } }));
  const cmsContent = { markets: { 1: { eventId: 5 }, 3: { eventId: 5 } } };
  // Tab b is made the default by hand. Both tabs' records hold the same id list, starting with 1,
  // so that list alone can't give the expected answer of 3.
  const state = { cache: { cmsContent, eventRecords: { 5: { ...record, defaultTab: 'b' } } } } as unknown as RootState;
  expect(['1', '3'].map((id) => createGetIsFirstMarketOnDefaultTab()(state, id))).toEqual([false, true]);
});
