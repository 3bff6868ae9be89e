/*
 * Builds bets from several selections of one game, once with a bonus bet and once with selections
 * that exclude each other. Both tests pick from the same upcoming game through the helpers for
 * spread and total.
 */
import { expect, test } from 'vitest';
import { betInTurns, type SportPhone } from './openSport.ts';

let phone: SportPhone;
betInTurns('Basketball', (next) => (phone = next));

/** Of the first game that hasn't started: the spread of either side, and the total. */
const spread = (side: number) => phone.screen.getByRole('button', { name: /^Label: [+-]/ }).nth(2 + side);
/**
 * A game has two spread buttons but one for the over, so the second game begins at index 2 there
 * and at index 1 here.
 */
const total = () => phone.screen.getByRole('button', { name: /^Label: O/ }).nth(1);

test('two selections of a game are one bet, which a bonus bet pays', async () => {
  await spread(0).click();
  await total().click();
  await phone.openBetslip();
  await phone.text('2 SELECTIONS').waitFor();
  await phone.addReward(/Bonus Bet/);
  await phone.button(/^Place \$10 bet/).click();
  await phone.text(/placed!/).waitFor();
  // The bonus bet pays the wager, so the balance stays whole.
  await phone.findBet({ balance: '$1,000.00', wager: '$10.00' });
  await phone.text('$10.00 bonus bet').waitFor();
});

test('selections that exclude each other say so until one is taken off', async () => {
  // Both sides of one spread can't win together; the total fits either.
  await spread(0).click();
  await spread(1).click();
  await total().click();
  await phone.openBetslip();
  await phone.text(/These selections can’t be combined/).waitFor();
  expect(await phone.screen.getByText('2 SELECTIONS').filter({ visible: true }).count()).toBe(1);
  await phone.screen
    .getByRole('button', { name: /^Remove / })
    .filter({ visible: true })
    .first()
    .click();
  await phone.text(/These selections can’t be combined/).waitFor({ state: 'hidden' });
  await phone.text(/Same Game Parlay$/).waitFor();
});
