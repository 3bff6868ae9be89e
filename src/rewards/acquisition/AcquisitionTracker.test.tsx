import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { renderInApp } from '#/testing/renderInApp';
import { promotionsActions } from '../model/promotionsSlice';
import { AcquisitionTracker } from './AcquisitionTracker';

const open = (fulfilled: boolean, stored?: Record<string, string>) => {
  const promotion = { promoCode: 'WELCOME', title: 'Bet and get', fulfilled, steps: [{ label: 'Bet', progress: 50 }] };
  const action = promotionsActions.receiveMerchandising({
    promotions: { WELCOME: promotion },
    modules: { ACQUISITION: ['WELCOME'] },
  });
  return renderInApp(<AcquisitionTracker />, { state: rootReducer(undefined, action), stored });
};

test('the welcome offer stays until it is fulfilled; put away, it doesn’t come back', async () => {
  const first = await open(false);
  await expect.element(first.screen.getByText('Bet and get')).toBeVisible();
  expect(first.screen.getByRole('button', { name: 'Close' }).query()).toBeNull();
  await first.screen.unmount();

  const { screen, storage } = await open(true);
  await screen.getByRole('button', { name: 'Close' }).click();
  await expect.element(screen.getByText('Bet and get')).not.toBeInTheDocument();
  expect(storage.getItem('showPromoWELCOME')).toBe('false');
  await screen.unmount();

  const next = await open(true, { showPromoWELCOME: 'false' });
  expect(next.screen.getByText('Bet and get').query()).toBeNull();
});
