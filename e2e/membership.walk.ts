import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

test('an invited customer joins the paid membership, has it after a restart, too, and leaves it again', async () => {
  phone = await openPhone();
  await phone.standIn.post('/stand-in/experiments', { FEZZA_QVPRO_PHASE_II: { sanity: { cohort: 'INVITED' } } });
  await phone.page.reload();
  // Unlike a frame, it is still there after a restart.
  const screen = phone.page.frameLocator('iframe');
  const shop = screen.frameLocator('iframe');
  const button = (name: string) => screen.getByRole('button', { name }).filter({ visible: true }).last();
  const text = (words: string) => screen.getByText(words, { exact: true }).filter({ visible: true }).last();

  await logIn(screen);
  await button('Learn more').click();
  await button('Subscribe').click();
  await shop.getByText('Pay $9.99').click();
  await shop.getByText('Back to the app').click();
  await text('You’re in').waitFor();
  await button('Start betting').click();

  await phone.page.reload();
  await screen.getByRole('tab', { name: 'Account' }).click();
  await text('You’re a member').waitFor();
  await text('2 Profit Boosts').waitFor();

  await text('Quorvel Pro').click();
  await button('Manage').click();
  await shop.getByText('End membership').click();
  await shop.getByText('Back to the app').click();
  await expect.poll(() => button('Manage').count()).toBe(0);
  await button('close button').click();
  await text('More from every bet').waitFor();
  await text('1 Profit Boost').waitFor();
});
