import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { alertActions } from '#/navigation/model/alertSlice';
import { betslipActions } from '../../model/betslipSlice';
import { betSlipErrorDialog, getRewardErrorCopyKey, obpBetSlipErrorDialog } from './betErrorDialogs';
import { BetslipErrorHandler } from './BetslipErrorHandler';

const priceChange = 'DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE';

test('a refused price asks the customer once; who takes lower odds is led back to the betslip at once', async () => {
  const { store, log } = await renderInApp(<BetslipErrorHandler />);
  const queue = () => store.getState().alert.dialogQueue.map(({ id }) => id);
  const status = () => store.getState().betslip.placingBetStatus.type;
  const refuse = () => store.dispatch(betslipActions.placeBetError({ code: 'REQUESTED_PRICE_NOT_AVAILABLE' }));

  refuse();
  await expect.poll(queue).toEqual([priceChange]);
  expect(log.mock.calls.map(([, { eventLabel }]) => eventLabel)).toEqual(['manually_accept_odds']);

  store.dispatch(alertActions.removeAlertId(priceChange));
  store.dispatch(alertActions.actionAlert({ dialogId: priceChange, buttonId: 'positive' }));
  expect(status()).toBe('NotPlacingBet');
  expect(store.getState().betslip.acceptLowerOdds).toBe(true);
  expect(log).toHaveBeenCalledTimes(2);

  refuse();
  await expect.poll(status).toBe('NotPlacingBet');
  expect(queue()).toEqual([]);
  expect(log).toHaveBeenCalledTimes(2);

  // By then they do something else: no betslip shows what became of that bet.
  store.dispatch(betslipActions.placeBetError({ code: 'REQUESTED_PRICE_NOT_AVAILABLE', about: '$5 on Bears' }));
  await expect.poll(() => store.getState().alert.dialogQueue[0]).toMatchObject({ title: 'Bet not placed' });
});

test('any other failure has one dialog, any button of which ends the placement; odds are checked when asked for', async () => {
  const { store } = await renderInApp(<BetslipErrorHandler />);
  store.dispatch(
    betslipActions.placeBetError({
      code: 'GENERAL_FAILURE',
      reason: 'The Terms and Conditions were not accepted.',
      forceCheckingOdds: true,
    }),
  );
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.title).toBe('New Terms of Use');
  expect(store.getState().betslip.checkingOdds).toBe(true);
  const press = () =>
    store.dispatch(alertActions.actionAlert({ dialogId: 'DIALOG_ID_BET_PLACEMENT_ERROR', buttonId: 'close' }));
  press();
  expect(store.getState().betslip.placingBetStatus.type).toBe('NotPlacingBet');

  store.dispatch(betslipActions.placeBetError({ code: 'NOT_TAKEN', about: '$5 on Bears' }));
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.message).toMatch(/^\$5 on Bears\n\nThis bet/);
  store.dispatch(betslipActions.resetPlacingBetStatus());
  await expect.poll(() => store.getState().alert.dialogQueue).toEqual([]);

  // The window of a refusal that is over ends nothing that has begun since.
  store.dispatch(betslipActions.placeBet({}));
  press();
  expect(store.getState().betslip.placingBetStatus.type).toBe('PlacingBet');
});

test('a bet that needs a log-in offers it once, though the ended session has a dialog of its own', async () => {
  const { store } = await renderInApp(<BetslipErrorHandler />);
  const queue = () => store.getState().alert.dialogQueue.map(({ id }) => id);
  store.dispatch(betslipActions.placeBetError({ code: 'UNAUTHORIZED' }));
  await expect.poll(queue).toEqual(['DIALOG_ID_BET_PLACEMENT_ERROR']);
  const sessionEnded = { ...betSlipErrorDialog('UNAUTHORIZED'), id: 'DIALOG_ID_SESSION_TIMEOUT' };
  store.dispatch(alertActions.showAlert(sessionEnded));
  store.dispatch(alertActions.actionAlert({ dialogId: 'DIALOG_ID_BET_PLACEMENT_ERROR', buttonId: 'positive' }));
  expect(queue()).not.toContain('DIALOG_ID_SESSION_TIMEOUT');
});

test('dialogs name the cause', () => {
  const titles = ['INSUFFICIENT_FUNDS', 'MARKET_SUSPENDED', 'OFFLINE', 'GEOLOCATION_FAILURE', 'unheard of'].map(
    (code) => betSlipErrorDialog(code).title,
  );
  expect(titles).toEqual([
    'Not enough funds',
    'Bet not placed',
    'Youʼre offline',
    'We couldn’t verify your location',
    'Something went wrong',
  ]);
  expect(betSlipErrorDialog('UNAUTHORIZED').buttons?.[0]?.link?.details).toEqual({ route: 'login' });
  expect(betSlipErrorDialog('REWARD_EXPIRED', undefined, getRewardErrorCopyKey(false, true)).message).toContain(
    'boosts',
  );
  expect(betSlipErrorDialog('unheard of', undefined, 'rewards', 'Betting has closed.').message).toMatch(/^Betting has/);
  expect(betSlipErrorDialog('LOSS_LIMIT_EXCEEDED', 'Call for help.').message).toMatch(/\n\nCall for help\.$/);
  expect(obpBetSlipErrorDialog('REQUESTED_PRICE_NOT_AVAILABLE').id).toBe('OBP_DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE');
});
