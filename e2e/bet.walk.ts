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
const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).last();

async function pressDraws(count: number) {
  const draws = phone.screen.getByRole('button', { name: /Tie/ }).filter({ visible: true });
  await draws.nth(count - 1).waitFor();
  for (let game = 0; game < count; game++) await draws.nth(game).click();
}

/** Takes the draw of so many games to the betslip. They share no game and so make a parlay. */
async function betOnDraws(count: number) {
  await pressDraws(count);
  await phone.screen.getByLabel('go to betslip').click();
}

test('a pressed price becomes a bet that costs what the button says, and stands under My Bets', async () => {
  await betOnDraws(1);
  await phone.screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('12.5');
  // Two presses place one bet.
  await button('Place $12.50 bet').dblclick();
  await text('Straight bet placed!').waitFor();
  await button('Done').click();
  await text('$987.50').waitFor();

  await phone.screen.getByRole('tab', { name: 'My Bets' }).click();
  await text('Draw').waitFor();
  expect(await phone.screen.getByText('$12.50').filter({ visible: true }).count()).toBeGreaterThan(0);
});

test('a pressed price can be bet on where the customer is', async () => {
  await pressDraws(1);
  await phone.screen.getByRole('textbox', { name: /Wager/ }).fill('7.5');
  await button('Place $7.50 bet').click();
  await text('Straight bet placed!').waitFor();
  await button('Done').click();
  await text('$992.50').waitFor();
  expect(await phone.screen.getByLabel('go to betslip').count()).toBe(0);
});

test('games that share nothing make a parlay', async () => {
  await betOnDraws(3);
  await text('3 leg parlay').waitFor();
  await phone.screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('10');
  await button('Place $10 bet').click();
  await text('Parlay placed!').waitFor();
});

test('a short swipe uncovers Delete and presses nothing, wherever it began', async () => {
  await betOnDraws(3);
  const remove = phone.screen.getByRole('button', { name: /^Remove Draw/ }).filter({ visible: true });
  await remove.first().hover();
  const { x = 0, y = 0 } = (await remove.first().boundingBox()) ?? {};
  const { mouse } = phone.screen.page();
  await mouse.down();
  await mouse.move(x - 50, y + 20, { steps: 8 });
  await mouse.up();
  const label = phone.screen.getByTestId('betslipDeleteButton');
  await label.waitFor();
  await text('Betslip (3)').waitFor();
  await label.click();
  await text('Betslip (2)').waitFor();
});

test('a bet that is kept for later leaves the betslip, and comes back from the saved ones', async () => {
  // Nothing on a game that is under way can wait; those come first.
  const draws = phone.screen.getByRole('button', { name: /Tie/ }).filter({ visible: true });
  await draws.nth(2).waitFor();
  await draws.nth(-2).click();
  await draws.nth(-1).click();
  await phone.screen.getByLabel('go to betslip').click();
  await phone.screen.getByRole('button', { name: 'Save for later', exact: true }).click();
  await text('Betslip empty').waitFor();
  await text('View').click();
  await text('2 leg parlay').waitFor();
  await button('Add to betslip').click();
  await text('No saved bets').waitFor();
  await phone.screen.getByLabel('go to betslip').first().click();
  await text('Betslip (2)').waitFor();
});

test('without an answer the customer is told where to see whether the bet was placed', async () => {
  await betOnDraws(1);
  await phone.screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('5');
  await phone.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'status', status: 503, times: 1 });
  await button('Place $5 bet').click();
  await text(/Go to .My Bets. to see if your bet was placed/).waitFor();
  expect(await phone.screen.getByText('placed!').count()).toBe(0);
});
