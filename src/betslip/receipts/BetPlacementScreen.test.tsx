import { NavigationRouteContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { myBetsDefaultStateContentActions } from '#/my-bets/model/myBetsActions';
import { MyBetsTab } from '#/my-bets/model/myBetsVocabulary';
import type { BetType } from '#/services/documents/betting';
import { selectPersistedState } from '#/store/preload/selectPersistedState';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { goTo } from '#/testing/goTo';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions } from '../model/betslipSlice';
import { bet, documentOf, leg, odds, type WireResult } from '../model/receipts/testPlacements';
import BetPlacementScreen from './BetPlacementScreen';

/** Two selections on the betslip, whose bets are on their way. */
async function openPlacement() {
  createTestFlags();
  const router = {
    findPlace: () => undefined,
    closeScreen: vi.fn(),
    leaveBetslip: vi.fn(),
    router: { navigate: vi.fn(), getState: () => undefined },
  };
  const app = await renderInApp(
    <NavigationRouteContext value={{ key: 'placement-1', name: RouteNames.BET_PLACEMENT } as never}>
      <BetPlacementScreen />
    </NavigationRouteContext>,
    { dependencies: { featureFlags: createTestFlags(), router } },
  );
  const { store } = app;
  openMarkets(
    store,
    marketOf('7.1', { selectionId: 1, runnerName: 'Bears' }, { selectionId: 2, runnerName: 'Isotopes' }),
  );
  const newSelections = [1, 2].map((selectionId) => ({ marketId: '7.1', selectionId }));
  store.dispatch(betslipActions.addToBetslip({ newSelections }));
  router.closeScreen.mockClear();
  store.dispatch(betslipActions.placeBet({}));
  const succeed = (result: WireResult[], betTypes: BetType[], unplacedBets = 0, placedSelections?: string[]) =>
    store.dispatch(
      betslipActions.placeBetSuccess({
        doc: documentOf({ respCode: 'SUCCESS', result }),
        betDefinitions: betTypes.map((betType, index) => ({ betNo: index + 1, betType })),
        currentOddsDisplayType: 'AMERICAN_ODDS',
        unplacedBets,
        placedSelections,
      }),
    );
  return { ...app, router, succeed, getBetslip: () => store.getState().betslip };
}

test('from the press to the receipt; Done empties the betslip and leaves it', async () => {
  const { screen, router, succeed, getBetslip } = await openPlacement();
  await expect.element(screen.getByText('This should only take a moment')).toBeVisible();
  succeed([bet(1)], ['SINGLE']);
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Straight bet placed!');
  for (const text of ['BET ID: O/1', 'Bears', '$10.00', '$15.00', '$25.00']) {
    await expect.element(screen.getByText(text, { exact: true })).toBeVisible();
  }
  await expect.element(screen.getByLabelText(/^Bears, .*\+150/)).toBeVisible();
  await screen.getByRole('button', { name: 'Done' }).click();
  expect(router.leaveBetslip).toHaveBeenCalledOnce();
  expect(getBetslip().selectionCount).toBe(0);
  await screen.unmount();
  expect(getBetslip().placingBetStatus).toEqual({ type: 'NotPlacingBet' });
});

test('selections that are used again stay on the betslip, and only this screen closes, once', async () => {
  const { screen, router, succeed, getBetslip } = await openPlacement();
  succeed([bet(1, { legs: [leg(1), leg(2)] })], ['DOUBLE']);
  await expect.element(screen.getByText('Isotopes')).toBeVisible();
  await screen.getByRole('button', { name: 'Hide selections' }).click();
  await expect.element(screen.getByText('Isotopes')).not.toBeInTheDocument();

  await screen.getByRole('button', { name: 'Reuse selections' }).click();
  await expect.poll(() => router.closeScreen.mock.calls).toEqual([['placement-1']]);
  expect(getBetslip()).toMatchObject({ selectionCount: 2, placingBetStatus: { type: 'NotPlacingBet' } });
});

test('selections that close while the receipt is read can’t be used again', async () => {
  const { screen, succeed, store } = await openPlacement();
  succeed([bet(1)], ['SINGLE']);
  await expect.element(screen.getByRole('button', { name: /^Reuse/ })).toBeVisible();
  store.dispatch(betslipActions.clearExpiredSelections({ selectionIds: ['7.1-1'] }));
  await expect.element(screen.getByRole('button', { name: /^Reuse/ })).not.toBeInTheDocument();
});

test.each(['My Bets', 'Done'])('after “%s” My Bets stands at the tab that the new bet is in', async (name) => {
  const { screen, succeed, store } = await openPlacement();
  store.dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.SAVED));
  succeed([bet(1)], ['SINGLE']);
  await screen.getByRole('button', { name }).click();
  expect(store.getState().cache.myBets.defaultState.content.selectedTab).toBe(MyBetsTab.ACTIVE);
});

test('a receipt beside My Bets leaves the open tab to its reader, until they ask for the new bet', async () => {
  goTo(RouteNames.MY_BETS);
  const { screen, succeed, store } = await openPlacement();
  store.dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.SETTLED));
  succeed([bet(1)], ['SINGLE']);
  const button = screen.getByRole('button', { name: 'My Bets' });
  await expect.element(button).toBeVisible();
  const getTab = () => store.getState().cache.myBets.defaultState.content.selectedTab;
  expect(getTab()).toBe(MyBetsTab.SETTLED);
  await button.click();
  expect(getTab()).toBe(MyBetsTab.ACTIVE);
});

test.each([
  ['at once takes all selections of the press', undefined, ['7.1-3']],
  ['late takes those that were bet on', ['7.1-1'], ['7.1-2', '7.1-3']],
])('a receipt that comes %s, also when the app ends over it', async (_name, placedSelections, left) => {
  const { screen, succeed, getBetslip, store } = await openPlacement();
  // By a link.
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '7.1', selectionId: 3 }] }));
  succeed([bet(1)], ['SINGLE'], 0, placedSelections);
  await expect.element(screen.getByRole('button', { name: 'Done' })).toBeVisible();
  expect(Object.keys(selectPersistedState(store.getState()).betslip.selections)).toEqual(left);
  await screen.unmount();
  expect(getBetslip().placingBetStatus).toEqual({ type: 'NotPlacingBet' });
  expect(Object.keys(getBetslip().selections)).toEqual(left);
});

test('a receipt goes when a link leads from it to where bets are made', async () => {
  const { screen, succeed, router } = await openPlacement();
  succeed([bet(1)], ['SINGLE']);
  await expect.element(screen.getByRole('button', { name: 'Done' })).toBeVisible();
  goTo(RouteNames.SHARE_BET);
  await expect.element(screen.getByRole('button', { name: 'Done' })).toBeVisible();
  expect(router.closeScreen).not.toHaveBeenCalled();
  goTo(RouteNames.DEEPLINK_ADD_TO_BETSLIP);
  await expect.poll(() => router.closeScreen.mock.calls).toEqual([['placement-1']]);
});

test('a receipt goes at its customer’s log-out, but one that comes later waits for them', async () => {
  const { screen, succeed, router, store } = await openPlacement();
  const done = screen.getByRole('button', { name: 'Done' });
  succeed([bet(1)], ['SINGLE']);
  await expect.element(done).toBeVisible();
  store.dispatch(accountActions.logout());
  await expect.poll(() => router.leaveBetslip.mock.calls).toHaveLength(1);

  store.dispatch(betslipActions.placeBet({}));
  await expect.element(done).not.toBeInTheDocument();
  succeed([bet(1)], ['SINGLE']);
  await expect.element(done).toBeVisible();
  expect(router.leaveBetslip).toHaveBeenCalledOnce();
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  await expect.element(done).toBeVisible();
  store.dispatch(accountActions.logout());
  await expect.poll(() => router.leaveBetslip.mock.calls).toHaveLength(2);
});

test('a receipt that comes beside the bet builder, where the customer has gone meanwhile, is there to be read', async () => {
  goTo(RouteNames.EVENT);
  const { screen, succeed, router } = await openPlacement();
  goTo(RouteNames.KELVORA);
  succeed([bet(1)], ['SINGLE']);
  await expect.element(screen.getByRole('button', { name: 'Done' })).toBeVisible();
  expect(router.closeScreen).not.toHaveBeenCalled();
});

test('a bet that was refused beside others is told, and stands in no receipt', async () => {
  const { screen, succeed } = await openPlacement();
  succeed([bet(1)], ['SINGLE'], 1);
  await expect.element(screen.getByText('1 bet was not placed')).toBeVisible();
});

test('a single bet with a live boost has its mark beside the price; the boost is told once', async () => {
  const { screen, succeed } = await openPlacement();
  const boosted = leg(1, { edgeContexts: [{ edge: 'LIVE_PRICE_BOOST', generosity: 25 }] });
  succeed([bet(1, { legs: [boosted], originalBetPrice: odds(2.2, 120) })], ['SINGLE']);
  await expect.element(screen.getByTestId('live-profit-boosted-icon')).toBeVisible();
  expect(screen.getByText('25%').all()).toHaveLength(1);
});

test('teasers that are placed together name their selections at the lines that they give', async () => {
  const { screen, succeed } = await openPlacement();
  const runner = { marketId: '7.1', selectionId: 1, handicap: -3.5 };
  const teased = leg(1, { betRunners: [{ runner }], edgeContexts: [{ edge: 'TEASER', offset: 6 }] });
  const teaser = { betModifiers: ['TEASER'], legs: [teased, leg(2)] };
  succeed([bet(1, teaser), bet(2, teaser)], ['DOUBLE', 'DOUBLE']);
  await expect.element(screen.getByText('Bears +2.5', { exact: true }).first()).toBeVisible();
});

test('each bet on a live game says so, a same game parlay beside a single, too', async () => {
  const { screen, succeed, store } = await openPlacement();
  openMarkets(store, { ...marketOf('7.1', { selectionId: 1, runnerName: 'Bears' }), inPlay: true });
  succeed([bet(1), bet(2, { legs: [leg(1), leg(2)], betModifiers: ['SGM'] })], ['SINGLE', 'DOUBLE']);
  await expect.poll(() => screen.getByText('LIVE', { exact: true }).elements().length).toBe(2);
});

test('the receipt counts the bets like the button that placed them: a round robin has one in each line', async () => {
  const { screen, succeed } = await openPlacement();
  const legs = [leg(1), leg(2), leg(3)];
  succeed([bet(1, { legs, numLines: 3 }), bet(2, { legs })], ['DOUBLE', 'TREBLE']);
  await expect.element(screen.getByRole('alert')).toHaveTextContent('4 bets placed!');
});

test('bets of which the service says nothing but that they are placed have no amounts', async () => {
  const { screen, succeed } = await openPlacement();
  succeed([], ['SINGLE']);
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Placed!');
  await expect.element(screen.getByText('$0.00')).not.toBeInTheDocument();
});

test('a refusal leaves the betslip in view until its dialog is answered', async () => {
  const { screen, router, store } = await openPlacement();
  store.dispatch(betslipActions.placeBetError({ code: 'INSUFFICIENT_FUNDS' }));
  await expect.element(screen.getByText('This should only take a moment')).not.toBeInTheDocument();
  expect(router.closeScreen).not.toHaveBeenCalled();
  store.dispatch(betslipActions.resetPlacingBetStatus());
  await expect.poll(() => router.closeScreen.mock.calls).toEqual([['placement-1']]);
});
