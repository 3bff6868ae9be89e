/*
 * Bets a round robin by twos and follows its count, total and receipt. Four selections make six
 * pairs; without one of them the remaining three make three.
 */
import { test } from 'vitest';
import { betInTurns, type SportPhone } from './openSport.ts';

let phone: SportPhone;
betInTurns('Soccer', (next) => (phone = next));

test('the chosen selections make parlays by twos, each with its wager, and one receipt', async () => {
  await phone.betOnDraws(4);
  await phone.text('Round Robin').click();
  await phone.text('x6').waitFor();

  await phone.screen.getByRole('checkbox').first().click();
  await phone.text('x3').waitFor();
  await phone.screen.getByRole('textbox', { name: /By 2.*Wager/ }).fill('2.5');
  // Three pairs at 2.50 each are 7.50, which leaves 992.50 of 1,000.
  await phone.button('Place 3 bets for $7.50').click();
  await phone.text('Round Robin placed!').waitFor();
  await phone.text(/x3 wagers/).waitFor();
  await phone.findBet({ balance: '$992.50', wager: '$7.50' });
  await phone.text(/Round Robin by 2s \(3 bets\)/i).waitFor();
});
