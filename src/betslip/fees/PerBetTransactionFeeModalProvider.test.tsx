/*
 * Dismisses the explanation in one render and expects it to stay away in a second one that shares
 * the same storage.
 */
import { expect, test } from 'vitest';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { renderInApp } from '#/testing/renderInApp';
import { PerBetTransactionFeeModalProvider } from './PerBetTransactionFeeModalProvider';

test('the fee for each bet is explained once in each region that has one', async () => {
  // The default fee of 0.5 has to reach the placeholder in the modal's text, which is why $0.50 is
  // expected below.
  const betFees = {
    defaultFeeAmount: 0.5,
    modal: { title: 'A fee applies', feeAmount: 'Each bet costs <b>{feeAmount}</b>.', gotItButton: 'Got it' },
  };
  const modal = (
    <ConfigContext value={{ config: { static: { betFees } } }}>
      <PerBetTransactionFeeModalProvider />
    </ConfigContext>
  );
  // Created once and handed to both renders; with one for each, the second would show the modal
  // again.
  const storage = createTestStorage();
  const dependencies = { featureFlags: createTestFlags(), storage };
  const { screen } = await renderInApp(modal, { dependencies });
  await expect.element(screen.getByText('$0.50')).toBeVisible();
  await screen.getByText('Got it').click();
  await expect.element(screen.getByText('A fee applies')).not.toBeInTheDocument();
  // A new render starts with fresh component state, so only the stored value can keep the modal
  // hidden.
  const again = await renderInApp(modal, { dependencies });
  expect(again.screen.getByText('A fee applies').elements()).toEqual([]);
});
