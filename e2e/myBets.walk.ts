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

/** Bets ten dollars on the draw of a soccer game, and goes to the bet. */
async function betOnDraw() {
  await tab('Home').click();
  await phone.screen.getByTestId('home-popnav-item-Soccer').click();
  await phone.screen.getByRole('button', { name: /Tie/ }).filter({ visible: true }).first().click();
  await phone.screen.getByLabel('go to betslip').click();
  await phone.screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('10');
  await phone.screen.getByRole('button', { name: 'Place $10 bet' }).last().click();
  await phone.screen.getByRole('button', { name: 'Done' }).last().click();
  await tab('My Bets').click();
  await selection().waitFor();
}

test('a bet moves from the open to the settled ones when its game ends, and its winnings to the balance', async () => {
  await betOnDraw();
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
  await button(/^Bet Back Token available/).click();
  await text('Your rewards').waitFor();
  await button('Close').click();
  await button(/^Cash out \$/).click();
  await button(/^Cashout \$/).click();
  await text('CASHED OUT').waitFor();
  await text('Settled Bets').waitFor();

  await phone.standIn.post('/stand-in/clock', { advanceMs: FIVE_HOURS_IN_MS });
  await text('This matchup has ended').waitFor();
  await text('CASHED OUT').waitFor();
});

test('bets stay in the region where they were placed, and are found from another one', async () => {
  await betOnDraw();
  const name = (await selection().textContent()) ?? '';
  await phone.page.goto(`${phone.server.url}/?region=PA`);
  const inPennsylvania = phone.page.frameLocator('iframe');
  await inPennsylvania.getByRole('tab', { name: 'My Bets' }).click();
  await inPennsylvania.getByText('No active bets').waitFor();
  await inPennsylvania.getByRole('button', { name: 'PA', exact: true }).click();
  await inPennsylvania.getByText('NJ', { exact: true }).click();
  await inPennsylvania.getByText('NJ bets').waitFor();
  await inPennsylvania.getByText(name, { exact: true }).filter({ visible: true }).first().waitFor();
});

test('the link to a shared bet brings its selection to the betslip of whoever follows it', async () => {
  await betOnDraw();
  const name = (await selection().textContent()) ?? '';
  await phone.screen.getByRole('button', { name: 'Share Bet' }).click();
  await phone.screen.getByRole('button', { name: 'Share to: Facebook' }).click();
  const opened = await phone.screen.waitForFunction(() => window.phone?.shell.openedElsewhere.value.at(0));
  const link = new URL((await opened.jsonValue()) ?? '').searchParams.get('u') ?? '';
  await phone.screen.getByRole('button', { name: 'Close' }).filter({ visible: true }).click();
  // It was covered, not left.
  await selection().waitFor();

  await phone.screen.evaluate((url) => window.phone?.shell.openedLinks.next(url), link);
  await phone.screen.getByText('Betslip (1)').waitFor();
  await phone.screen.getByText(name, { exact: true }).filter({ visible: true }).first().waitFor();
});
