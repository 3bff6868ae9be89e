/*
 * Switches the odds format and the colours in the preferences and checks that both show without a
 * restart. The computed colour of a title, read before and after the switch, stands for the whole
 * scheme.
 */
import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

test('odds and colours are at once as the customer wants them', async () => {
  phone = await openPhone('/?region=NJ');
  const { screen, text } = phone;
  const ground = () => text('Odds format').evaluate((title) => getComputedStyle(title).color);
  await logIn(screen);
  await text('Preferences').click();
  const light = await ground();
  await text('Decimal Odds').click();
  await text(/^Decimal odds is simply multiplying/).waitFor();
  await screen.getByRole('radio', { name: 'Dark' }).click();
  await expect.poll(async () => (await ground()) === light).toBe(false);

  await text('Close').click();
  await screen.getByRole('tab', { name: 'Home' }).click();
  // Only a bare decimal price such as 1.91 matches; an American one such as +150 does not.
  await text(/^\d+\.\d\d$/).waitFor();
});
