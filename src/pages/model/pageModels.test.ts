/*
 * Runs page documents through the sport page and competition reducers and checks the rows, the
 * selected tab and the coupon states that come out. Small builders make a wire document with one
 * event, two markets and two tabs, of which only the first has cards. `receive` parses such a
 * document and wraps it in the action that the sport reducer takes. A test starts from an
 * undefined state, or feeds an earlier result back in to see what a second answer keeps.
 */
import { describe, expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { MarketLayoutTemplate } from '#/services/documents/content';
import { parseContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import { CompetitionLayoutDocumentParser } from '#/services/documents/pages/competitionLayout';
import type { PageDocument } from '#/services/documents/pages/pageDocuments';
import type { WireCard } from '#/services/documents/records/cardRecords';
import { marketOf } from '#/testing/marketRecords';
import { getIdsFromCardGroupId } from './cards/cardIds';
import { competitionContentReducer, receiveCompetitionLayout } from './competitionContentSlice';
import { getCustomPage } from './customPageContentSlice';
import { receiveSportPageLayout, selectSportCMPContentTab, sportCMPContentReducer } from './sportCMPContentSlice';

// Stands at the top level so that it has run before the test bodies do.
createTestFlags();

/**
 * The event id is set after the spread, so each market hangs on event 5, the one that `page`
 * attaches and the coupon rows name.
 */
const market = (marketId: string) => ({ ...marketOf(marketId, { selectionId: 1 }, { selectionId: 2 }), eventId: 5 });
/**
 * All the given markets go into a single row of event 5, so `coupon('10', '11')` has two markets
 * but one game.
 */
const coupon = (...marketIds: string[]) => ({
  title: 'Games',
  display: [{ marketLayoutTemplate: MarketLayoutTemplate.HeadToHead, rows: [{ eventId: 5, marketIds }] }],
  attachmentsDependent: true,
  attachmentsFullyLoaded: true,
});
/**
 * `more` is spread last and can replace any default. The coupon has the card's own id, which is
 * how card a finds coupon a in `page`.
 */
const card = (id: string, more: Partial<WireCard> = {}): WireCard => ({
  id,
  type: 'COUPON',
  title: `Card ${id}`,
  coupons: [{ id, isCollapsible: true }],
  attachmentsDependent: true,
  attachmentsFullyLoaded: true,
  ...more,
});

/**
 * Tab 1 lists a and b even when only card a is given, so a tab can name a card that has no record.
 */
function page(cards: WireCard[], tabCards = ['a', 'b']): PageDocument {
  return {
    layout: {
      defaultTab: '1',
      page: { eventTypeId: 6423 },
      tabs: {
        1: { id: '1', title: 'Games', cards: tabCards.map((id) => ({ id })) },
        2: { id: '2', title: 'LIVE' },
      },
      tabsDisplayOrder: ['1', '2'],
      cards: Object.fromEntries(cards.map((entry) => [entry.id, entry])),
      coupons: { a: coupon('10'), b: coupon('11') },
      links: {},
    },
    attachments: { markets: { 10: market('10'), 11: market('11') }, events: { 5: { eventId: 5, name: 'A v B' } } },
  };
}

const receive = (document: PageDocument, tab?: string) =>
  receiveSportPageLayout(tab)(parseContentManagedPage(document));
/**
 * A page or tab that is absent gives undefined, so the comparison fails instead of the lookup
 * throwing.
 */
const idsOf = (list: readonly ContentRow[] | undefined) => list?.map(({ id }) => id);

describe('a page that the content service lays out', () => {
  test('each card has its title, coupons and a gap; one that is not there yet keeps its place', () => {
    const first = sportCMPContentReducer(undefined, receive(page([card('a'), card('b')])));
    // A row id starts with the tab, the card's place in it and the card id: b is second in tab 1,
    // hence `1-1-b`. The coupon's place and id follow, then the market id.
    expect(idsOf(first[6423]?.tabbedListData[1]?.list)).toEqual([
      '1-0-a-Card a',
      '1-0-a-0-a-coupon',
      '1-0-a-0-a-10-header',
      '1-0-a-0-a-10',
      '1-0-a-spacer',
      '1-1-b-Card b',
      '1-1-b-0-b-coupon',
      '1-1-b-0-b-11-header',
      '1-1-b-0-b-11',
      '1-1-b-spacer',
    ]);
    expect(first[6423]?.initialCouponExpandedStates).toEqual({ '1-0-a-0-a': true, '1-1-b-0-b': true });

    const late = card('b', { attachmentsFullyLoaded: false });
    const second = sportCMPContentReducer(first, receive(page([card('a'), late])));
    // `toBe` wants the very same array, not an equal one: while b is still loading, the rows of
    // the first answer stay as they are.
    expect(second[6423]?.tabbedListData[1]?.list).toBe(first[6423]?.tabbedListData[1]?.list);
    // With no earlier rows to fall back on, b is held by a placeholder, the last row but one.
    const fresh = sportCMPContentReducer(undefined, receive(page([card('a'), late])));
    expect(fresh[6423]?.tabbedListData[1]?.list.at(-2)).toMatchObject({ type: 'UNRESOLVED_MARKET_NAME', id: '1-1-b' });
  });

  test('the customer’s tab stays; else the route’s opens, by its own name or that of an address', () => {
    const document = page([card('a')]);
    const selected = (state: ReturnType<typeof sportCMPContentReducer>) => state[6423]?.selectedTab;
    expect(selected(sportCMPContentReducer(undefined, receive(document)))).toBe('1');
    // The tab's title is 'LIVE' and the route says 'live'; both are put into path form before they
    // are compared, so tab 2 opens.
    expect(selected(sportCMPContentReducer(undefined, receive(document, 'live')))).toBe('2');
    // With no `defaultTab` in the layout the page still opens on '1', the first of
    // `tabsDisplayOrder`.
    const withoutChoice = { ...document, layout: { ...document.layout, defaultTab: undefined } };
    expect(selected(sportCMPContentReducer(undefined, receive(withoutChoice)))).toBe('1');
    // The layout has to be received before the press, since selecting a tab does nothing for a
    // page that has no entry.
    const chosen = sportCMPContentReducer(
      sportCMPContentReducer(undefined, receive(document)),
      selectSportCMPContentTab('2', 6423),
    );
    // The route asks for tab 1, but the pressed tab 2 is still on the page and comes first in
    // `chooseTab`.
    expect(selected(sportCMPContentReducer(chosen, receive(document, 'Games')))).toBe('2');
  });

  test('a coupon tells how many games it has, however many markets they have', () => {
    const document = page([card('a')]);
    const layout = { ...document.layout, coupons: { a: coupon('10', '11') } };
    const { list } = sportCMPContentReducer(undefined, receive({ ...document, layout }))[6423]?.tabbedListData[1] ?? {};
    expect(list?.find(({ type }) => type === 'COUPON_HEADER')).toMatchObject({ numberOfGames: 1 });
  });

  test('a card without markets shows nothing', () => {
    // No coupon has the id 'none', so card a yields no rows, not even its title or gap.
    const document = page([card('a', { coupons: [{ id: 'none' }] }), card('b')]);
    // Card b keeps index 1 although nothing stands above it: the index is the place in the tab,
    // not among the cards that show.
    expect(idsOf(sportCMPContentReducer(undefined, receive(document))[6423]?.tabbedListData[1]?.list)?.[0]).toBe(
      '1-1-b-Card b',
    );
    // An id of two parts instead of three is no card group id, and the index -1 says so.
    expect(getIdsFromCardGroupId('1-2')).toEqual({ pillId: '', cardIndex: -1, cardId: '' });
  });
});

test('of the futures of a competition the first is open', () => {
  const { display } = coupon('10');
  // Joins the displays of two coupons, so one card carries markets 10 and 11, whose ids end the
  // keys expected below.
  const futures = card('a', { type: 'OUTRIGHT_EVENT', display: [...display, ...coupon('11').display] });
  const document = CompetitionLayoutDocumentParser.parse({ response: page([futures]) });
  const receiveFutures = receiveCompetitionLayout({ competitionId: 3, competitionName: 'nfl' })(document);
  const { nfl } = competitionContentReducer(undefined, receiveFutures);
  expect(nfl?.initialCouponExpandedStates).toEqual({ '1-10': true, '1-11': false });
});

test('an answer for a competition that lacks its tabs is a failure, not an empty page', () => {
  const { layout } = page([card('a')]);
  const response = { layout: { ...layout, tabs: undefined } };
  // The parser throws, so such an answer never gets as far as a reducer.
  expect(() => CompetitionLayoutDocumentParser.parse({ response })).toThrow('no tabs');
});

test('an address that names a word of the script names no page', () => {
  // A plain object inherits `constructor`, so a bare lookup by key would return a function and
  // pass it off as a page.
  expect(getCustomPage({}, 'constructor')).toBeUndefined();
});
