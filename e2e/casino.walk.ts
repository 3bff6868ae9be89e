import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { fillLogIn } from './logIn.ts';
import { openSport } from './openSport.ts';
import { takeTime } from './takeTime.ts';

let close: () => Promise<void>;
afterEach(() => close());

test('a customer plays while their bet is on, and finds the bet afterwards', async () => {
  const phone = await openSport('Soccer', 'PA');
  close = phone.close;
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

test('a link leads a stranger into the lobby, where they log in, play and go back to the sportsbook', async () => {
  const link = encodeURIComponent('https://sportsbook.quorvel.example/casino');
  const { screen, text, ...phone } = await openPhone(`/?region=PA&launchUrl=${link}`);
  close = phone.close;
  const button = (name: string) => screen.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  await text('Casino lobby').waitFor();
  await screen.getByLabel('Transfer Banner').waitFor({ state: 'hidden' });
  await button('Log in').click();
  await fillLogIn(screen, 'ann@example.com');
  await text('Balance $1,000.00').waitFor();
  await button('Dice Parade').click();
  await button('Play a round').waitFor();
  await button('Leave the game').click();
  await takeTime();
  await button('Close').click();
  // However often.
  await button('Close').click();
  await screen.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  expect(await screen.getByText('Casino lobby').count()).toBe(0);
});

test('after a quick game from the home page, the customer can bet at once', async () => {
  const phone = await openSport('Soccer', 'PA');
  close = phone.close;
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
  expect(await phone.screen.getByLabel(/Notification Dot/).count()).toBe(0);
  await phone.screen.getByRole('textbox', { name: /Wager/ }).fill('5');
  await phone.button('Place $5 bet').click();
  await phone.text('Straight bet placed!').waitFor();
});
