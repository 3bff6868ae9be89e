import { expect, test } from 'vitest';
import { betInTurns, type SportPhone } from './openSport.ts';

let phone: SportPhone;
betInTurns('Soccer', (next) => (phone = next), 'PA');

test('a customer plays while their bet is on, and finds the bet afterwards', async () => {
  // The receipt offers only who has played before another game.
  await phone.screen.evaluate(() => {
    const { shell } = window.phone ?? {};
    return shell?.playCasinoRound(shell.account.token, 1, 1);
  });
  await phone.betOnDraws(1);
  await phone.wager('10');
  await phone.button(/place/i).click();
  await phone.text('Straight bet placed!').waitFor();
  await phone.button('Lantern Luck').click();
  await phone.button('Play a round').waitFor();
  await phone.button('Leave the game').click();
  await phone.text('Straight bet placed!').waitFor();
  await phone.findBet({ balance: '$990.00', wager: '$10.00' });
});

test('after a quick game from the home page, the customer can bet at once', async () => {
  await phone.pressDraws(1);
  await phone.tab('Home').click();
  await phone.button(/Show casino games/).click();
  await phone.button(/Dice Parade/).click();
  await phone.button('Play a round').waitFor();
  await phone.screen.evaluate(() => window.phone?.shell.goBack());
  await phone.button('Play a round').click();
  await phone.button('Leave the game').click();
  // From the games the back button leads to the page, and nothing is new there any more.
  await phone.button('Hide casino games').waitFor();
  await phone.screen.evaluate(() => window.phone?.shell.goBack());
  await phone.button('Hide casino games').waitFor({ state: 'detached' });
  // The games stay drawn for a moment while they close.
  await expect.poll(() => phone.screen.getByLabel(/Notification Dot/).count()).toBe(0);
  await phone.screen.getByRole('textbox', { name: /Wager/ }).fill('5');
  await phone.button('Place $5 bet').click();
  await phone.text('Straight bet placed!').waitFor();
});
