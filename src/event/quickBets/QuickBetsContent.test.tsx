/*
 * Draws QuickBetsContent with live data whose answers the tests write themselves, and checks what
 * a customer sees and what is logged or stored. Most tests build a document with bet and
 * documentOf and open the page. Several then replace the answer and wait for a later request to
 * bring it, which is why those expectations have long timeouts.
 */
import { expect, test } from 'vitest';
import { EventNames } from '#/analytics';
import type { FlagValues } from '#/config/flags/flagTypes';
import type { QuickBetsDocument, QuickBetsMarket, QuickBetsTab } from '#/services/documents/live/quickBets';
import { receiveMarkets } from '#/store/content/contentActions';
import { marketOf } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderWithLiveData } from '#/testing/renderWithLiveData';
import { QuickBetsContent } from './QuickBetsContent';

const COUNTER = 'new_qb_banner_counter';
const baseball: FlagValues = {
  TRAVOK_QUICK_BETS_MLB_2_117: { stats: true, batterUpTemplate: true },
  TRAVOK_QUICK_BETS_MARKET_HEADER_FOR_PLAYER_HEADER: true,
};

/** A market with one selection, both of that name. */
const bet = (name: string, selectionId: number, more: Partial<QuickBetsMarket> = {}): QuickBetsMarket => ({
  key: name,
  marketId: `7.${selectionId}`,
  marketName: name,
  type: 'TwoByOne',
  selections: [{ key: name, selectionId, selectionName: `${name} wins` }],
  ...more,
});

/**
 * Builds the document together with a price record for each of its markets, all with the same
 * status. The records are keyed by market id, and bet makes that id from the selection id, so two
 * bets in one document need different selection ids: bet('Early', 1) becomes market 7.1.
 */
function documentOf(comp: string, tabs: QuickBetsTab[], marketStatus: 'OPEN' | 'SUSPENDED' = 'OPEN') {
  const markets = tabs.flatMap((tab) => tab.markets);
  const records = markets.map(({ marketId, selections }) => ({
    ...marketOf(marketId, ...selections.map(({ selectionId }) => ({ selectionId }))),
    marketStatus,
  }));
  const document: QuickBetsDocument = {
    comp,
    tabs,
    attachments: { sportsBookMarkets: Object.fromEntries(records.map((record) => [record.marketId, record])) },
  };
  return { ...document, maxAge: 1 };
}

/**
 * The answers are passed on as the object itself, so a test can change quickBets after the page is
 * open.
 */
function open(
  answers: { quickBets?: object },
  around?: Parameters<typeof renderWithLiveData>[2],
  content = <QuickBetsContent eventId={7} />,
) {
  return renderWithLiveData(<OnlyScreen>{content}</OnlyScreen>, answers, around);
}

/**
 * The key serves as the label too, so the name of the button that is pressed is also the value
 * expected in the log.
 */
const filterOf = (key: string, ...selectionIds: number[]) => ({ key, label: key, selectionIds });

test('another tab begins with its first filter; the chosen one is followed when others go', async () => {
  const quarters = {
    title: 'Quarters',
    markets: [bet('Early', 1), bet('Late', 2)],
    filters: [filterOf('Q1', 1), filterOf('Q4', 2)],
  };
  const halves = { title: 'Halves', markets: [bet('Half', 3)], filters: [filterOf('H1', 3)] };
  const answers = { quickBets: documentOf('NBA', [quarters, halves]) };
  const { screen, log } = await open(answers);
  await expect.element(screen.getByText('Early wins')).toBeVisible();

  await screen.getByRole('button', { name: 'Q4' }).click();
  await expect.element(screen.getByText('Late wins')).toBeVisible();
  expect(screen.getByText('Early wins').query()).toBeNull();
  // The log receives a function that makes the payload, not the payload itself, so it has to be
  // called before comparing.
  const [name, createPayload] = log.mock.lastCall ?? [];
  expect([name, createPayload()]).toEqual([
    EventNames.QUICK_BETS_FILTER_APPLIED,
    expect.objectContaining({ pillText: 'Quarters', tabIndex: 0, filterName: 'minute_filter', filterValue: 'Q4' }),
  ]);

  // Q4 moves from index 1 to index 0 when Q1 goes. A choice remembered by its index would now
  // point past the end, so this holds only if it is remembered by its key.
  answers.quickBets = documentOf('NBA', [{ ...quarters, filters: [filterOf('Q4', 2)] }, halves]);
  await expect.element(screen.getByRole('button', { name: 'Q1' }), { timeout: 5000 }).not.toBeInTheDocument();
  await expect.element(screen.getByText('Late wins')).toBeVisible();
  // The chosen Q4 doesn't exist in this tab. Its market shows because the tab starts with H1.
  await screen.getByRole('tab', { name: 'Halves' }).click();
  await expect.element(screen.getByText('Half wins')).toBeVisible();
});

test('the next batter’s card opens by itself; only its arrow closes it', async () => {
  // The aggregate key and the interactable header make the card one that can be closed. The flags
  // in baseball are needed for it as well.
  const batter = (name: string, selectionId: number) =>
    bet(name, selectionId, {
      aggregateKey: name,
      options: { useNewPlayerHeader: true },
      marketHeader: { title: name, logo: 'a.png', isInteractable: true },
      statsBar: { stats: [[{ label: 'H', value: 2 }]] },
    });
  const batterUp = (...markets: QuickBetsMarket[]) => documentOf('MLB', [{ title: 'Batter Up', markets }]);
  const answers = { quickBets: batterUp(batter('Ann', 1), batter('Bob', 2)) };
  const { screen } = await open(answers, { flags: baseball });
  await expect.element(screen.getByText('Ann wins')).toBeVisible();
  expect(screen.getByText('Bob wins').query()).toBeNull();
  // With one card open and one closed, there is one headshot of each size.
  await expect.element(screen.getByTestId('headshot-full')).toBeVisible();
  await expect.element(screen.getByTestId('headshot-compact')).toBeVisible();

  // The name is pressed first, and the card must stay open. The button of the same name is the
  // arrow, and that one closes it.
  await screen.getByText('Ann', { exact: true }).click();
  await expect.element(screen.getByText('Ann wins')).toBeVisible();
  await screen.getByRole('button', { name: 'Ann', exact: true }).click();
  await expect.element(screen.getByText('Ann wins')).not.toBeInTheDocument();

  // Ann leaves and Bob moves up to first place, which opens his card although nobody pressed it.
  // Cid takes the second place.
  answers.quickBets = batterUp(batter('Bob', 2), batter('Cid', 3));
  await expect.element(screen.getByText('Bob wins'), { timeout: 5000 }).toBeVisible();
});

// The second value is the text in storage before the page opens, and the third is the count left
// once the banner has been shown. Starting from three, the first showing leaves 2. Undefined
// stands for no banner at all.
test.each([
  ['is shown three times', '', 2],
  ['begins again after a text that can’t be read', 'null', 2],
  ['stays away afterwards', '{"MLB_Batter Up":0}', undefined],
])('what is new %s', async (_name, counter, left) => {
  const answers = { quickBets: documentOf('MLB', [{ title: 'Batter Up', markets: [bet('Ann', 1)] }]) };
  const { screen, storage } = await open(answers, { flags: baseball, stored: { [COUNTER]: counter } });
  await expect.element(screen.getByText('Ann wins')).toBeVisible();
  const banner = screen.getByText('Welcome to Batter up!');
  // The bet is already visible at this point, so the banner's absence isn't just a page that
  // hasn't been drawn yet.
  if (left === undefined) {
    expect(banner.query()).toBeNull();
    return;
  }
  await expect.element(banner).toBeVisible();
  expect(JSON.parse(storage.getItem(COUNTER))).toEqual({ 'MLB_Batter Up': left });
  await screen.getByRole('button', { name: 'dismiss-icon' }).click();
  await expect.element(banner).not.toBeInTheDocument();
  // Dismissing uses up what was left at once: the count goes from 2 to 0, not to 1.
  expect(JSON.parse(storage.getItem(COUNTER))).toEqual({ 'MLB_Batter Up': 0 });
});

test('a failure can be tried again; then there may be nothing, or what is suspended', async () => {
  // Without quickBets the request fails, which brings up the page with the button.
  const answers: { quickBets?: object } = {};
  const { screen, log } = await open(answers);
  const again = screen.getByRole('button', { name: 'Try again' });
  await expect.element(again).toBeVisible();
  expect(log.mock.calls.filter(([name]) => name === EventNames.QUICK_BETS_FETCH_ERROR)).toHaveLength(1);
  answers.quickBets = documentOf('NBA', []);
  await expect.element(screen.getByText('No quick bets available'), { timeout: 8000 }).toBeVisible();
  // A suspended market still has its row, unlike the document without tabs before it, which gives
  // the empty state.
  answers.quickBets = documentOf('NBA', [{ title: 'Game', markets: [bet('Ann', 1)] }], 'SUSPENDED');
  await expect.element(screen.getByText('Market Suspended'), { timeout: 5000 }).toBeVisible();
});

test('a game that the service doesn’t know has none: there is nothing to try again', async () => {
  const missing = Promise.reject({ status: 404 });
  // The rejection exists before the page asks for it. This handler keeps it from being reported as
  // unhandled, while the promise given to the page still rejects.
  missing.catch(() => undefined);
  const { screen, log } = await open({ quickBets: missing });
  await expect.element(screen.getByText('No quick bets available')).toBeVisible();
  // A 404 is an answer about the game and not a failure, so no fetch error is logged.
  expect(log.mock.calls.filter(([name]) => name === EventNames.QUICK_BETS_FETCH_ERROR)).toEqual([]);
});

test('within a page that scrolls all rows are drawn, and their absence is told', async () => {
  // Enough rows that a list drawing only what is near the screen could leave out the last one.
  // They are named from 0 to 19, with selection ids from 1 to 20.
  const rows = Array.from({ length: 20 }, (_, index) => bet(`Bet ${index}`, index + 1));
  const answers = { quickBets: documentOf('NBA', [{ title: 'Game', markets: rows }]) };
  const { screen } = await open(answers, {}, <QuickBetsContent eventId={7} isWithinPage />);
  await expect.element(screen.getByText('Bet 19 wins')).toBeInTheDocument();
  answers.quickBets = documentOf('NBA', []);
  await expect.element(screen.getByText('No quick bets available'), { timeout: 5000 }).toBeVisible();
});

test('a market that comes without its price is asked for, and shows once it has one', async () => {
  // Taking the attachments away leaves a document that names market 7.1 while the store has no
  // record of it.
  const { attachments: _prices, ...document } = documentOf('NBA', [{ title: 'Game', markets: [bet('Ann', 1)] }]);
  const { screen, store } = await open({ quickBets: document });
  await expect.element(screen.getByText('No quick bets available')).toBeVisible();
  // The quotes belong to the check: they keep an id such as 17.1 or 7.10 from matching.
  expect(JSON.stringify(store.getState().interestedPollingData)).toContain('"7.1"');
  // The price arrives through the store and not in a new document, so the list has to follow the
  // records too.
  store.dispatch(receiveMarkets({ markets: { '7.1': marketOf('7.1', { selectionId: 1 }) }, marketsIdsToRemove: [] }));
  await expect.element(screen.getByText('Ann wins')).toBeVisible();
});
