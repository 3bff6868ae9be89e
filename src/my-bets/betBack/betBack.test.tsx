/*
 * Checks the swap of a bet for a token, from the button in the list to the receipt. openBet
 * renders the real components in the app with a faked network and fills the store; the tests then
 * press buttons and look at the screen, the store and the recorded requests. The last three need
 * no screen: they call the helpers for button state, order and expiry directly.
 */
import { expect, test, vi } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { createTestFlags } from '#/config/flags/testFlags';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import { useStateSelector } from '#/store/useStateSelector';
import { renderInApp } from '#/testing/renderInApp';
import { createCashoutRecords } from '../model/cashoutRecords';
import {
  myBetsDefaultStateRecordsActions,
  myBetsDefaultStateRecordsBetBackActions,
  myBetsDefaultStateRecordsCashoutActions as cashout,
} from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';
import { createBetDetailsRow } from '../model/rows/createBetsRows';
import type { BetDetailsRow } from '../model/rows/rowTypes';
import { betOf } from '../model/testBets';
import { BetBackRedemption } from './BetBackRedemption';
import { BetBackTokenCell } from './BetBackTokenCell';
import { getBetBackExpiryCopy, getTokenButtonState, sortTokensByExpiry } from './betBackTokens';

createTestFlags();

/**
 * Available and worth $5 unless changed. The reference differs from the id, so a test can tell
 * which of the two is sent.
 */
const tokenOf = (tokenId: string, change: Partial<TokenReward> = {}): TokenReward => ({
  tokenId,
  tokenRef: `ref ${tokenId}`,
  tokenStatus: 'AVAILABLE',
  tokenValue: 5,
  ...change,
});

/** As on a game's page, where a bet leaves the open ones as soon as it is over. */
function OpenBet({ row }: { row: BetDetailsRow }) {
  // Once the bet is settled the cell is gone. The receipt can still be seen, because the modal
  // hangs on BetBackRedemption above it.
  const isOver = useStateSelector((state) => getMyBetsState(state).activeBets.bets[0]?.isSettled);
  return !isOver && <BetBackTokenCell row={row} />;
}

/** A bet of ten dollars; `answer` is what becomes of the request for a token. */
async function openBet(tokens: TokenReward[], answer: Promise<{ tokenValue?: number }>, closed: unknown[] = []) {
  // Records the reference and the bet's id for each request. Each call gets the same promise, so a
  // test settles the outcome beforehand.
  const request = vi.fn((_tokenRef: string, _betId: string) => ({ promise: answer, cancelToken: { cancel: vi.fn() } }));
  const getBetTokens = { fetch: () => ({ promise: Promise.resolve({ 1: tokens }), cancelToken: { cancel: vi.fn() } }) };
  // The bets that the service lists when asked. Tests of a failed request use them to say what
  // really became of the bet.
  const getMyBets = { fetch: () => ({ promise: Promise.resolve({ bets: closed }), cancelToken: { cancel: vi.fn() } }) };
  const bet = betOf();
  const row = createBetDetailsRow({ bet, sportsbookRegion: 'NJ', currentDisplayOddsType: undefined }, 'SINGLE', tokens);
  // The price is set by hand, since the cell draws nothing without one.
  const app = await renderInApp(
    <BetBackRedemption>
      <OpenBet row={{ ...row, price: '+100' }} />
    </BetBackRedemption>,
    {
      dependencies: {
        runtimeEnv: { getApiKey: () => 'k' },
        methods: {
          [HostType.SCO]: { requestVoidBetToken: { fetch: request } },
          [HostType.DQN]: { getBetTokens },
          [HostType.SB_API]: { getMyBets },
        },
      },
    },
  );
  // Without a verified location the button would be disabled and no test could press it.
  app.store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  // The store needs the bet as well as the row: the cell draws from the row but asks the store
  // whether a swap is still possible.
  app.store.dispatch(
    myBetsDefaultStateRecordsActions.activeBetsReceiveData({ bets: [bet], moreAvailable: false, numberOfMatches: 1 }),
  );
  app.store.dispatch(myBetsDefaultStateRecordsBetBackActions.receiveBetBackTokens({ 1: tokens }));
  const press = (name: string | RegExp) => app.screen.getByRole('button', { name }).click();
  // A function, so that each call reads the bet as it is by then and not as it was at the start.
  return { ...app, request, press, bet: () => getMyBetsState(app.store.getState()).activeBets.bets[0] };
}

test('of several tokens the customer uses the one that they choose, and reads what came back', async () => {
  // The wager is $10 and token b is worth $25, so the sheet has to promise the smaller amount. The
  // answer of 10 is what the store must hold in the end.
  const app = await openBet([tokenOf('a'), tokenOf('b', { tokenValue: 25 })], Promise.resolve({ tokenValue: 10 }));
  await app.press(/Use Bet Back Token/);
  // Opens the explanation and closes it again, which must leave the choice of tokens usable.
  await app.press(/^More information/);
  await expect.element(app.screen.getByText(/Use your token on an open bet/)).toBeVisible();
  await app.press('Got it');
  await app.screen.getByRole('radio', { name: /\$25\.00/ }).click();
  await app.press('Continue');
  // The wager is less than the token is worth.
  await expect.element(app.screen.getByText('$10.00 bonus bet')).toBeVisible();
  await app.press(/^Use token/);
  await expect.element(app.screen.getByText('Bet Back Token used')).toBeVisible();
  // Exactly one request, with the reference of the chosen token and not its id.
  expect(app.request.mock.calls).toEqual([['ref b', '1']]);
  expect(app.bet()).toMatchObject({ result: 'VOID_WITH_TOKEN', appliedReward: { bonusBetBalancePayout: 10 } });
});

/**
 * The promise is rejected before the app listens to it. The empty catch keeps the test run from
 * reporting an unhandled rejection; the promise returned is the first one, which still rejects for
 * the app.
 */
const fail = (failure: unknown) => {
  const answer = Promise.reject(failure);
  answer.catch(() => undefined);
  return answer;
};
/**
 * A refusal has status 200 like a success, so only the reason in its data tells them apart.
 */
const refusalOf = (reason: string) => ({ status: 200, data: { reason } });

test.each([
  ['BET_CLOSED', [betOf({ isSettled: true, result: 'LOST' })], /This bet is closed/],
  ['TOKEN_BET_CONFLICT', [], /Something went wrong/],
])('a token that is refused (%s) leaves the bet as it is', async (reason, closed, message) => {
  const app = await openBet([tokenOf('a')], fail(refusalOf(reason)), closed);
  await app.press(/Use Bet Back Token/);
  await app.press(/^Use token/);
  await expect.poll(() => app.store.getState().alert.dialogQueue[0]?.message).toMatch(message);
  // In the first case the bet takes over LOST from the service's list. In the second the list is
  // empty, so the bet must still have no result.
  expect(app.bet()?.result).toBe(closed[0]?.result);
});

test('a bet that is being cashed out, or has ended, is not swapped', async () => {
  const app = await openBet([tokenOf('a')], Promise.resolve({ tokenValue: 5 }));
  app.store.dispatch(cashout.receiveEligibleCashoutBets(createCashoutRecords([betOf()], {})));
  // Locators search anew each time they are used, so the sheet's button can be named before it
  // exists.
  const button = app.screen.getByRole('button', { name: /Use Bet Back Token/ });
  const sheet = app.screen.getByRole('button', { name: /^Use token/ });
  const cashOut = (requesting: boolean) => app.store.dispatch(cashout.cashoutRequesting({ betId: '1', requesting }));
  await button.click();
  // A cash-out that starts while the sheet is open has to close it and disable the button in the
  // list.
  cashOut(true);
  await expect.poll(() => sheet.elements()).toEqual([]);
  await expect.element(button).toBeDisabled();
  // The cash-out request is over and the bet is still open, so the way to the token opens again.
  cashOut(false);
  await button.click();
  await expect.element(sheet).toBeVisible();
  // Now the bet ends by itself, with the same effect on the sheet. Neither interruption may have
  // sent a request.
  app.store.dispatch(myBetsDefaultStateRecordsActions.activeBetsClosed([betOf({ isSettled: true })]));
  await expect.poll(() => sheet.elements()).toEqual([]);
  expect(app.request).not.toHaveBeenCalled();
});

test.each([
  ['no answer', new Error('The connection was cut.')],
  ['that of a repeat by the network', refusalOf('BET_CLOSED')],
])('a token whose answer gets lost is used once, and told as used: %s', async (_case, failure) => {
  // The service lists the bet as voided with a token. That is how the app can learn that the token
  // was used although the request seemed to fail.
  const bet = betOf({ isSettled: true, result: 'VOID_WITH_TOKEN' });
  const app = await openBet([tokenOf('a')], fail(failure), [bet]);
  await app.press(/Use Bet Back Token/);
  await app.press(/^Use token/);
  await expect.element(app.screen.getByText('Bet Back Token used')).toBeVisible();
  // The lost answer must not lead to a second request.
  expect(app.request).toHaveBeenCalledOnce();
});

// An unverified location goes before a game that isn't live when the hint is chosen. A used token
// is disabled without any hint.
test.each([
  ['NOT_LIVE', true, true, /once the game is live/],
  ['NOT_LIVE', false, true, /Verify your location/],
  ['AVAILABLE', false, true, /Verify your location/],
  ['USED', true, true, undefined],
  ['AVAILABLE', true, false, undefined],
])('a token that is %s, location verified %s: disabled %s', (tokenStatus, isVerified, isDisabled, hint) => {
  const state = getTokenButtonState([tokenOf('a', { tokenStatus })], isVerified);
  expect(state).toMatchObject({ isDisabled, hint: hint && expect.stringMatching(hint) });
});

test('the token that expires first comes first, one without an end last', () => {
  // The ids are the places in this list: 0 has no end, 1 ends on the 5th and 2 on the 2nd. Sorted,
  // they must read 2, 1, 0.
  const tokens = [undefined, '2026-12-05T00:00:00Z', '2026-12-02T00:00:00Z'].map((tokenExpirationDate, index) =>
    tokenOf(String(index), { tokenExpirationDate }),
  );
  expect(sortTokensByExpiry(tokens).map(({ tokenId }) => tokenId)).toEqual(['2', '1', '0']);
});

test.each([
  [30, /^Expires \d\d\/\d\d\/\d\d$/],
  [20, /^EXPIRES IN: 20 HRS$/],
])('a token that ends in %s hours says so', (hours, text) => {
  // Counted from now, so the result doesn't depend on the day of the run; 3,600,000 milliseconds
  // make an hour.
  const end = new Date(Date.now() + hours * 3_600_000).toISOString();
  // Both cases pass the same timer. With 30 hours left it must be ignored in favour of the date.
  expect(getBetBackExpiryCopy(end, 'NJ', '20 HRS')).toMatch(text);
});
