import { expect, test } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { Product } from '#/config/environment/product';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { createCashoutRecords } from '../model/cashoutRecords';
import { myBetsDefaultStateRecordsCashoutActions as actions } from '../model/myBetsActions';
import { betOf } from '../model/testBets';
import { CashoutCell } from './CashoutCell';

createTestFlags();

test('a bet shows its worth while the quote and the location are good, and that it is being cashed out', async () => {
  const { screen, store } = await renderInApp(<CashoutCell betId="1" bonusBetsUsed={false} />);
  const quote = (quoteStatus: string, amount = 12.5) =>
    store.dispatch(actions.receiveCashoutBetQuotes({ 1: { betId: '1', quote: amount, quoteStatus } }));
  const worth = screen.getByRole('button', { name: 'Cash out $12.50' });
  const awaited = screen.getByRole('button', { name: 'Cash out', exact: true });
  const unavailable = screen.getByRole('button', { name: 'Cash out unavailable' });
  expect(screen.getByRole('button').elements()).toEqual([]);

  const { 1: record } = createCashoutRecords([betOf()], {});
  if (!record) throw new Error('The bet has no record.');
  store.dispatch(actions.receiveEligibleCashoutBets({ 1: record }));
  await expect.element(awaited).toBeDisabled();
  quote('AVAILABLE');
  await expect.element(unavailable).toBeDisabled();
  store.dispatch(geolocationActions.locationInProgress({ product: Product.SB, renewal: false }));
  await expect.element(awaited).toBeDisabled();
  store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  await expect.element(worth).toBeEnabled();

  quote('AVAILABLE', 0);
  await expect.element(unavailable).toBeDisabled();

  // Nobody renews the quote.
  store.dispatch(
    actions.receiveEligibleCashoutBets({
      1: {
        ...record,
        expires: Date.now() + 300,
        quote: { ...record.quote, quoteResult: { betId: '1', quote: 12.5, quoteStatus: 'AVAILABLE' } },
      },
    }),
  );
  await expect.element(worth).toBeEnabled();
  await expect.element(unavailable).toBeDisabled();
  quote('AVAILABLE');
  await expect.element(worth).toBeEnabled();

  store.dispatch(actions.cashoutRequesting({ betId: '1', requesting: true }));
  await expect.element(screen.getByText('Cashing out')).toBeVisible();
  store.dispatch(actions.cashoutRequesting({ betId: '1', requesting: false }));
  quote('NOT_ELIGIBLE');
  await expect.poll(() => screen.getByRole('button').elements()).toEqual([]);
});
