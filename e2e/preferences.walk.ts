import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

test('odds and colours are at once as the customer wants them', async () => {
  phone = await openPhone('/?region=NJ');
  const { screen } = phone;
  const shown = (words: string | RegExp) => screen.getByText(words, { exact: true }).filter({ visible: true }).first();
  const ground = () => shown('Odds format').evaluate((title) => getComputedStyle(title).color);
  await logIn(screen);
  await shown('Preferences').click();
  const light = await ground();
  await shown('Decimal Odds').click();
  await screen.getByRole('radio', { name: 'Dark' }).click();
  await expect.poll(async () => (await ground()) === light).toBe(false);

  await shown('Close').click();
  await screen.getByRole('tab', { name: 'Home' }).click();
  await shown(/^\d+\.\d\d$/).waitFor();
});
