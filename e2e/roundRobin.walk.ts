import { afterEach, beforeEach, expect, test } from 'vitest';
import { logIn } from './logIn.ts';
import { openPhone } from '../phone/browser/openPhone.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
beforeEach(async () => {
  phone = await openPhone('/?region=NJ');
  await logIn(phone.screen);
  await phone.screen.getByRole('tab', { name: 'Home' }).click();
  await phone.screen.getByTestId('home-popnav-item-Soccer').click();
});
afterEach(() => phone.close());

const text = (words: string | RegExp) =>
  phone.screen.getByText(words, { exact: true }).filter({ visible: true }).first();
const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).last();

test('the chosen selections make parlays by twos, each with its wager, and one receipt', async () => {
  const draws = phone.screen.getByRole('button', { name: /Tie/ }).filter({ visible: true });
  await draws.nth(3).waitFor();
  // Those that are under way come first: their prices would keep moving.
  for (let fromEnd = 4; fromEnd > 0; fromEnd--) await draws.nth(-fromEnd).click();
  await phone.screen.getByLabel('go to betslip').click();
  await text('Round Robin').click();
  await text('x6').waitFor();

  await phone.screen.getByRole('checkbox').first().click();
  await text('x3').waitFor();
  await phone.screen.getByRole('textbox', { name: /By 2.*Wager/ }).fill('2.5');
  await button('Place 3 bets for $7.50').click();
  await text('Round Robin placed!').waitFor();
  await text(/x3 wagers/).waitFor();
  await button('Done').click();
  await text('$992.50').waitFor();
  await phone.screen.getByRole('tab', { name: 'My Bets' }).click();
  await text(/Round robin by 2s \(3 bets\)/i).waitFor();
  expect(await phone.screen.getByText('$7.50').filter({ visible: true }).count()).toBeGreaterThan(0);
});
