import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { createCashoutRecords } from '#/my-bets/model/cashoutRecords';
import { myBetsDefaultStateRecordsCashoutActions as cashout } from '#/my-bets/model/myBetsActions';
import { betOf, legOn } from '#/my-bets/model/testBets';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { layoutEventDocumentParser } from '#/services/documents/pages/eventLayout';
import { eventContentReceived } from '#/store/content/contentActions';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { eventContentActions } from '../model/content/eventContentSlice';
import { EventBetsTab } from './EventBetsTab';

const featureFlags = createTestFlags();

const pageOf = (inPlay: boolean) => {
  const response = { layout: { page: { eventId: 5 } }, attachments: { events: { 5: { eventId: 5, inPlay } } } };
  return eventContentReceived({})(layoutEventDocumentParser.parse({ response }));
};

const ask = () => ({ promise: Promise.resolve({}), cancelToken: axios.CancelToken.source() });
const open = (getBetTokens = ask, getEligibleBets = ask) =>
  renderInApp(
    <OnlyScreen>
      <EventBetsTab eventId={5} />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags,
        methods: {
          [HostType.DQN]: {
            getBetTokens: { fetch: getBetTokens },
            getBetQuotes: { fetch: ask },
            getEligibleBets: { fetch: getEligibleBets },
          },
        },
      },
    },
  );

test('the tokens for a bet are looked at again as soon as the game has begun', async () => {
  const askForTokens = vi.fn(ask);
  const { store } = await open(askForTokens);
  store.dispatch(pageOf(false));
  store.dispatch(eventContentActions.eventBetsReceived({ eventId: 5, bets: [betOf()] }));
  await vi.waitFor(() => expect(askForTokens).toHaveBeenCalledOnce());
  store.dispatch(pageOf(true));
  await vi.waitFor(() => expect(askForTokens).toHaveBeenCalledTimes(2));
});

test('a look at My Bets, which knows other bets, takes no cash out from a game’s own', async () => {
  const askForCashOuts = vi.fn(() => ({ ...ask(), promise: Promise.resolve(createCashoutRecords([betOf()], {})) }));
  const { screen, store } = await open(ask, askForCashOuts);
  store.dispatch(pageOf(false));
  store.dispatch(eventContentActions.eventBetsReceived({ eventId: 5, bets: [betOf()] }));
  const cashOut = screen.getByTestId('cashout-button');
  await expect.element(cashOut).toBeVisible();
  const lookAtMyBets = async () => {
    store.dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND));
    store.dispatch(cashout.receiveEligibleCashoutBets({}));
    await new Promise((resolve) => setTimeout(resolve, 50));
    store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE));
  };
  await lookAtMyBets();
  await expect.element(cashOut).toBeVisible();
  expect(askForCashOuts).toHaveBeenCalledTimes(2);

  store.dispatch(cashout.cashoutRequesting({ betId: '1', requesting: true }));
  await lookAtMyBets();
  await vi.waitFor(() => expect(askForCashOuts).toHaveBeenCalledTimes(3));
  await expect.element(screen.getByText('Cashing out')).toBeVisible();
});

test('a parlay that ends on screen keeps its legs there', async () => {
  const { screen, store } = await open();
  store.dispatch(pageOf(true));
  const legs = ['Bears', 'Wolves'].map((selectionName) => legOn({ selectionName }));
  const receive = (isSettled: boolean) => {
    const bets = [betOf({ betType: 'DBL', isSGP: true, isSettled, legs })];
    store.dispatch(eventContentActions.eventBetsReceived({ eventId: 5, bets }));
  };
  receive(false);
  await expect.element(screen.getByText('Wolves', { exact: true })).toBeVisible();
  receive(true);
  await expect.element(screen.getByText('Settled Bets')).toBeVisible();
  await expect.element(screen.getByText('Wolves', { exact: true })).toBeVisible();
});
