import { expect, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { renderInApp } from '#/testing/renderInApp';
import { alertActions } from '#/navigation/model/alertSlice';
import { AlertHandler } from './AlertHandler';
import {
  betSlipErrorDialog,
  getRewardErrorCopyKey,
  obpBetSlipErrorDialog,
} from '#/betslip/placement/errors/betErrorDialogs';
import { BetslipErrorHandler } from '#/betslip/placement/errors/BetslipErrorHandler';
import { PerBetTransactionFeeModalProvider } from '#/betslip/fees/PerBetTransactionFeeModalProvider';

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
  store.dispatch(alertActions.actionAlert({ dialogId: 'DIALOG_ID_BET_PLACEMENT_ERROR', buttonId: 'close' }));
  expect(store.getState().betslip.placingBetStatus.type).toBe('NotPlacingBet');
});

test('dialogs name the cause', () => {
  const titles = ['INSUFFICIENT_FUNDS', 'MARKET_SUSPENDED', 'NETWORK_FAILURE', 'unheard of'].map(
    (code) => betSlipErrorDialog(code).title,
  );
  expect(titles).toEqual(['Not enough funds', 'Bet not placed', 'Something went wrong', 'Something went wrong']);
  expect(betSlipErrorDialog('REWARD_EXPIRED', undefined, getRewardErrorCopyKey(false, true)).message).toContain(
    'boosts',
  );
  expect(betSlipErrorDialog('LOSS_LIMIT_EXCEEDED', 'Call for help.').message).toMatch(/\n\nCall for help\.$/);
  expect(obpBetSlipErrorDialog('REQUESTED_PRICE_NOT_AVAILABLE').id).toBe('OBP_DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE');
});

test('dialogs without a sender of their own are answered', async () => {
  const openAppSettings = vi.fn(async () => undefined);
  const { store, navigate } = await renderInApp(<AlertHandler />, {
    dependencies: { deviceSettings: { openAppSettings } },
  });
  const press = (dialogId: string, buttonId: string) =>
    store.dispatch(alertActions.actionAlert({ dialogId, buttonId }));
  press('DIALOG_ID_SESSION_TIMEOUT', 'neutral');
  expect(navigate).not.toHaveBeenCalled();
  press('DIALOG_ID_SESSION_TIMEOUT', 'positive');
  expect(navigate).toHaveBeenCalledExactlyOnceWith('login', {}, { force: true });
  press('DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR', 'positive');
  expect(openAppSettings).toHaveBeenCalledOnce();
});

test('the fee for each bet is explained once in each region that has one', async () => {
  const betFees = {
    defaultFeeAmount: 0.5,
    modal: { title: 'A fee applies', feeAmount: 'Each bet costs <b>{feeAmount}</b>.', gotItButton: 'Got it' },
  };
  const modal = (
    <ConfigContext value={{ config: { static: { betFees } } }}>
      <PerBetTransactionFeeModalProvider />
    </ConfigContext>
  );
  const storage = createTestStorage();
  const dependencies = { featureFlags: createTestFlags(), storage };
  const { screen } = await renderInApp(modal, { dependencies });
  await expect.element(screen.getByText('$0.50')).toBeVisible();
  await screen.getByText('Got it').click();
  await expect.element(screen.getByText('A fee applies')).not.toBeInTheDocument();
  const again = await renderInApp(modal, { dependencies });
  expect(again.screen.getByText('A fee applies').elements()).toEqual([]);
});
