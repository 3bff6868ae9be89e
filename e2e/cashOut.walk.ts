import { afterEach, beforeEach, expect, test } from 'vitest';
import { dollarFormatter } from '#/store/maths/money';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
beforeEach(async () => {
  phone = await openPhone('/?region=NJ');
  await logIn(phone.screen);
});
afterEach(() => phone.close());

const tab = (name: string) => phone.screen.getByRole('tab', { name });
const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).first();
const text = (words: string) => phone.screen.getByText(words, { exact: true }).filter({ visible: true }).first();

const advance = (minutes: number) => phone.standIn.post('/stand-in/clock', { advanceMs: minutes * 60_000 });

/** Bets ten dollars on the draw of a soccer game, and goes to the bet. The first game is live, the others are to come. */
async function betOnDraw(game: number) {
  // The game before may be in its last minute.
  await advance(5);
  await tab('Home').click();
  await phone.screen.getByTestId('home-popnav-item-Soccer').click();
  await phone.screen.getByRole('button', { name: /Tie/ }).filter({ visible: true }).nth(game).click();
  await phone.screen.getByLabel('go to betslip').click();
  await phone.screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('10');
  await phone.screen
    .getByRole('button', { name: /^Place \$10/ })
    .last()
    .click();
  await phone.screen.getByRole('button', { name: 'Done' }).last().click();
  await tab('My Bets').click();
}

const readAmount = async (name: RegExp) => /\$([\d.]+)/.exec((await button(name).textContent()) ?? '')?.[1] ?? '';

async function expectPaid(amount: string) {
  await text('CASHED OUT').waitFor();
  await text(dollarFormatter(990 + Number(amount))).waitFor();
  await tab('Settled').click();
  await text('CASHED OUT').waitFor();
  expect(await phone.screen.getByTestId('my-bets-returns').first().textContent()).toContain(`$${amount}`);
}

test('a quote that moves with the live game is confirmed anew, and paid to the cent', async () => {
  await betOnDraw(0);
  await button(/^Cash out \$/).click();
  const first = await readAmount(/^Cashout \$/);
  await advance(10);
  await button(/^Cashout \$/).click();
  await text('Cashout amount changed').waitFor();
  const second = await readAmount(/^Cashout \$/);
  expect(second).not.toBe(first);
  await button(/^Cashout \$/).click();
  await text('Cashing out').waitFor();
  await expectPaid(second);
});

test('a cash out whose answer gets lost is paid once', async () => {
  await betOnDraw(5);
  await button(/^Cash out \$/).dblclick();
  const amount = await readAmount(/^Cashout \$/);
  await phone.standIn.post('/stand-in/faults', { role: 'SCO', kind: 'lost', times: 1 });
  await button(/^Cashout \$/).click();
  await expectPaid(amount);
});
