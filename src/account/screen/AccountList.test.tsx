import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { accountActions } from '../model/accountSlice';
import { AccountList } from './AccountList';

test('the VIP pages are there once the customer is known to be a VIP, though their flag came late', async () => {
  const featureFlags = createTestFlags();
  const { screen, store } = await renderInApp(<AccountList />, { dependencies: { featureFlags } });
  featureFlags.setAll({ VESKO_VIP_ACCOUNT_LINKS: true });
  store.dispatch(accountActions.setUserDetails({ userId: '7', vipStatus: { sb: true } }));
  await expect.element(screen.getByText('VIP Account Manager')).toBeInTheDocument();
});
