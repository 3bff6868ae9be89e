import { afterEach, beforeEach, expect, test } from 'vitest';
import { logIn } from './logIn.ts';
import { openPhone } from '../phone/browser/openPhone.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
beforeEach(async () => {
  phone = await openPhone('/?region=NJ');
  await logIn(phone.screen);
  await phone.screen.getByRole('tab', { name: 'Home' }).click();
  await phone.screen.getByTestId('home-popnav-item-Basketball').click();
});
afterEach(() => phone.close());

const text = (words: string | RegExp) =>
  phone.screen.getByText(words, { exact: true }).filter({ visible: true }).first();
const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).last();

/** Of the first game that hasn't started: the spread of either side, and the total. */
const spread = (side: number) => phone.screen.getByRole('button', { name: /^Label: [+-]/ }).nth(2 + side);
const total = () => phone.screen.getByRole('button', { name: /^Label: O/ }).nth(1);

test('two selections of a game are one bet, which pays what its boost promises', async () => {
  await spread(0).click();
  await total().click();
  await phone.screen.getByLabel('go to betslip').click();
  await text('2 SELECTIONS').waitFor();
  await phone.screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('10');
  await button(/rewards available, see all/).click();
  await phone.screen.getByRole('radio', { name: /Profit Boost/ }).click();
  await button('Add reward').click();
  await button(/Place \$10 bet.*boosted/).click();
  await text(/placed!/).waitFor();
  await text('30% profit boost').waitFor();
});

test('selections that exclude each other say so until one is taken off', async () => {
  await spread(0).click();
  await spread(1).click();
  await total().click();
  await phone.screen.getByLabel('go to betslip').click();
  await text(/These selections can’t be combined/).waitFor();
  expect(await phone.screen.getByText('2 SELECTIONS').filter({ visible: true }).count()).toBe(1);
  await phone.screen
    .getByRole('button', { name: /^Remove / })
    .filter({ visible: true })
    .first()
    .click();
  await text(/These selections can’t be combined/).waitFor({ state: 'hidden' });
  await text(/Same Game Parlay$/).waitFor();
});
