/*
 * Cashes out $10 bets, once while the quote changes and once while the answer is lost, and checks
 * the exact amount in the balance and under the settled bets. The button “Cash out” opens the
 * quote and “Cashout” confirms it, so the two spellings in the patterns must be kept apart.
 */
import { expect, test } from 'vitest';
import { dollarFormatter } from '#/store/maths/money';
import { betInTurns, type SportPhone } from './openSport.ts';

let phone: SportPhone;
betInTurns('Soccer', (next) => (phone = next));

const advance = (minutes: number) => phone.standIn.post('/stand-in/clock', { advanceMs: minutes * 60_000 });

/**
 * Gives the bare number, “9.31” for a button with “$9.31”, and an empty string if there is no
 * amount on it.
 */
const readAmount = async (name: RegExp) => /\$([\d.]+)/.exec((await phone.button(name).textContent()) ?? '')?.[1] ?? '';

/**
 * The bet has left $990.00, so a cash out of 9.31 must bring $999.31. Paid twice, it would be
 * $1,008.62.
 */
async function expectPaid(amount: string) {
  await phone.text('CASHED OUT').waitFor();
  await phone.text(dollarFormatter(990 + Number(amount))).waitFor();
  await phone.tab('Settled').click();
  await phone.text('CASHED OUT').waitFor();
  expect(await phone.screen.getByTestId('my-bets-returns').filter({ visible: true }).first().textContent()).toContain(
    `$${amount}`,
  );
}

test('a quote that moves with the live game is confirmed anew, and paid to the cent', async () => {
  // The game before may be in its last minute.
  await advance(5);
  await phone.placeTenDollarsOn(phone.draws().first());
  await phone.button(/^Cash out \$/).click();
  const first = await readAmount(/^Cashout \$/);
  // Ten minutes pass between the quote and the press, so the press brings up a new amount and pays
  // nothing yet. Only the next one accepts it.
  await advance(10);
  await phone.button(/^Cashout \$/).click();
  await phone.text('Cashout amount changed').waitFor();
  const second = await readAmount(/^Cashout \$/);
  expect(second).not.toBe(first);
  await phone.button(/^Cashout \$/).click();
  await phone.text('Cashing out').waitFor();
  await expectPaid(second);
});

test('a cash out whose answer gets lost is paid once', async () => {
  await phone.placeTenDollarsOn(phone.draws().last());
  await phone.button(/^Cash out \$/).dblclick();
  const amount = await readAmount(/^Cashout \$/);
  // For good: the browser itself makes a request again whose connection breaks.
  await phone.standIn.post('/stand-in/faults', { role: 'SCO', kind: 'lost' });
  await phone.button(/^Cashout \$/).click();
  await expectPaid(amount);
});
