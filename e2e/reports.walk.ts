/*
 * Places a bonus bet, cashes it out and then reads the reports that were sent meanwhile. The
 * customer's steps come first and are not checked one by one; the list of names at the end is
 * compared as a whole, so a missing, doubled or misplaced report fails the test. After that the
 * contents of some reports are held against each other and against the sum on the button.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { listReports } from './listReports.ts';
import { logIn } from './logIn.ts';
import { takeTime } from './takeTime.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
// `void` keeps the hook from returning the phone.
beforeEach(async () => void (phone = await openPhone('/?region=NJ', false)));
afterEach(() => phone.close());

test('the operator learns of each step of a bet once, in order, and as it was', async () => {
  const { screen, text } = phone;
  const button = (name: string | RegExp) => screen.getByRole('button', { name }).filter({ visible: true }).last();
  await logIn(screen);
  await text('$1,000.00').waitFor();
  await screen.getByRole('tab', { name: 'Home' }).click();
  await text(/ @ /).click();
  await button(/^Moneyline, /).click();
  await button(/rewards available, see all/).click();
  await takeTime();
  await screen.getByRole('radio', { name: /Bonus Bet/ }).click();
  await button('Add reward').click();
  await button(/^Place \$10 bet/).click();
  await text('Straight bet placed!').waitFor();
  await button('My Bets').click();
  await button(/^Cash out \$/).click();
  // The sum has to be read before the press. “Cashout $9.50” gives “9.50”; without a match `paid`
  // is undefined and the last check fails.
  const [, paid] = /\$([\d.]+)/.exec((await button(/^Cashout \$/).textContent()) ?? '') ?? [];
  await button(/^Cashout \$/).click();

  const steps = [
    'Rewards Module Viewed',
    'Content Loaded',
    'Add Selection To Betslip',
    'Betslip Rewards Added',
    'Placed Attempt',
    'Bet Success',
    'Placed Success',
    'Cashout Confirmed',
    'Cashout Submitted',
    'Cashout Success',
  ];
  const reports = (await listReports(phone.standIn, steps)).filter(({ params }) => params.Module !== 'account');
  expect(reports.map(({ name }) => name)).toEqual(steps);
  // By position in `steps`: the loaded page, the added selection and the bet's success.
  const [, game, selection, , , bet] = reports.map(({ params }) => params);
  expect(bet).toMatchObject({
    'Event Id': [String(game?.['Event Id'])],
    'Bet Odds': selection?.['Selection Odds'],
    'Page Last Level Path': expect.stringContaining(String(game?.['Event Id'])),
    'Bet Settings': [expect.objectContaining({ rewardType: 'BONUS_BET' })],
  });
  expect(reports.at(-1)?.params).toMatchObject({ 'Cash Out Amount': Number(paid) });
});
