/*
 * Reads a total off the page, presses it, and looks for the same line and odds on the betslip. The
 * clock is stopped.
 */
import { afterEach, beforeEach, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
beforeEach(async () => void (phone = await openPhone('/?region=NJ', false)));
afterEach(() => phone.close());

test('a price that the shell has found by itself is the one on the betslip', async () => {
  await phone.standIn.post('/stand-in/experiments', { SDUI_NATIVE_PRICING: true });
  await phone.page.reload();
  const screen = phone.page.frameLocator('iframe');
  const total = screen.getByRole('button', { name: /^U [\d.]+ ?[+-]\d+$/ }).first();
  // The button's two lines are line and odds: "U 2.5" is looked up as "Under 2.5".
  const [line = '', odds = ''] = (await total.innerText()).split('\n');
  await total.click();
  await screen.getByText(line.replace('U', 'Under'), { exact: true }).waitFor();
  await screen.getByLabel(`Odds ${odds}`, { exact: true }).waitFor();
});
