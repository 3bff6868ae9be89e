/*
 * Opens the event page in a test app with faked services and follows it through loading, failure,
 * the end of a game, missing prices and odds from the gateway. The fixtures describe one event
 * with one tab and one market, so the text "Winner" on screen means that its odds are shown. Each
 * test passes open() its own answers for the page, the gateway's odds or the tab's layout. A
 * second visit is played by unmounting and opening again with the first store's state.
 */
import '#/shell/testAndroidShell';
import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { handInParts } from '#/config/dependencies/appPart';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import type { EventPageDocument } from '#/services/documents/live/eventPage';
import { DataDrivenEventOdds } from '#/pages/dataDriven/DataDrivenEventOdds';
import { layoutEventDocumentParser } from '#/services/documents/pages/eventLayout';
import { receiveMarkets } from '#/store/content/contentActions';
import type { MarketRecord } from '#/store/content/contentRecords';
import { staticActions } from '#/store/static/staticSlice';
import { marketOf } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { EarlierEventPage } from './EarlierEventPage';
import { EventScreen } from './EventScreen';

const EVENT_ID = 1;
const markets: Record<string, MarketRecord> = {
  '7.1': { ...marketOf('7.1', { selectionId: 1, runnerName: 'Bears' }), marketName: 'Winner' },
};
/**
 * One tab leads to one card, whose row names market 7.1. That id has to match the key in markets,
 * or the row would point to nothing.
 */
const layout = {
  page: { eventId: EVENT_ID },
  tabs: { a: { id: 'a', title: 'Game Lines', cards: [{ id: 'a' }] } },
  tabsDisplayOrder: ['a'],
  cards: {
    a: {
      id: 'a',
      type: 'EVENT_CARD' as const,
      attachmentsFullyLoaded: true,
      display: [{ rows: [{ eventId: EVENT_ID, marketIds: ['7.1'] }] }],
    },
  },
};
const attachments = { markets, events: { [EVENT_ID]: { eventId: EVENT_ID, name: 'Isotopes @ Bears' } } };
const page: EventPageDocument = { eventInfo: { eventId: EVENT_ID }, content: { odds: layout }, attachments };

/**
 * The answer is created on each fetch, not once beforehand, so a test can change what the next
 * request gets, and a rejection doesn't exist before somebody asks for it.
 */
const operation = <Answer,>(answer: () => Promise<Answer>) => ({
  fetch: vi.fn(() => ({ promise: answer(), cancelToken: axios.CancelToken.source() })),
});
/**
 * A request that stays open, for what has to work without an answer or while waiting for one.
 */
const never = () => new Promise<never>(() => undefined);
const refuse = () => Promise.reject(new Error('down'));

/**
 * These requests are left open in each test, so what the tests see doesn't come from their
 * answers.
 */
const unanswered = [
  'getScore',
  'getEventPageScore',
  'getPlayers',
  'getBoxScore',
  'getBoxScoreConfig',
  'getBoxScorePlayerMarkets',
];

const router = {
  router: { getState: () => ({ name: 'event' }), subscribe: () => () => undefined },
  idForCurrentRoute: () => 'event-1',
  updateTabParam: () => undefined,
  internalNavigationForUrl: () => null,
};

handInParts({ DataDrivenEventOdds });

/**
 * Without further arguments the gateway refuses, the tab's layout arrives with market 7.1, and the
 * page is EventScreen. A test that sets a later argument passes undefined for those before it that
 * should keep their default.
 */
function open(
  getEventPage: () => Promise<EventPageDocument>,
  kept?: Parameters<typeof renderInApp>[1],
  getOdds: () => Promise<object> = refuse,
  getTab = async () => layoutEventDocumentParser.parse({ response: { layout, attachments } }),
  Page = EventScreen,
) {
  const answers = {
    [HostType.QVX_API]: {
      getEventPage: operation(getEventPage),
      getLiveEventStatus: operation(async () => ({ comp: 'NFL', isBoxScoreAvailable: true, isPbpAvailable: true })),
      ...Object.fromEntries(unanswered.map((name) => [name, operation(never)])),
    },
    [HostType.BOAPI]: { getHubOpportunities: operation(never).fetch },
    [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: operation(getOdds) },
    [HostType.SB_API]: {
      getEventPageData: operation(getTab),
    },
  };
  // kept is spread first, so it can bring a state along but not replace the faked dependencies.
  // Event type 1 is the one that the template flag supports.
  return renderInApp(
    <OnlyScreen>
      <Page eventId={EVENT_ID} eventTypeId={1} />
    </OnlyScreen>,
    {
      ...kept,
      dependencies: {
        methods: answers,
        router,
        featureFlags: createTestFlags({
          [Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS]: true,
          [Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES]: { supportedEventTypeIds: [1] },
          [Multivariant.TRAVOK_NEW_EVENT_HEADER]: { isNewEventHeader: true, supportedCompetitions: ['*'] },
        }),
        runtimeEnv: { target: 'PROD', getApiKey: () => 'key' },
      },
    },
  );
}

test('a page that can’t be had is asked for again; the next visit shows at once what this one has left', async () => {
  // Read anew at each request, so switching it to false lets the retry succeed where the first
  // attempt failed.
  let isDown = true;
  const first = await open(() => (isDown ? refuse() : Promise.resolve(page)));
  const tryAgain = first.screen.getByRole('button', { name: 'Try again' });
  await expect.element(tryAgain).toBeVisible();
  isDown = false;
  // At once: the page also asks again by itself, and the button would be gone.
  (tryAgain.element() as HTMLElement).click();
  await expect.element(first.screen.getByText('Winner')).toBeVisible();
  // Taken before unmounting, with the markets that the first visit has put in the store.
  const state = first.store.getState();
  await first.screen.unmount();

  // Once the page's request stays open and once it fails: the stored markets have to appear in
  // both cases.
  for (const missing of [never, refuse]) {
    const next = await open(missing, { state });
    await expect.element(next.screen.getByText('Winner')).toBeVisible();
    await next.screen.unmount();
  }
});

test('a game that the service no longer knows is over: nobody is asked to try again', async () => {
  const { screen, store } = await open(() => Promise.reject({ status: 404 }));
  // The button's text needs the name of the event's type, which comes from the navigation data and
  // not from the page.
  store.dispatch(staticActions.reduceNavDataSuccess({ eventTypes: { 1: { eventTypeId: 1, name: 'Soccer' } } }));
  await expect.element(screen.getByText("This game's over")).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Check out Soccer odds' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Try again' }).query()).toBeNull();
});

test('so is one that is taken off while its page is open', async () => {
  // The page itself is answered; the 404 comes from the request for the tab's layout.
  const { screen } = await open(
    async () => page,
    undefined,
    refuse,
    () => Promise.reject({ status: 404 }),
  );
  await expect.element(screen.getByText('This matchup has ended')).toBeVisible();
});

test('no empty page stands between the placeholders of a game and its markets', async () => {
  // Collects the text of nodes as they are added. An empty page that stood for a moment would be
  // gone by the time of a query at the end, but its text stays in here.
  let shown = '';
  const observer = new MutationObserver((changes) => {
    for (const { addedNodes } of changes) for (const node of addedNodes) shown += node.textContent;
  });
  // Has to start before the page is opened, or the first nodes would be missed.
  observer.observe(document.body, { childList: true, subtree: true });
  const { screen } = await open(async () => page);
  await expect.element(screen.getByText('Winner')).toBeVisible();
  observer.disconnect();
  expect(shown).not.toContain('Nothing here now');
});

test('a market that has no price yet appears with its first one', async () => {
  const [market] = Object.values(markets);
  // The same market, its runner cut down to id and name.
  const unpriced = { '7.1': { ...market, runners: [{ selectionId: 1, runnerName: 'Bears' }] } } as typeof markets;
  const early = { ...attachments, markets: unpriced };
  const getTab = async () => layoutEventDocumentParser.parse({ response: { layout, attachments: early } });
  const { screen, store } = await open(async () => ({ ...page, attachments: early }), undefined, refuse, getTab);
  const asked = () => Object.values(store.getState().interestedPollingData.markets);
  // Waits until the store lists the market among those to be polled. This shows that the page
  // knows it, so that its absence from the screen on the next line means something.
  await vi.waitFor(() => expect(asked()).toContainEqual(['7.1']), 5000);
  expect(screen.getByText('Winner').query()).toBeNull();
  // Brings the full market straight into the store, as an update would, without another answer for
  // the page.
  store.dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] }, true));
  await expect.element(screen.getByText('Winner')).toBeVisible();
});

test('a page without any tab has nothing to show, until it has one', async () => {
  // Reassigned further down: the function given to open reads the variable at each request, so the
  // one after the online event gets a page with a tab.
  let document: EventPageDocument = { eventInfo: { eventId: EVENT_ID }, content: { odds: { tabsDisplayOrder: [] } } };
  const { screen } = await open(async () => document);
  await expect.element(screen.getByText('Nothing here now')).toBeVisible();
  document = page;
  dispatchEvent(new Event('online'));
  await expect.element(screen.getByText('Winner')).toBeVisible();
});

const game = { eventId: EVENT_ID, eventTypeId: 1, competitionId: 5, name: 'Isotopes @ Bears', inPlay: true };
const ofLiveGame = { markets, events: { [EVENT_ID]: game } };

test('odds that the gateway lays out take the place of the tabs; a live game is still followed', async () => {
  // The event type is added here because the plain page fixture has none; type 1 is what the flag
  // supports for odds from the gateway.
  const dynamic = { ...page, eventInfo: { eventId: EVENT_ID, eventTypeId: 1 }, attachments: ofLiveGame };
  const odds = { content: [{ component: 'ContentHeader', title: 'Laid out' }] };
  const { screen, store } = await open(
    async () => dynamic,
    undefined,
    async () => odds,
    async () => layoutEventDocumentParser.parse({ response: { layout, attachments: ofLiveGame } }),
  );
  await expect.element(screen.getByText('Laid out')).toBeVisible();
  expect(screen.getByText('Winner').query()).toBeNull();
  // Interest in the live event has to be registered although the usual tabs have been replaced.
  expect(Object.values(store.getState().interestedPollingData.liveEvents)).toContainEqual([EVENT_ID]);
});

test('odds that the gateway may lay out are on their way before the page; a second visit asks for them once, too', async () => {
  // Answers at once and doesn't touch the gateway, so a call to getOdds would have to come from
  // elsewhere on the page.
  const prepareEventOdds = vi.fn(async () => false);
  handInParts({ prepareEventOdds });
  const getOdds = vi.fn(never);
  const first = await open(async () => page, undefined, getOdds);
  await expect.element(first.screen.getByText('Winner'), { timeout: 1500 }).toBeVisible();
  expect(getOdds).not.toHaveBeenCalled();
  expect(prepareEventOdds).toHaveBeenCalledExactlyOnceWith(expect.anything(), EVENT_ID);
  await first.screen.unmount();

  const second = await open(never, { state: first.store.getState() });
  await expect.element(second.screen.getByText('Winner')).toBeVisible();
  // The mock counts across both visits: still 1 here means that the second one, which starts from
  // the stored state, didn't call it.
  expect(prepareEventOdds).toHaveBeenCalledTimes(1);
  // Gives the tests that follow a part that never settles in place of this one's mock.
  handInParts({ prepareEventOdds: never });
});

test('the customer’s bets on a game don’t wait for its page', async () => {
  const first = await open(async () => page);
  await expect.element(first.screen.getByText('Winner')).toBeVisible();
  const state = first.store.getState();
  await first.screen.unmount();
  // The page stays unanswered, so the bets can rest on nothing but the state of the first visit
  // and the gateway's answer.
  const { screen } = await open(never, { state }, async () => ({ content: [{ component: 'MyBets' }] }));
  await expect.element(screen.getByText('No active bets')).toBeVisible();
});

test('a gateway that keeps the customer waiting costs the odds nothing but a moment', async () => {
  const dynamic = { ...page, eventInfo: { eventId: EVENT_ID, eventTypeId: 1 } };
  // Type 1 makes the page wait for the gateway, which never answers. The loading state has to be
  // seen first, then the usual odds within five seconds.
  const { screen } = await open(async () => dynamic, undefined, never);
  await expect.element(screen.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  expect(screen.getByText('Winner').query()).toBeNull();
  await expect.element(screen.getByText('Winner'), { timeout: 5000 }).toBeVisible();
});

test('the earlier page, too, leads from the odds of a live game to its statistics and back', async () => {
  // The event is in play here, as the earlier page shows its media, and with it the way to the
  // statistics, just for a game that is on.
  const getTab = async () => layoutEventDocumentParser.parse({ response: { layout, attachments: ofLiveGame } });
  // The live page's request stays open: the earlier page gets its layout from getEventPageData.
  const { screen } = await open(never, undefined, refuse, getTab, EarlierEventPage);
  await expect.element(screen.getByText('Winner')).toBeVisible();
  const stats = screen.getByRole('button', { name: 'Stats' });
  await stats.click();
  await expect.element(screen.getByRole('tab', { name: 'Box Score' })).toBeVisible();
  // The same button leads back: a second press returns to the odds.
  await stats.click();
  await expect.element(screen.getByText('Winner')).toBeVisible();
});
