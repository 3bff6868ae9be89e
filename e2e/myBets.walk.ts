import { afterEach, beforeEach, test } from 'vitest';
import { dollarFormatter } from '#/store/maths/money';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
beforeEach(async () => {
  phone = await openPhone('/?region=NJ');
  await logIn(phone.screen);
});
afterEach(() => phone.close());

const FIVE_HOURS_IN_MS = 5 * 60 * 60 * 1000;
const tab = (name: string | RegExp) => phone.screen.getByRole('tab', { name });
const selection = () => phone.screen.getByTestId('my-bets-selection-name').filter({ visible: true }).first();

test('a bet moves from the open to the settled ones when its game ends, and its winnings to the balance', async () => {
  await tab('Home').click();
  await phone.screen.getByTestId('home-popnav-item-Soccer').click();
  await phone.screen.getByRole('button', { name: /Tie/ }).filter({ visible: true }).first().click();
  await phone.screen.getByLabel('go to betslip').click();
  await phone.screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('10');
  await phone.screen.getByRole('button', { name: 'Place $10 bet' }).last().click();
  await phone.screen.getByRole('button', { name: 'Done' }).last().click();

  await tab('My Bets').click();
  await selection().waitFor();
  await phone.standIn.post('/stand-in/clock', { advanceMs: FIVE_HOURS_IN_MS });
  await tab('Settled').click();
  await selection().waitFor();
  const returns = await phone.screen.getByTestId('my-bets-returns').first().textContent();
  const returned = Number(/\$([\d.]+)/.exec(returns ?? '')?.[1]);
  await tab('Open').click();
  await phone.screen.getByText('No active bets').waitFor();

  await tab('Account').click();
  await phone.screen
    .getByText(dollarFormatter(990 + returned))
    .filter({ visible: true })
    .first()
    .waitFor();
});

test('a bet stands in its game’s own tab until it is cashed out, then among the settled ones there', async () => {
  const button = (name: string | RegExp) =>
    phone.screen.getByRole('button', { name }).filter({ visible: true }).first();
  const text = (words: string | RegExp) => phone.screen.getByText(words).filter({ visible: true }).first();
  await tab('Home').click();
  await phone.screen.getByTestId('home-popnav-item-Basketball').click();
  await text(/\d+:\d\d [AP]M ET$/).click();
  await button(/moneyline/i).click();
  await phone.screen.getByRole('textbox', { name: /Wager/ }).fill('10');
  await button('Place $10 bet').click();
  await button('Done').click();

  await tab(/My Bets.*1 active bet/).click();
  await text('Active Bets').waitFor();
  await button(/^Cash out \$/).click();
  await button(/^Cashout \$/).click();
  await text('CASHED OUT').waitFor();
  await text('Settled Bets').waitFor();
});
