/*
 * Walks one customer through the account tab, from login past a hidden balance to logout. The
 * steps lean on each other: what is hidden in the first half has to be found still hidden after
 * the reload. The phone sits in a shared variable so that it gets closed even when an expectation
 * fails.
 */
import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

test('log in from the account tab, see the balance, hide it, log out', async () => {
  phone = await openPhone('/?region=NJ');
  const { screen } = phone;
  await logIn(screen);

  const balance = screen.getByText('$1,000.00').filter({ visible: true });
  await balance.first().waitFor();
  await screen.getByRole('button', { name: 'Show details' }).click();
  await screen.getByText('Shared winnings').waitFor();

  await screen.getByRole('button', { name: 'Hide', exact: true }).click();
  await expect.poll(() => balance.count()).toBe(0);
  // Counted without a visibility filter, so the details must have left the page and not merely be
  // covered.
  expect(await screen.getByText('Shared winnings').count()).toBe(0);

  // The choice outlives the app.
  await phone.page.reload();
  // A reload replaces the frame that `screen` stands for, so the app has to be looked up anew.
  const restarted = phone.page.frameLocator('iframe');
  await restarted.getByRole('tab', { name: 'Account' }).click();
  await restarted.getByRole('button', { name: 'Show balance' }).click();
  await restarted.getByText('$1,000.00').filter({ visible: true }).first().waitFor();

  await restarted.getByRole('button', { name: 'Log out' }).click();
  await restarted.getByText('Log in to view account').waitFor();
});
