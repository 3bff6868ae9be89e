/*
 * Builds a bet from three choices in one football game and places it, once in peace and once with
 * the app reloaded while the answer is missing. `betInTurns` has to come before the hook below it,
 * which already uses the phone to open a game and start building.
 */
import { beforeEach, expect, test } from 'vitest';
import { betInTurns, type SportPhone } from './openSport.ts';

let phone: SportPhone;
betInTurns('Football', (next) => (phone = next));
beforeEach(async () => {
  // A game that has not begun: its prices keep still.
  await phone.text(/\d+:\d\d [AP]M ET$/).click();
  await phone.tab(/Kelvora/).click();
  await phone.button('Start building').click();
});

const choice = (name: RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).first();

/** Who wins, how many points, and who scores. */
async function build() {
  // This pattern would fit the total of the next line too, so it counts on the winner coming first
  // on the page.
  await choice(/, Full Game, [+-]/).click();
  await choice(/Over .*, Full Game, [+-]/).click();
  await choice(/2\+ Touchdowns, [+-]/).click();
  await phone.text(/3.leg Same Game Parlay/).waitFor();
}

test('three choices of a game are one bet, with a receipt and a place among the customer’s bets', async () => {
  await build();
  await phone.wager('5');
  await phone.button('Place $5 bet').dblclick();
  await phone.text(/placed!$/).waitFor();
  await phone.button('Show selections').click();
  await phone.text(/Over /).waitFor();
  await phone.button('My Bets').click();
  await phone.text('$995.00').waitFor();
  await phone.text('$5.00').waitFor();
});

// The answer is lost but the bet counts: after the restart the receipt appears, and $995.00 shows
// that the $5 were taken once.
test('an app that ends over a built bet finds out at its next start what has become of it', async () => {
  await build();
  await phone.wager('5');
  await phone.standIn.post('/stand-in/faults', { role: 'QPB', kind: 'lost' });
  await phone.button('Place $5 bet').click();
  // Reloading any earlier could end the app before the bet was sent, and there would be nothing to
  // find out.
  await phone.text(/^Placing your/).waitFor();
  await phone.page.reload();
  const restarted = phone.page.frameLocator('iframe');
  await restarted.getByText(/placed!$/).waitFor();
  await restarted.getByRole('button', { name: 'Done' }).click();
  await restarted.getByText('$995.00').filter({ visible: true }).first().waitFor();
  expect(await restarted.getByText('Kelvora betslip').filter({ visible: true }).count()).toBe(0);
});
