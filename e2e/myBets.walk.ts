/*
 * Follows placed bets through My Bets: from open to settled, within their game's own tab, across
 * regions, and by a shared link to a betslip. `betInTurns` gives each test a customer with 1,000
 * dollars and no bets, which the fixed balances rest on. Games are brought to their end by moving
 * the server's clock five hours on, not by waiting.
 */
import { expect, test } from 'vitest';
import { dollarFormatter } from '#/store/maths/money';
import { betInTurns, type SportPhone } from './openSport.ts';

let phone: SportPhone;
betInTurns('Soccer', (next) => (phone = next));

const FIVE_HOURS_IN_MS = 5 * 60 * 60 * 1000;
/**
 * With no earlier bets, the first visible name belongs to the bet that the test has just placed.
 */
const selection = () => phone.screen.getByTestId('my-bets-selection-name').filter({ visible: true }).first();

const betOnDraw = () => phone.placeTenDollarsOn(phone.draws().first());

test('a bet moves from the open to the settled ones when its game ends, and its winnings to the balance', async () => {
  await betOnDraw();
  await phone.standIn.post('/stand-in/clock', { advanceMs: FIVE_HOURS_IN_MS });
  await phone.tab('Settled').click();
  await selection().waitFor();
  // Nobody can follow it any more.
  expect(await phone.screen.getByRole('button', { name: 'Share Bet' }).filter({ visible: true }).count()).toBe(0);
  const returns = await phone.screen.getByTestId('my-bets-returns').filter({ visible: true }).first().textContent();
  // Takes the amount out of the text: "$25.50" gives 25.5, and the balance expected below is then
  // 990 + 25.5, shown as $1,015.50. A lost bet returns 0 and leaves $990.00.
  const returned = Number(/\$([\d.]+)/.exec(returns ?? '')?.[1]);
  await phone.tab('Open').click();
  await phone.screen.getByText('No active bets').waitFor();

  await phone.tab('Account').click();
  await phone.text(dollarFormatter(990 + returned)).waitFor();
});

test('a bet stands in its game’s own tab until it is cashed out, then among the settled ones there', async () => {
  await phone.tab('Home').click();
  await phone.screen.getByTestId('home-popnav-item-Basketball').click();
  // A start time such as "7:05 PM ET" in place of a game clock marks a game that has yet to begin.
  await phone.text(/\d+:\d\d [AP]M ET$/).click();
  await phone.button(/moneyline/i).click();
  await phone.screen.getByRole('textbox', { name: /Wager/ }).fill('10');
  await phone.button('Place $10 bet').click();
  await phone.button('Done').click();

  await phone.tab(/My Bets.*1 active bet/).click();
  await phone.text('Active Bets').waitFor();
  await phone.button(/^Bet Back Token available/).click();
  await phone.text('Your rewards').waitFor();
  await phone.button('Close').click();
  await phone.button(/^Cash out \$/).click();
  // The two buttons differ in spelling: "Cash out" stands on the bet, and "Cashout" is the one
  // pressed after it to go through with it.
  await phone.button(/^Cashout \$/).click();
  await phone.text('CASHED OUT').waitFor();
  await phone.text('Settled Bets').waitFor();

  // The bet was settled before the game ended, and must still stand on the game's page as cashed
  // out once the game is over.
  await phone.standIn.post('/stand-in/clock', { advanceMs: FIVE_HOURS_IN_MS });
  await phone.text('This matchup has ended').waitFor();
  await phone.text('CASHED OUT').waitFor();
});

test('bets stay in the region where they were placed, and are found from another one', async () => {
  await betOnDraw();
  const name = (await selection().textContent()) ?? '';
  await phone.page.goto(`${phone.server.url}/?region=PA`);
  // Going to a new address replaces the frame that `phone.screen` stands for, so the app is looked
  // up afresh here.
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
  // The address opened for sharing carries the bet's link in its `u` parameter. `searchParams`
  // decodes it, so it can be followed as it is.
  const link = new URL((await opened.jsonValue()) ?? '').searchParams.get('u') ?? '';
  await phone.screen.getByRole('button', { name: 'Close' }).filter({ visible: true }).click();
  // It was covered, not left.
  await selection().waitFor();

  // Hands the link to the app as the shell does with one that was opened from outside. The betslip
  // then has to hold one selection, of the same name as the bet's.
  await phone.screen.evaluate((url) => window.phone?.shell.openedLinks.next(url), link);
  await phone.screen.getByText('Betslip (1)').waitFor();
  await phone.screen.getByText(name, { exact: true }).filter({ visible: true }).first().waitFor();
});
