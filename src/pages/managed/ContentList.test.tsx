/*
 * Renders the content list in a test app and checks what a customer sees: live scores that come
 * and go, cards that fold, and the regulator's footer. Rows are built by the same helpers that
 * pages use or written out by hand, and changes come through store actions or a click, never by
 * rendering anew with other props.
 */
import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import { MarketLayoutTemplate } from '#/services/documents/content';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getLiveStatsDocument } from '#/services/documents/live/liveStatsDocument';
import { getInterestedPollingDataEvents } from '#/store/polling/pollingSelectors';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { onlyRows } from '../model/cards/cardRows';
import { buildCouponDisplayList } from '../model/cards/couponRows';
import { ContentList } from './ContentList';

test('a game that begins and ends while its list is looked at is told with its score', async () => {
  const start = rootReducer(undefined, { type: 'start' });
  const market = marketOf('1.5', { selectionId: 1, runnerName: 'Ash' }, { selectionId: 2, runnerName: 'Oak' });
  const events = { 1: { eventId: 1, name: 'Ash @ Oak' } };
  const display = { marketLayoutTemplate: MarketLayoutTemplate.HeadToHead, rows: [{ marketIds: ['1.5'] }] };
  // The display names only the market; its event and runners come from the records given here.
  const content = buildCouponDisplayList([display], 'coupon', { markets: { '1.5': market }, events });
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <ContentList content={content} uniqueKey="page" />
    </OnlyScreen>,
    {
      state: { ...start, cache: { ...start.cache, cmsContent: { ...start.cache.cmsContent, events } } },
      dependencies: { featureFlags: createTestFlags() },
    },
  );
  // The away score stays at 2, so the home score tells one message from the next.
  const tellScore = (home: number, status: string) => {
    const basketballDetails = { status, period: 'Q2', home: { score: home }, away: { score: 2 } };
    store.dispatch(
      topLevelLiveStatsActions.receiveLiveStats(getLiveStatsDocument([{ eventId: 1, basketballDetails }])),
    );
  };
  // The market was built before play began; only now does the store learn that it is in play.
  openMarkets(store, { ...market, inPlay: true });
  // Waits until event 1 is the one event wanted for polling: the list has noticed that the game
  // began, with no new content given to it.
  await expect.poll(() => Object.values(getInterestedPollingDataEvents(store.getState()))).toEqual([[1]]);
  // A locator searches afresh at each check, so the same one serves for the mark's presence and
  // later its absence.
  const mark = screen.getByText('LIVE', { exact: true });
  tellScore(77, 'IN_PLAY');
  await expect.element(screen.getByLabelText('current score 77')).toBeVisible();
  await expect.element(mark).toBeVisible();
  // The end changes status and score together: the final score must stay in view while the live
  // mark goes.
  tellScore(88, 'FINISHED');
  await expect.element(screen.getByText('Finished')).toBeVisible();
  await expect.element(screen.getByLabelText('current score 88')).toBeVisible();
  await expect.element(mark).not.toBeInTheDocument();
});

/**
 * What the title rows of the two tests below have in common.
 */
const card = { pillId: '1', cardIndex: '0', cardId: 'pulse', showBottomBorder: true };

test('recommended bets fold away under the title of their card', async () => {
  // The bets name '1-0-pulse' as their parent, which is the title's expansionId; that link is what
  // folds them with it.
  const content = onlyRows([
    { type: 'CARD_TITLE', id: 'title', title: 'Popular Bets', expansionId: '1-0-pulse', ...card },
    { type: 'HOME_PULSE', id: 'bets', parentItemId: '1-0-pulse' },
  ]);
  const { screen } = await renderInApp(
    <OnlyScreen>
      <ContentList content={content} uniqueKey="page" />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  const bets = screen.getByText('THE PULSE');
  // The card starts open, so a single press must close it.
  await expect.element(bets).toBeVisible();
  await screen.getByRole('button', { name: 'Popular Bets' }).click();
  await expect.element(bets).not.toBeInTheDocument();
});

// One title row is enough for the regulator's words to appear once; without rows they must be
// absent.
test.each([
  [
    'what a page lists ends with the regulator’s words',
    [{ type: 'CARD_TITLE', id: 'title', title: 'Games', ...card } as const],
    1,
  ],
  ['an empty tab has none', [], 0],
])('%s', async (_what, rows, count) => {
  const start = rootReducer(undefined, { type: 'start' });
  const region = { code: 'NJ', name: 'New Jersey', version: '2', footerMessage: [{ copy: 'Call 1-800-GAMBLER' }] };
  // The session's region 'NJ' is also the key of the region's record, whose footerMessage holds
  // the words looked for.
  const state = {
    ...start,
    session: { ...start.session, sportsbookRegion: 'NJ' },
    static: { ...start.static, states: { NJ: region } },
  };
  const { screen } = await renderInApp(
    <OnlyScreen>
      <ContentList content={onlyRows(rows)} uniqueKey="page" footerComponent={<Text>All bets</Text>} />
    </OnlyScreen>,
    { state, dependencies: { featureFlags: createTestFlags() } },
  );
  // The page's own footer is there in both cases. Waiting for it first matters, as the count below
  // is taken once without retrying, and 0 would also be found before anything is drawn.
  await expect.element(screen.getByText('All bets')).toBeInTheDocument();
  expect(screen.getByText('Call 1-800-GAMBLER').all()).toHaveLength(count);
});
