import axios from 'axios';
import { expect, onTestFinished, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { walletActions } from '#/account/model/walletsSlice';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { DOUBLE_PRESS_IN_MS } from '#/design-system/layers/doublePress';
import { alertActions } from '#/navigation/model/alertSlice';
import type { Reward } from '#/rewards/model/rewardKinds';
import { rewardsActions } from '#/rewards/model/rewardsSlice';
import type { ChoiceBetAnswer, ChoiceBetRequest } from '#/services/betBuilder/choiceBets';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { betImpatiently, playClock } from '#/testing/betImpatiently';
import { setShouldUseBonusFunds } from '#/store/session/sessionActions';
import type { RootState } from '#/store/storeTypes';
import { renderInApp } from '#/testing/renderInApp';
import { ObpBetslipErrorHandler } from './ObpBetslipErrorHandler';
import { OBPFastBet } from '../fastBet/OBPFastBet';
import { ObpOrchestration } from '../ObpOrchestration';
import { BetId } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import type { PlacedObpBets } from '../model/obpState';
import { hasAnyWagers } from '../model/selectors/betslipSelectors';
import { getBetNowProps } from './betNow/getBetNowProps';
import { OBPBetNow } from './betNow/OBPBetNow';
import { placeOBPBetThunk } from './placeOBPBet';

vi.mock('#/config/platform/platformChecks', async (original) => ({ ...(await original<object>()), isNative: true }));

const storeKey = 'global';
const source = 'obp_betslip';
const odds = (decimalOdds: number) => ({
  trueOdds: { decimalOdds: { decimalOdds }, fractionalOdds: { numerator: decimalOdds - 1, denominator: 1 } },
});
const quote: QuoteAnswer = {
  betCombinations: [
    {
      betType: 'DOUBLE',
      isSGM: true,
      numLines: 1,
      betReference: 'ref',
      choiceCombinations: [{ choiceId: 'a' }, { choiceId: 'b' }],
      winAvgOdds: odds(4),
    },
    ...['a', 'b'].map((choiceId) => ({
      betType: 'SINGLE' as const,
      betReference: choiceId,
      choiceCombinations: [{ choiceId }],
      winAvgOdds: odds(3),
    })),
  ],
  choiceFailures: [],
};
const placed: ChoiceBetAnswer = {
  respCode: 'SUCCESS',
  result: [
    {
      betNo: 0,
      resultCode: 'SUCCESS',
      betReceiptId: 'O/1',
      totalStake: 5,
      totalPotentialWin: 20,
      // It may leave out the choices: they are those that were sent.
      betModifiers: ['SGM'],
    },
  ],
};
const refusal = (resultCode: string) => ({ respCode: 'BET_PLACEMENT_FAILURE', result: [{ betNo: 0, resultCode }] });

/** A logged-in customer with 100 dollars, and 5 of them on two choices of one game. */
async function open({
  storage = createTestStorage(),
  bets = [] as object[],
  bottom = <OBPBetNow source={source} testID="bet-now" />,
} = {}) {
  const featureFlags = createTestFlags({ [Flag.ZEP_USE_CHAPI]: true, [Flag.ZEP_ENABLE_KELVORA_TAB]: true });
  const send = vi.fn(async (_request: ChoiceBetRequest): Promise<ChoiceBetAnswer> => placed);
  const getQuote = vi.fn(async () => quote);
  const listBets = vi.fn(async () => bets);
  const triggerGeolocation = vi.fn(async () => ({ isSuccess: true }));
  const asRequest = (promise: Promise<unknown>) => ({ promise, cancelToken: axios.CancelToken.source() });
  const app = await renderInApp(
    <>
      <ObpOrchestration />
      <ObpBetslipErrorHandler />
      {bottom}
    </>,
    {
      dependencies: {
        storage,
        featureFlags,
        config: {},
        geolocationManager: { triggerGeolocation },
        runtimeEnv: { getApiKey: (name: ApiKey) => (name === ApiKey.QUORVEL ? 'key' : undefined) },
        methods: {
          [HostType.QPB]: { placeObpBet: (request: ChoiceBetRequest) => asRequest(send(request)) },
          [HostType.QIB]: { getCombinationQuoteForChoices: () => asRequest(getQuote()) },
          [HostType.SB_API]: {
            getMyBets: {
              fetch: (_apiKey: string, isSettled: boolean) =>
                asRequest(isSettled ? Promise.resolve({ bets: [] }) : listBets().then((found) => ({ bets: found }))),
            },
          },
        },
      },
    },
  );
  const { store, screen } = app;
  const choices = Object.fromEntries(
    ['a', 'b'].map((id) => [id, { id, sportexEventId: '1', status: 'ACTIVE', description: `Choice ${id}` }]),
  );
  const experience = { eventId: '1', rampEventId: 'r1', eventName: 'Bears @ Lions' };
  store.dispatch(obpActions.setStoreKey({ experienceKey: '1-Kelvora', isGlobalBetslipEnabled: true }));
  store.dispatch(obpActions.setInitialChapiExperience({ experience, choices, logicalClock: { price: 7 } }));
  store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  store.dispatch(accountActions.setSessionDetails({ token: 'token', sessionId: 's', created: null }));
  store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  const wallet = { type: 'SPORTSBOOK_PLAYABLE', currency: 'USD', balance: 100 };
  store.dispatch(walletActions.setWallets({ coreAccountWallets: { SPORTSBOOK_PLAYABLE: wallet }, xSellWallets: {} }));
  for (const choiceId of ['a', 'b']) store.dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey }));
  await expect.poll(() => store.getState().obp.quotedSelections[storeKey]).toEqual(['a', 'b']);
  const wager = (text: string) => {
    const betKey = { id: BetId.OBP_SAME_GAME, storeKey, eventId: '1' };
    store.dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text }));
  };
  wager('5');
  const button = screen.getByTestId('bet-now');
  async function press(times = 1) {
    // Sooner, it would count as the second half of the former test's, or as one that buys what nobody can have read yet.
    await new Promise((resolve) => setTimeout(resolve, DOUBLE_PRESS_IN_MS));
    await button.click({ clickCount: times });
  }
  const getStatus = () => store.getState().obp.betPlacementStatus;
  return { ...app, storage, send, getQuote, listBets, triggerGeolocation, wager, button, press, getStatus };
}

test('one press, one bet: as it stood on screen', async () => {
  const { button, press, send, getStatus, navigate, store } = await open();
  await expect.element(button).toHaveTextContent('Place $5 bet');
  await press(2);
  await expect.poll(getStatus).toMatchObject({
    type: 'Success',
    receiptScreen: { content: 'SGP', totalWager: '$5.00', betRows: [{ choiceId: 'a' }, { choiceId: 'b' }] },
  });
  expect(navigate.mock.calls).toEqual([['obp-bet-placement']]);
  const leg = { legGroup: '1', eventId: 'r1', hwm: 7, winExpectedOdds: odds(3).trueOdds };
  expect(send.mock.calls).toMatchObject([
    [
      {
        customerRef: expect.any(String),
        acceptLowerOdds: false,
        betDefinitions: [
          {
            betNo: 0,
            betReference: 'ref',
            stakePerLine: 5,
            winExpectedOdds: { trueOdds: { decimalOdds: { decimalOdds: 4 } } },
            choices: [
              { ...leg, choiceId: 'a' },
              { ...leg, choiceId: 'b' },
            ],
          },
        ],
      },
    ],
  ]);
  store.dispatch(obpActions.clearPlacedChoices());
  expect(store.getState().obp.selectedChoices[storeKey]).toEqual([]);
});

test('bonus funds that are switched on pay, also before the balance is known', async () => {
  const { press, send, store } = await open();
  store.dispatch(setShouldUseBonusFunds(true));
  await press();
  await expect.poll(() => send.mock.calls[0]?.[0].useAvailableBonus).toBe(true);
});

test('the panel places what stands in its field, and nothing that waits on the betslip', async () => {
  const { store, screen, send } = await open({ bottom: <OBPFastBet /> });
  const betKey = { id: BetId.OBP_SINGLE, storeKey, choiceId: 'a' };
  store.dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '3' }));
  await expect.element(screen.getByText('$5 SGP wins $15.00')).toBeVisible();
  await screen.getByTestId('wager-input-fastbet').fill('12');
  await screen.getByTestId('fast-bet-obp-bet-now').click();
  await expect
    .poll(() => send.mock.calls[0]?.[0].betDefinitions)
    .toMatchObject([{ betReference: 'ref', stakePerLine: 12 }]);
  expect(send.mock.calls[0]?.[0].betDefinitions).toHaveLength(1);
});

test('an amount that makes no bet keeps the others from being placed, as on the betslip', async () => {
  const { store } = await open();
  const isDisabled = () => getBetNowProps(store.getState(), source).isDisabled;
  expect(isDisabled()).toBe(false);
  const betKey = { id: BetId.OBP_SINGLE, storeKey, choiceId: 'a' };
  store.dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '0' }));
  expect(isDisabled()).toBe(true);
});

test('without a price for all selections the panel says so, and no button offers a part of them instead', async () => {
  const { store, screen, getQuote } = await open({ bottom: <OBPFastBet /> });
  getQuote.mockRejectedValue(new Error('lost'));
  store.dispatch(obpActions.removeChoiceByUser({ choiceId: 'b', storeKey }));
  const betKey = { id: BetId.OBP_SINGLE, storeKey, choiceId: 'a' };
  store.dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '5' }));
  expect(getBetNowProps(store.getState(), source).title).toBe('Place $5 bet');
  store.dispatch(obpActions.selectChoiceByUser({ choiceId: 'b', storeKey }));
  await expect.element(screen.getByText(/^We couldn’t price your bets/)).toBeVisible();
  expect(getBetNowProps(store.getState(), source).title).toBe('Enter wager amount');
  expect(screen.getByText('Choice a').elements()).toEqual([]);
  getQuote.mockResolvedValue(quote);
  await expect.element(screen.getByText(/SGP wins/), { timeout: 10_000 }).toBeVisible();
});

test('a selection that was changed is not on offer until it has been quoted', async () => {
  const { store, getQuote, button, send } = await open();
  let answer = (_quote: QuoteAnswer) => {};
  getQuote.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  store.dispatch(obpActions.removeChoiceByUser({ choiceId: 'b', storeKey }));
  await expect.element(button).toBeDisabled();
  expect(send).not.toHaveBeenCalled();
  answer(quote);
});

test('a reward that was used elsewhere has the bets quoted again', async () => {
  const { store, getQuote } = await open();
  store.dispatch(rewardsActions.setRewards({ rewardTokens: { 5: {} as Reward } }));
  getQuote.mockClear();
  store.dispatch(rewardsActions.setRewards({}));
  expect(getQuote).toHaveBeenCalledOnce();
});

test('a bet that the balance doesn’t cover leads to a deposit of what is missing', async () => {
  const { wager, press, button, navigate, send } = await open();
  wager('101.25');
  await expect.element(button).toHaveTextContent('Deposit to place bet');
  await press();
  expect([navigate.mock.lastCall?.slice(0, 2), send.mock.calls]).toEqual([['deposit', { topUpAmount: 1.25 }], []]);
});

test('a price that is refused is asked for again, and the screen lets go', async () => {
  const { store, send, press, getStatus, getQuote, button } = await open();
  send.mockResolvedValue(refusal('REQUESTED_PRICE_NOT_AVAILABLE'));
  getQuote.mockClear();
  await press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.title).toBe('Odds decreased');
  expect(getQuote).toHaveBeenCalledOnce();
  store.dispatch(obpActions.notPlacingObpBet());
  await expect.element(button).toBeEnabled();
  expect(getStatus()).toEqual({ type: 'NotPlacingBet' });
});

test.each([
  ['the service’s own reason', async () => refusal('INSUFFICIENT_FUNDS'), 'INSUFFICIENT_FUNDS'],
  ['an ended session', () => Promise.reject({ status: 401 }), 'UNAUTHORIZED'],
])('a refusal is told by %s', async (_name, answer, code) => {
  const { send, press, getStatus } = await open();
  send.mockImplementation(answer);
  await press();
  await expect.poll(getStatus).toMatchObject({ type: 'Error', code });
});

test('a bet that fails on the location has it checked anew', async () => {
  const { send, press, triggerGeolocation } = await open();
  send.mockResolvedValue(refusal('GEOLOCATION_FAILURE'));
  await press();
  await expect.poll(() => triggerGeolocation.mock.calls).toMatchObject([[{}, 'Bet Failure', 'Manual Trigger Hook']]);
});

const listBet = () => ({
  betId: '1',
  betReceiptId: 'O/1',
  currentSize: 5,
  potentialWin: '20',
  isSGP: true,
  operationInfo: [],
  placedDate: new Date().toISOString(),
  legs: ['x', 'y'].map((selectionId) => ({ parts: [{ selectionId, eventId: '1' }] })),
});

test('lower odds, and the loss of a reward, are accepted by a press', async () => {
  const { store, getQuote, press, getStatus } = await open();
  const getTitle = () => getBetNowProps(store.getState(), source).title;
  const betKey = { id: BetId.OBP_SAME_GAME, storeKey, eventId: '1' };
  expect(getTitle()).toBe('Place $5 bet');
  store.dispatch(obpActions.applyReward({ betKey, id: 'used elsewhere' }));
  expect(getTitle()).toBe('Accept and place bet');
  store.dispatch(obpActions.removeReward({ betKey }));
  expect(getTitle()).toBe('Place $5 bet');
  const betCombinations = quote.betCombinations.map((bet) => ({ ...bet, winAvgOdds: odds(2) }));
  const lowerQuote = { ...quote, betCombinations };
  store.dispatch(obpActions.receiveCombinationQuote(lowerQuote));
  expect(getTitle()).toBe('Accept and place bet');
  getQuote.mockResolvedValue(lowerQuote);
  await press();
  await expect.poll(getStatus).toMatchObject({ type: 'Success' });
  store.dispatch(obpActions.notPlacingObpBet());
  expect(getTitle()).toBe('Place $5 bet');
});

test('a bet without an answer is sent again under its reference', async () => {
  const { send, press, getStatus } = await open();
  send.mockRejectedValueOnce(new Error('cut'));
  await press();
  await expect.poll(getStatus).toMatchObject({ type: 'Success' });
  const [first, again] = send.mock.calls.map(([{ customerRef }]) => customerRef);
  expect(again).toBe(first);
});

/** The customer has pressed, and the app has ended before the service answered. */
async function leaveUnanswered() {
  const { storage, send, press, screen } = await open();
  send.mockReturnValue(new Promise(() => {}));
  await press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  await screen.unmount();
  return storage;
}

test('what becomes of a bet while the app is closed is found out when its customer is back', async () => {
  const storage = await leaveUnanswered();
  const back = await open({ storage });
  expect(getBetNowProps(back.store.getState(), source)).toMatchObject({
    title: 'Try $5 bet again',
    subTitle: 'You’ll only pay once',
  });
  const guest = { ...back.store.getState(), account: { loginStatus: 'LOGGED_OUT' } } as RootState;
  expect(getBetNowProps(guest, source)).toMatchObject({ title: 'Log in or join to bet', isDisabled: false });
  // At better odds than those of the press.
  const legs = ['Choice a', 'Choice b'].map((eventMarketDescription) => ({
    parts: [{ selectionName: 'Yes', eventMarketDescription, eventId: '1' }],
  }));
  back.listBets.mockResolvedValue([{ ...listBet(), betPrice: 4.5, legs }]);
  await expect.poll(back.getStatus).toMatchObject({
    type: 'Success',
    receiptScreen: { betId: 'O/1', potentialPayout: '$20.00' },
    placedChoices: { choiceIds: ['a', 'b'] },
  });
  expect(back.send).not.toHaveBeenCalled();
});

test('a bet of the same wager from another device is told as what it is, or not at all', async () => {
  const storage = await leaveUnanswered();
  const listAs = (selectionName: string, betPrice: number) => {
    const part = { selectionName, eventId: '1', eventDescription: 'Bears @ Lions' };
    return { ...listBet(), betPrice, legs: [1, 2].map((selectionId) => ({ parts: [{ ...part, selectionId }] })) };
  };
  const back = await open({ storage, bets: [listAs('Nobody', 1.01)] });
  await expect.poll(() => back.listBets.mock.calls.length).toBeGreaterThan(2);
  expect(back.getStatus().type).toBe('NotPlacingBet');

  back.listBets.mockResolvedValue([listAs('Lions', 4)]);
  await expect.poll(back.getStatus, { timeout: 10_000 }).toMatchObject({ type: 'Success' });
  const { choices, betPlacementStatus } = back.store.getState().obp;
  const { receiptScreen } = betPlacementStatus as PlacedObpBets;
  const rows = receiptScreen?.type === 'List' ? receiptScreen.betRows : [];
  expect(rows.map((row) => 'choiceId' in row && choices[row.choiceId])).toMatchObject([
    { description: 'Lions', game: { name: 'Bears @ Lions' } },
    { description: 'Lions' },
  ]);
});

test('of two bets that look alike among those of the customer, none is told before both are there', async () => {
  const storage = await leaveUnanswered();
  const key = 'bet-builder/unansweredBets';
  const [attempt] = JSON.parse(storage.getItem(key) || '[]');
  storage.setItem(key, JSON.stringify([attempt, { ...attempt, customerRef: 'other' }]));

  const back = await open({ storage, bets: [listBet()] });
  await expect.poll(() => back.listBets.mock.calls.length).toBeGreaterThan(2);
  expect(back.getStatus().type).toBe('NotPlacingBet');
  back.listBets.mockResolvedValue([listBet(), { ...listBet(), betReceiptId: 'O/2' }]);
  await expect.poll(back.getStatus, { timeout: 10_000 }).toMatchObject({ type: 'Success' });
});

test('a bet of the main betslip on the same game is not taken for one that never arrived', async () => {
  const storage = createTestStorage();
  const runners = ['1.1', '1.2'].map((marketId) => ({ marketId, selectionId: 7 }));
  const betDefinitions = [{ betNo: 1, stakePerLine: 5, legs: runners.map((runner) => ({ betRunners: [{ runner }] })) }];
  const wanted = { key: 'other', names: [], title: '$5 on Bears' };
  const press = { customerRef: 'other', customerId: 'ann', pressedAt: Date.now(), serverTimeOffset: 0 };
  storage.setItem('betslip/unansweredBets', JSON.stringify([{ ...press, bets: { wanted, betDefinitions } }]));
  const app = await open({ storage });
  app.send.mockRejectedValueOnce(new Error('cut')).mockResolvedValue(refusal('INSUFFICIENT_FUNDS'));
  const legs = runners.map((runner) => ({ parts: [{ ...runner, eventId: '1' }] }));
  app.listBets.mockImplementation(async () => [{ ...listBet(), legs }]);
  playClock();
  void app.store.dispatch(placeOBPBetThunk({ source }));
  await vi.advanceTimersByTimeAsync(25_000);
  expect(app.getStatus()).toMatchObject({ type: 'Error', code: 'INSUFFICIENT_FUNDS' });
});

test.each([20, 60, 110, 200])(
  'a bet that the service takes after %s s is sold once, whatever is pressed meanwhile',
  async (seconds) => {
    const { sold, told } = await betImpatiently({
      seconds,
      createBet: listBet,
      async open({ place, listBets }, storage) {
        const opened = await open({ storage });
        opened.listBets.mockImplementation(listBets);
        opened.send.mockImplementation(({ customerRef }) => place(customerRef).then(() => placed));
        return { ...opened, press: () => void opened.store.dispatch(placeOBPBetThunk({ source })) };
      },
    });
    expect(sold.size).toBe(1);
    expect(told).toEqual(seconds > 30 ? ['Still checking your bet'] : []);
  },
);

test('what is placed leaves its own betslip, though a link has led to other choices and another betslip meanwhile', async () => {
  const { store, send, press, getStatus } = await open();
  let answer = (_placed: ChoiceBetAnswer) => {};
  send.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  store.dispatch(obpActions.selectChoiceByUser({ choiceId: 'c', storeKey }));
  store.dispatch(obpActions.setStoreKey({ experienceKey: '2-Kelvora', isGlobalBetslipEnabled: false }));
  store.dispatch(obpActions.selectChoiceByUser({ choiceId: 'a', storeKey: '2-Kelvora' }));
  answer(placed);
  await expect.poll(getStatus).toMatchObject({ type: 'Success' });
  store.dispatch(obpActions.clearPlacedChoices());
  expect(store.getState().obp.selectedChoices).toEqual({ [storeKey]: ['c'], '2-Kelvora': ['a'] });
});

test('of a press that was taken in part, what was refused stays, and no wager that may be placed already', async () => {
  const { store, send, getQuote, press, getStatus } = await open();
  const betKey = { id: BetId.OBP_SINGLE, storeKey, choiceId: 'a' };
  store.dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '3' }));
  send.mockImplementation(async ({ betDefinitions }) => ({
    respCode: 'BET_PLACEMENT_FAILURE',
    result: betDefinitions.map(({ betNo, betType }) =>
      betType === 'SINGLE'
        ? { betNo, resultCode: 'SUCCESS', betReceiptId: 'O/1', totalStake: 3, totalPotentialWin: 9 }
        : { betNo, resultCode: 'STAKE_LIMIT_EXCEEDED' },
    ),
  }));
  getQuote.mockClear();
  await press();
  await expect.poll(getStatus).toMatchObject({ type: 'Success', unplacedBets: 1 });
  // The references are used up.
  await expect.poll(() => getQuote.mock.calls.length).toBeGreaterThan(0);
  // Also for who uses the selections again.
  expect(hasAnyWagers(store.getState())).toBe(false);
  store.dispatch(obpActions.clearPlacedChoices());
  expect(store.getState().obp.selectedChoices[storeKey]).toEqual(['a', 'b']);
});

test('a refusal that names no bet is told, too', async () => {
  const { store, send, press } = await open();
  send.mockResolvedValue({ respCode: 'BET_PLACEMENT_FAILURE', failureReason: 'Accept the new Terms and Conditions.' });
  await press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.title).toBe('New Terms of Use');
  expect(send).toHaveBeenCalledOnce();
});

test.each(['5', '101'])('without network nothing is sent, and the press on a $%s bet says so', async (amount) => {
  const { send, press, store, getStatus, wager } = await open();
  wager(amount);
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  onTestFinished(() => void vi.restoreAllMocks());
  await press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.message).toContain('wasn’t sent');
  expect([send.mock.calls, getStatus()]).toEqual([[], { type: 'NotPlacingBet' }]);
});

test('without network nobody hears that a bet wasn’t sent which may be placed already', async () => {
  const { send, press, store } = await open({ storage: await leaveUnanswered() });
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  onTestFinished(() => void vi.restoreAllMocks());
  await press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.title).toBe('Still checking your bet');
  expect(send).not.toHaveBeenCalled();
});

test('who is asked whether they want a further bet gets the one that they pressed for, whatever comes meanwhile', async () => {
  const { store, getQuote, send, wager, press } = await open({ storage: await leaveUnanswered() });
  const [double, ...singles] = quote.betCombinations;
  const triple = {
    ...double,
    betReference: 'ref3',
    choiceCombinations: ['a', 'b', 'c'].map((choiceId) => ({ choiceId })),
  };
  const onThree = { ...quote, betCombinations: [triple, ...singles] } as QuoteAnswer;
  getQuote.mockResolvedValue(onThree);
  store.dispatch(obpActions.selectChoiceByUser({ choiceId: 'c', storeKey }));
  await expect.poll(() => store.getState().obp.quotedSelections[storeKey]).toHaveLength(3);
  wager('50');
  getQuote.mockResolvedValue(quote);
  store.dispatch(obpActions.receiveCombinationQuote(quote));
  wager('7');
  await press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.id).toBe('DIALOG_ID_FURTHER_BET');
  // The suspension has ended, and the amount for all three is there again.
  store.dispatch(obpActions.receiveCombinationQuote(onThree));
  const [dialog] = store.getState().alert.dialogQueue;
  if (dialog) store.dispatch(alertActions.promoteToVisible(dialog));
  store.dispatch(alertActions.actionAlert({ dialogId: 'DIALOG_ID_FURTHER_BET', buttonId: 'positive' }));
  await expect
    .poll(() => send.mock.lastCall?.[0].betDefinitions)
    .toMatchObject([{ betReference: 'ref', stakePerLine: 7, choices: [{ choiceId: 'a' }, { choiceId: 'b' }] }]);
});

test('odds that have moved while the customer was asked are still to be accepted', async () => {
  const { store, getQuote, send, wager, press, button, getStatus } = await open({ storage: await leaveUnanswered() });
  wager('7');
  await press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.id).toBe('DIALOG_ID_FURTHER_BET');
  const [double, ...singles] = quote.betCombinations;
  const lower = { ...quote, betCombinations: [{ ...double, winAvgOdds: odds(2) }, ...singles] } as QuoteAnswer;
  getQuote.mockResolvedValue(lower);
  store.dispatch(obpActions.receiveCombinationQuote(lower));
  send.mockResolvedValue(refusal('BET_PLACEMENT_RUNNER_FAILURE'));
  const [dialog] = store.getState().alert.dialogQueue;
  if (dialog) store.dispatch(alertActions.promoteToVisible(dialog));
  store.dispatch(alertActions.actionAlert({ dialogId: 'DIALOG_ID_FURTHER_BET', buttonId: 'positive' }));
  await expect.poll(() => getStatus().type).toBe('Error');
  expect(send.mock.lastCall?.[0].betDefinitions).toMatchObject([
    { winExpectedOdds: { trueOdds: { decimalOdds: { decimalOdds: 4 } } } },
  ]);
  await expect.element(button).toHaveTextContent('Accept');
});
