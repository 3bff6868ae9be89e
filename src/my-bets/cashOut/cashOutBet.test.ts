import { afterEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { createTestStorage } from '#/config/storage/testStorage';
import { alertActions } from '#/navigation/model/alertSlice';
import { appStateActions, ConnectionStatus } from '#/navigation/model/appStateSlice';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { createStreamBench } from '#/testing/streamBench';
import { createCashoutRecords } from '../model/cashoutRecords';
import { canCashout, getCashoutQuoteValue, getCashoutRequesting, isOpenForSwap } from '../model/cashoutSelectors';
import {
  myBetsDefaultStateRecordsActions as lists,
  myBetsDefaultStateRecordsCashoutActions as cashout,
} from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';
import { MyBetsTab } from '../model/myBetsVocabulary';
import { betOf } from '../model/testBets';
import { cashOutBet } from './cashOutBet';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const available = (quote: number, betId = '1') => ({
  [betId]: { betId, quote, quoteStatus: 'AVAILABLE', cashOutToken: `for ${quote}`, betDelay: 3, stake: 10 },
});
const lost = new Error('The connection was cut.');
const brokenDown = Object.assign(new Error('Service unavailable'), { status: 503 });
const silence = new Promise<never>(() => undefined);

interface Service {
  /** What becomes of each cash out: the service's word, no answer, or silence. */
  outcomes: (string | Error | undefined | Promise<unknown>)[];
  /** What a new quote is; nothing when the service doesn't quote. */
  newQuote?: number;
  /** How the bet ended, as the settled ones tell. */
  closed?: { result: string; pandl: number };
  /** A game's page has a list of its own. */
  isListed?: boolean;
  /** Whether the settled bets can be had. */
  areBetsSilent?: boolean;
}

/** An open bet that is quoted at 12.50 dollars. */
function open(service: Service) {
  const { outcomes, newQuote, isListed = true } = service;
  const request = <Answer>(answer: Answer | Error | Promise<unknown>) => ({
    promise: answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer),
    cancelToken: { cancel: () => undefined },
  });
  const sent: unknown[] = [];
  const logged: string[] = [];
  const loggedAmounts: number[] = [];
  const listSettled = () => ({ bets: service.closed ? [betOf({ isSettled: true, ...service.closed })] : [] });
  const { store } = createStreamBench({
    analytics: {
      log(name: string, payload: () => { cashOutAmount: number }) {
        logged.push(name);
        loggedAmounts.push(payload().cashOutAmount);
      },
    },
    storage: createTestStorage(),
    runtimeEnv: { getApiKey: () => 'k' },
    methods: {
      [HostType.SCO]: {
        requestCashout: {
          fetch(body: object) {
            sent.push(body);
            const outcome = outcomes.shift();
            return request(typeof outcome === 'object' ? outcome : { respStatus: outcome });
          },
        },
      },
      [HostType.DQN]: { getBetQuotes: { fetch: () => request(newQuote ? available(newQuote) : lost) } },
      [HostType.SB_API]: {
        getMyBets: {
          fetch: () => request(service.areBetsSilent ? withTimeLimit({ promise: silence }) : listSettled()),
        },
      },
    },
  });
  const logIn = (sessionId: string, customer = sessionId) => {
    store.dispatch(accountActions.setSessionDetails({ token: `of ${sessionId}`, sessionId, created: new Date() }));
    store.dispatch(accountActions.setUserDetails({ userId: `customer ${customer}` }));
  };
  const logOut = () => void store.dispatch(accountActions.logout());
  logIn('1');
  const bets = [betOf(), betOf({ betId: '2' })];
  store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  if (isListed) store.dispatch(lists.activeBetsReceiveData({ bets, moreAvailable: false, numberOfMatches: 2 }));
  const offer = () => void store.dispatch(cashout.receiveEligibleCashoutBets(createCashoutRecords(bets, {})));
  offer();
  const quote = (amount: number, betId?: string) =>
    void store.dispatch(cashout.receiveCashoutBetQuotes(available(amount, betId)));
  quote(12.5);
  return {
    sent,
    logged,
    loggedAmounts,
    /** What a game's page is told when it is opened. */
    offer,
    quote,
    endOffer: () =>
      void store.dispatch(cashout.receiveCashoutBetQuotes({ 1: { betId: '1', quoteStatus: 'NOT_ELIGIBLE' } })),
    leave: () => void store.dispatch(lists.resetMyBets(MyBetsTab.ACTIVE)),
    start: (betId = '1') => void store.dispatch(cashOutBet(betId)),
    loseStatusService: () => store.dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.OFFLINE)),
    logIn,
    logOut,
    /** Presses a button of the dialog in front, and lets everything settle that follows. */
    async press(buttonId: string) {
      const [dialog] = store.getState().alert.dialogQueue;
      if (!dialog) throw new Error('There is no dialog.');
      store.dispatch(alertActions.promoteToVisible(dialog));
      store.dispatch(alertActions.actionAlert({ dialogId: dialog.id, buttonId }));
      await vi.advanceTimersByTimeAsync(5_000);
    },
    dialogs: () =>
      store.getState().alert.dialogQueue.map(({ title, message }) => `${title} ${message}`.replace('\n\n', ' ')),
    state: () => store.getState(),
    bet: () => getMyBetsState(store.getState()).activeBets.bets[0],
  };
}

const cashedOut = { result: MyBetResult.CASHED_OUT, isSettled: true };
const unavailable = ['Cashout unavailable $10 on Team A Moneyline Please try again shortly.'];

test('a bet is bought back once for the amount that was confirmed, however often the button is pressed', async () => {
  const app = open({ outcomes: ['SUCCESS'] });
  app.start();
  app.start();
  expect(app.dialogs()).toEqual([expect.stringContaining('$12.50')]);
  await app.press('positive');
  expect(app.sent).toEqual([{ quote: 12.5, betDelay: 3, cashOutToken: 'for 12.5', betId: '1' }]);
  expect(app.bet()).toMatchObject({ ...cashedOut, pandl: 12.5 });
  expect(app.logged).toEqual(['Cashout Confirmed', 'Cashout Submitted', 'Cashout Success']);

  // What was on its way doesn't bring the offer back.
  app.offer();
  app.quote(12.5);
  expect(canCashout(app.state(), '1')).toBe(false);
  app.start();
  expect(app.dialogs()).toEqual([]);
});

test('a quote that rises while the customer reads the dialog is theirs: they are asked about it, once', async () => {
  const app = open({ outcomes: ['SUCCESS'] });
  app.start();
  app.quote(20);
  await app.press('positive');
  expect([app.sent, app.dialogs()]).toEqual([[], [expect.stringMatching(/amount changed.*\$20\.00/)]]);
  app.quote(21);
  await app.press('positive');
  expect(app.sent).toMatchObject([{ quote: 20, cashOutToken: 'for 20' }]);
  expect(app.bet()).toMatchObject({ ...cashedOut, pandl: 20 });
});

test('an answer that takes its time is waited for', async () => {
  let answer = (_body: unknown) => {};
  const late = new Promise((resolve) => (answer = resolve));
  const app = open({ outcomes: [late] });
  app.start();
  await app.press('positive');
  await vi.advanceTimersByTimeAsync(15_000);
  app.start();
  expect([getCashoutRequesting(app.state(), '1'), app.dialogs()]).toEqual([true, []]);
  answer({ respStatus: 'SUCCESS' });
  await vi.advanceTimersByTimeAsync(0);
  expect([app.bet(), app.sent.length]).toMatchObject([cashedOut, 1]);
});

test.each([20, 60, 110, 200])(
  'a cash out that takes %s s is paid once, whatever is pressed meanwhile',
  async (seconds) => {
    const service: Service = { outcomes: Array.from({ length: 99 }, () => silence) };
    const app = open(service);
    setTimeout(() => (service.closed = { result: 'CASHED_OUT', pandl: 12.5 }), seconds * 1000);
    const told = new Set<string>();
    for (let waited = 0; waited < seconds + 60; waited += 5) {
      app.start();
      for (const dialog of app.dialogs()) told.add(dialog.split(' ').slice(0, 3).join(' '));
      if (app.dialogs().length > 0) await app.press('positive');
      else await vi.advanceTimersByTimeAsync(5_000);
    }
    expect(app.bet()).toMatchObject({ ...cashedOut, pandl: 12.5 });
    expect(app.logged.filter((name) => /Success|Failed/.test(name))).toEqual(['Cashout Success']);
    expect(told.has('Still checking your')).toBe(seconds > 30);
  },
);

test('who no longer waits hears that their bet was settled first', async () => {
  const service: Service = { outcomes: [silence, silence] };
  const app = open(service);
  app.start();
  await app.press('positive');
  await vi.advanceTimersByTimeAsync(26_000);
  expect(app.dialogs()).toEqual([expect.stringMatching(/^Still checking/)]);
  expect([getCashoutRequesting(app.state(), '1'), getCashoutQuoteValue(app.state(), '1')]).toEqual([false, 12.5]);
  service.closed = { result: 'LOST', pandl: 0 };
  await vi.advanceTimersByTimeAsync(10_000);
  expect(app.dialogs()).toEqual([expect.stringMatching(/^Bet not cashed out/)]);
});

test('a cash out that never arrived is told as refused once its offer has ended, and can be asked for again', async () => {
  const service: Service = { outcomes: [silence], areBetsSilent: true };
  const app = open(service);
  app.start();
  await app.press('positive');
  await vi.advanceTimersByTimeAsync(40_000);
  const stillChecking = expect.stringMatching(/^Still checking your cash out \$10 on Team A/);
  expect([app.dialogs(), isOpenForSwap(app.state(), '1')]).toEqual([[stillChecking], false]);
  service.areBetsSilent = false;
  await vi.advanceTimersByTimeAsync(40_000);
  expect(app.dialogs()).toEqual([expect.stringMatching(/^Bet not cashed out \$10 on Team A.*still open/)]);
  expect(isOpenForSwap(app.state(), '1')).toBe(true);
  service.outcomes.push('SUCCESS');
  await app.press('neutral');
  app.start();
  await app.press('positive');
  expect(app.bet()).toMatchObject(cashedOut);
});

const settledFirst = { isListed: false, closed: { result: 'LOST', pandl: 0 } };
test.each([
  ['goes on doesn’t read after it that their bet is still open', 'positive', {}, cashedOut, []],
  ['says no hears that it is', 'negative', {}, { isSettled: false }, [expect.stringMatching(/^Bet not.*still open/)]],
  ['says no hears that it was settled', 'negative', settledFirst, undefined, [expect.stringMatching(/settled/)]],
])('a cash out fails while its customer is asked about the next: who %s', async (_, buttonId, end, bet, dialogs) => {
  const service: Service = { outcomes: [silence, 'SUCCESS'], areBetsSilent: true, ...end };
  const app = open(service);
  app.start();
  await app.press('positive');
  await vi.advanceTimersByTimeAsync(40_000);
  await app.press('positive');
  app.start();
  service.areBetsSilent = false;
  await vi.advanceTimersByTimeAsync(40_000);
  expect(app.logged).toContain('Cashout Failed');
  await app.press(buttonId);
  expect([app.bet(), app.dialogs()]).toMatchObject([bet, dialogs]);
});

test('a list that comes once the customer has logged in again doesn’t say that their bet is open', async () => {
  const service: Service = { outcomes: [silence], areBetsSilent: true };
  const app = open(service);
  app.start();
  await app.press('positive');
  await vi.advanceTimersByTimeAsync(40_000);
  service.closed = { result: 'CASHED_OUT', pandl: 12.5 };
  Object.defineProperty(service, 'areBetsSilent', { get: () => void app.logIn('2', '1') });
  await vi.advanceTimersByTimeAsync(40_000);
  expect([app.bet(), app.dialogs()]).toMatchObject([cashedOut, ['Your bet was cashed out $10 on Team A Moneyline']]);
});

test('a new amount that comes after another bet was cashed out, and its page left, says which bet it is for', async () => {
  let answer = (_body: unknown) => {};
  const late = new Promise((resolve) => (answer = resolve));
  const app = open({ outcomes: [late, 'SUCCESS'], newQuote: 4 });
  app.quote(42, '2');
  for (const betId of ['1', '2']) {
    app.start(betId);
    await app.press('positive');
  }
  app.leave();
  answer({ respStatus: 'INVALID_QUOTE' });
  await vi.advanceTimersByTimeAsync(0);
  expect(app.dialogs()).toEqual([expect.stringMatching(/^Cashout amount changed \$10 on Team A.*\$4\.00/)]);
});

test('the customer gets what they have read, though the quote falls while they read it', async () => {
  const app = open({ outcomes: ['SUCCESS'] });
  app.start();
  app.quote(11);
  await app.press('positive');
  expect(app.sent).toEqual([{ quote: 12.5, betDelay: 3, cashOutToken: 'for 12.5', betId: '1' }]);
  expect(app.bet()).toMatchObject({ ...cashedOut, pandl: 12.5 });
  expect(app.loggedAmounts).toEqual([12.5, 12.5, 12.5]);

  const changesMind = open({ outcomes: [] });
  changesMind.start();
  await changesMind.press('negative');
  expect(changesMind.sent).toEqual([]);
  changesMind.start();
  expect(changesMind.dialogs()).toHaveLength(1);
});

test('who agrees to an offer that has ended meanwhile gets their money, or reads that they don’t', async () => {
  const app = open({ outcomes: ['NOT_ELIGIBLE'] });
  app.start();
  app.endOffer();
  await app.press('positive');
  expect([app.sent.length, app.dialogs()]).toEqual([
    1,
    ['Cashout unavailable $10 on Team A Moneyline This bet canʼt be cashed out.'],
  ]);
});

test('a refused quote is renewed before it is offered again', async () => {
  const app = open({ outcomes: ['INVALID_QUOTE', 'SUCCESS'], newQuote: 10 });
  app.start();
  await app.press('positive');
  expect(app.dialogs()).toEqual([expect.stringMatching(/amount changed.*\$10\.00/)]);
  await app.press('positive');
  expect(app.sent).toMatchObject([{ quote: 12.5 }, { quote: 10 }]);
  expect(app.bet()).toMatchObject({ ...cashedOut, pandl: 10 });
});

test('an outdated quote for the same amount is renewed without asking, but not again and again', async () => {
  const app = open({ outcomes: ['INVALID_QUOTE', 'INVALID_QUOTE', 'SUCCESS'], newQuote: 12.5 });
  app.start();
  await app.press('positive');
  expect([app.sent.length, app.dialogs()]).toEqual([2, [expect.stringContaining('$12.50')]]);
  await app.press('positive');
  expect(app.bet()).toMatchObject(cashedOut);
});

test('a quote that nobody renews is not offered for ever', async () => {
  const app = open({ outcomes: ['INVALID_QUOTE'] });
  app.start();
  await vi.advanceTimersByTimeAsync(31_000);
  await app.press('positive');
  expect([app.sent.length, app.dialogs()]).toEqual([1, unavailable]);
  expect(getCashoutQuoteValue(app.state(), '1')).toBeUndefined();
});

test.each([
  ['without an answer', lost],
  ['when the answer doesn’t say', undefined],
  ['when the first request has arrived after all', 'DUPLICATE_CASHOUT'],
])('%s the list of bets tells that the customer has been paid', async (_name, outcome) => {
  const app = open({ outcomes: [outcome], closed: { result: 'CASHED_OUT', pandl: 12.5 } });
  app.start();
  await app.press('positive');
  expect(app.bet()).toMatchObject({ ...cashedOut, pandl: 12.5 });
  expect(app.dialogs()).toEqual([]);
});

test.each([
  ['a service that breaks down', { outcomes: [brokenDown] }, { isSettled: false }, unavailable],
  [
    'a refusal for good',
    { outcomes: ['ACCESS_DENIED'] },
    { isSettled: false },
    ['Cashout unavailable $10 on Team A Moneyline This bet canʼt be cashed out.'],
  ],
  [
    'a game that was faster',
    { outcomes: ['BET_CLOSED'], closed: { result: 'LOST', pandl: 0 } },
    { isSettled: true, result: 'LOST' },
    [],
  ],
  [
    'a suspended game',
    { outcomes: ['MARKET_SUSPENDED'] },
    { isSettled: false },
    ['Cashout unavailable $10 on Team A Moneyline One or more of your selections is currently suspended.'],
  ],
])('%s pays nothing, and the customer sees why', async (_name, service, bet, dialogs) => {
  const app = open(service);
  app.start();
  await app.press('positive');
  expect(app.bet()).toMatchObject(bet);
  expect(app.dialogs()).toEqual(dialogs);
  expect(app.logged.at(-1)).toBe('Cashout Failed');
  // Nothing is left that would keep the customer from another try.
  if (!bet.isSettled) expect(getCashoutQuoteValue(app.state(), '1')).toBe(12.5);
});

test('a bet that its game has ended is no failure on the page of the game either, and no longer on offer', async () => {
  const app = open({ outcomes: ['BET_CLOSED'], closed: { result: 'LOST', pandl: 0 }, isListed: false });
  app.start();
  await app.press('positive');
  expect([app.dialogs(), canCashout(app.state(), '1')]).toEqual([[], false]);
});

test('without a network nothing is sent, and nobody is kept waiting', async () => {
  const app = open({ outcomes: [] });
  app.start();
  vi.stubGlobal('navigator', { onLine: false });
  await app.press('positive');
  expect([app.sent, app.dialogs()]).toEqual([[], unavailable]);
});

test('a web site whose status service is down cashes out all the same', async () => {
  const app = open({ outcomes: ['SUCCESS'] });
  app.loseStatusService();
  app.start();
  await app.press('positive');
  expect(app.bet()).toMatchObject({ ...cashedOut, pandl: 12.5 });
});

test('whose session ends during a cash out hears that it isn’t confirmed, the next customer nothing', async () => {
  const app = open({ outcomes: [lost] });
  app.start();
  app.logOut();
  await app.press('positive');
  expect([app.sent, app.dialogs()]).toEqual([[], [expect.stringContaining('Your cash out isn’t confirmed')]]);
  app.logIn('2');
  expect(app.dialogs()).toEqual([]);

  const next = open({ outcomes: [lost] });
  next.start();
  next.logOut();
  next.logIn('2');
  await next.press('positive');
  expect([next.sent, next.dialogs()]).toEqual([[], []]);
});

test('a customer whose session is renewed while they decide gets what they agree to', async () => {
  const app = open({ outcomes: ['INVALID_QUOTE', 'SUCCESS'], newQuote: 11 });
  app.start();
  app.logIn('2', '1');
  await app.press('positive');
  app.logIn('3', '1');
  await app.press('positive');
  expect(app.sent).toMatchObject([{ quote: 12.5 }, { quote: 11 }]);
});
