import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).first();
const link = (name: string) => phone.screen.getByLabel(name, { exact: true }).filter({ visible: true }).first();
const text = (words: string | RegExp) => phone.screen.getByText(words).filter({ visible: true }).first();
const tab = (name: RegExp) => phone.screen.getByRole('tab', { name }).filter({ visible: true }).first();
const field = () => phone.screen.getByPlaceholder('Search');

test('a suggestion leads to games to bet on, and is offered again at the next visit', async () => {
  phone = await openPhone('/?region=NJ');
  await link('Search').click();
  await field().fill('port');
  await button(/^Search sportsbook for Port Alden/).click();
  await button(/Odds$/).click();
  await link('go to betslip').waitFor();

  await button('Close').click();
  await link('Search').click();
  await phone.screen.getByTestId('search-history-header').waitFor();
  await button(/^Search sportsbook for Port Alden/).click();
  await button(/Odds/).waitFor();
});

test('from a sport only its games are found, until the customer asks for all', async () => {
  phone = await openPhone('/?region=NJ');
  await phone.screen.getByTestId('home-popnav-item-Football').click();
  await text('Futures').waitFor();
  await link('Search').click();
  await text('Search in:').waitFor();
  await field().fill('port alden');
  await text(/^Port Alden Harbors @/).waitFor();
  expect(await tab(/Basketball/).count()).toBe(0);

  await button('Clear Football from contextual search').click();
  await tab(/Basketball/).waitFor();
});
